using SkiaSharp;

namespace Stage.Desktop;

/// <summary>The content of a picture, which can be painted in any size: a drawing, a letter or the placeholder.</summary>
abstract class Figure
{
    /// <summary>Paints onto a canvas that is scaled to interface units. Can be called on any thread.</summary>
    public abstract void Paint(SKCanvas canvas);
}

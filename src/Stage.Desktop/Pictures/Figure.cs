using SkiaSharp;

namespace Stage.Desktop;

/// <summary>What a picture looks like, at any size: a drawing or a letter.</summary>
abstract class Figure
{
    /// <summary>Paints onto a canvas that is scaled to interface units.</summary>
    public abstract void Paint(SKCanvas canvas);
}

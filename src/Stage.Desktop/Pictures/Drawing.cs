using SkiaSharp;
using Svg.Skia;

namespace Stage.Desktop;

/// <summary>A drawing from an SVG file, which is read when it is first painted. Two units in the file are one interface unit.</summary>
/// <param name="size">The size of the placeholder that is shown if the file can't be read.</param>
sealed class Drawing(string file, Vector2 size) : Figure
{
    // Kept here, because the picture becomes invalid when its source is released.
    readonly Lazy<SKSvg?> _source = new(() => Read(file));

    public override void Paint(SKCanvas canvas)
    {
        if (_source.Value is not { } source)
        {
            new Placeholder(size).Paint(canvas);
            return;
        }
        canvas.Scale(.5f);
        canvas.DrawPicture(source.Picture);
    }

    /// <summary>Reads a drawing. If that fails, logs the reason and returns null.</summary>
    public static SKSvg? Read(string file)
    {
        var source = new SKSvg();
        try
        {
            if (source.Load(file) is not null) return source;
            Log.Warning($"There is no drawing in {file}.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or System.Xml.XmlException or FormatException)
        {
            Log.Error(e, $"Reading the drawing {file}");
        }
        return null;
    }
}

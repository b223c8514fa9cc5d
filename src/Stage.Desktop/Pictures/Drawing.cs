using SkiaSharp;
using Svg.Skia;

namespace Stage.Desktop;

/// <summary>A drawing from an SVG file. Two units in the file are one interface unit.</summary>
/// <param name="source">Kept here, because the picture becomes invalid when its source is released.</param>
sealed class Drawing(SKSvg source) : Figure
{
    /// <summary>Reads a drawing. If that fails, logs the reason and returns null.</summary>
    public static Drawing? Read(string file)
    {
        var source = new SKSvg();
        try
        {
            if (source.Load(file) is not null) return new(source);
            Log.Warning($"There is no drawing in {file}.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or System.Xml.XmlException or FormatException)
        {
            Log.Error(e, $"Reading the drawing {file}");
        }
        return null;
    }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Scale(.5f);
        canvas.DrawPicture(source.Picture);
    }
}

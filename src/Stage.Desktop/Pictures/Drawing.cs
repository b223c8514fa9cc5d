using SkiaSharp;
using Svg.Skia;

namespace Stage.Desktop;

/// <summary>A drawing from an SVG file, made at two units for each interface unit.</summary>
/// <param name="source">The picture lives only as long as what read it.</param>
sealed class Drawing(SKSvg source) : Figure
{
    /// <summary>Null, with a log message, when the file holds no drawing.</summary>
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

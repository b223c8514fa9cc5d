using SkiaSharp;
using Svg.Skia;

namespace Stage.Desktop;

/// <summary>A drawing from an SVG file, made at two units for each interface unit.</summary>
sealed class Drawing : Figure
{
    // The picture lives only as long as what read it.
    readonly SKSvg source = new();
    readonly SKPicture? picture;

    public Drawing(string file)
    {
        try
        {
            picture = source.Load(file);
        }
        catch (Exception e) when (e is IOException or System.Xml.XmlException or FormatException)
        {
            Log.Error(e, $"Reading the drawing {file}");
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Scale(.5f);
        canvas.DrawPicture(picture);
    }
}

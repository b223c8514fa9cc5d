using SkiaSharp;
using Svg.Skia;

namespace Stage.Desktop;

/// <summary>A drawing from an SVG file, which is read when it is first painted. Two units in the file are one interface unit.</summary>
/// <param name="size">The size of the placeholder that is shown if the file can't be read.</param>
sealed class Drawing(string file, Vector2 size) : Figure
{
    readonly Lazy<SKPicture?> _picture = new(() => Read(file));

    public override void Paint(SKCanvas canvas)
    {
        if (_picture.Value is not { } picture)
        {
            new Placeholder(size).Paint(canvas);
            return;
        }
        canvas.Scale(.5f);
        canvas.DrawPicture(picture);
    }

    /// <summary>Reads a drawing. If that fails, logs the reason and returns null.</summary>
    public static SKPicture? Read(string file)
    {
        using var source = new SKSvg();
        try
        {
            if (source.Load(file) is { } picture) return Copy(picture);
            Log.Warning($"There is no drawing in {file}.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or System.Xml.XmlException or FormatException)
        {
            Log.Error(e, $"Reading the drawing {file}");
        }
        return null;
    }

    /// <summary>
    /// Returns a picture that stays valid when the source is released. The source takes much more memory than its picture.
    /// </summary>
    static SKPicture Copy(SKPicture picture)
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(picture.CullRect).DrawPicture(picture);
        return recorder.EndRecording();
    }
}

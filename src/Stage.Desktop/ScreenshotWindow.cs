/*
 * Renders each picture off-screen and joins them from left to right in one bitmap. Update brings
 * the theatre to the time of picture _taken, then Draw copies that picture into its column and
 * counts up. After the last one, Draw writes the PNG file and exits.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Stage.Desktop;

/// <summary>A window that takes a screenshot, or a film, and closes.</summary>
public sealed class ScreenshotWindow(Theatre theatre, ScreenshotOptions order, int width = 540, int height = 960)
    : StageWindow(theatre, "Photo", width, height)
{
    readonly int _width = width, _height = height;
    readonly SKBitmap _strip = new(new SKImageInfo(width * order.Count, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
    int _taken;

    protected override void Update(GameTime time)
    {
        // The picture has the requested size, even if the window is too large for the screen.
        Theatre.Camera.Resize(_width, _height);
        // The base update is not called, so the theatre advances by the order's steps and not by
        // elapsed time.
        order.Run(Theatre, _taken);
    }

    protected override void Draw(GameTime time)
    {
        using var film = new RenderTarget2D(GraphicsDevice, _width, _height);
        GraphicsDevice.SetRenderTarget(film);
        DrawTheatre();
        GraphicsDevice.SetRenderTarget(null);

        var pixels = new byte[_width * _height * 4];
        film.GetData(pixels);
        // Copied row by row, because each row of the strip holds a piece of every picture. At a
        // width of 540, picture 1 starts 540 * 4 = 2160 bytes into the row.
        for (var row = 0; row < _height; row++)
            pixels.AsSpan(row * _width * 4, _width * 4).CopyTo(_strip.GetPixelSpan()[(row * _strip.RowBytes + _taken * _width * 4)..]);
        if (++_taken < order.Count) return;

        using var data = _strip.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(order.File);
        data.SaveTo(file);
        Exit();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) _strip.Dispose();
        base.Dispose(disposing);
    }
}

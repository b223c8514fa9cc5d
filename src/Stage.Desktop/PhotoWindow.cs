/*
 * Draws the pictures of an order off screen and joins them from left to right in one strip. Each
 * Update runs the order for picture number `taken`, the next Draw copies the result into the
 * strip, and the last Draw saves the PNG and exits.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Stage.Desktop;

/// <summary>A window that takes a picture, or a film, and closes.</summary>
public sealed class PhotoWindow(Theatre theatre, PhotoOrder order, int width = 540, int height = 960)
    : StageWindow(theatre, "Photo", width, height)
{
    readonly int width = width, height = height;
    readonly SKBitmap strip = new(new SKImageInfo(width * order.Count, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
    int taken;

    protected override void Update(GameTime time)
    {
        // Whatever size the screen allows the window.
        Theatre.Camera.Resize(width, height);
        order.Run(Theatre, taken);
    }

    protected override void Draw(GameTime time)
    {
        using var film = new RenderTarget2D(GraphicsDevice, width, height);
        GraphicsDevice.SetRenderTarget(film);
        DrawTheatre();
        GraphicsDevice.SetRenderTarget(null);

        var pixels = new byte[width * height * 4];
        film.GetData(pixels);
        // Goes row by row, because a strip row holds all pictures side by side. At a width of 540,
        // the picture with `taken` = 2 starts 2 * 540 * 4 = 4320 bytes into each row.
        for (var row = 0; row < height; row++)
            pixels.AsSpan(row * width * 4, width * 4).CopyTo(strip.GetPixelSpan()[(row * strip.RowBytes + taken * width * 4)..]);
        if (++taken < order.Count) return;

        using var data = strip.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(order.File);
        data.SaveTo(file);
        Exit();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) strip.Dispose();
        base.Dispose(disposing);
    }
}

using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Stage.Desktop;

/// <summary>A window that takes a picture and closes.</summary>
public sealed class PhotoWindow(Theatre theatre, PhotoOrder order, int width = 540, int height = 960)
    : StageWindow(theatre, "Photo", width, height)
{
    readonly int width = width, height = height;

    protected override void Update(GameTime time)
    {
        // Whatever size the screen allows the window.
        Theatre.Camera.Resize(width, height);
        order.Run(Theatre);
    }

    protected override void Draw(GameTime time)
    {
        using var film = new RenderTarget2D(GraphicsDevice, width, height);
        GraphicsDevice.SetRenderTarget(film);
        DrawTheatre();
        GraphicsDevice.SetRenderTarget(null);

        var pixels = new byte[width * height * 4];
        film.GetData(pixels);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(order.File);
        data.SaveTo(file);
        Exit();
    }
}

using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>
/// A picture to take of the window: after so many seconds of the stage's time, which pass as fast as the machine can, and after
/// what a user does in between.
/// </summary>
public sealed class PhotoOrder
{
    readonly List<(long Step, Action<Theatre> Do)> actions = [];

    public string File { get; set; } = "";
    public float After { get; set; } = 1;

    /// <summary>Lets a user do something after so many seconds.</summary>
    public void At(float seconds, Action<Theatre> action) => actions.Add((ToSteps(seconds), action));

    internal void Prepare(Theatre theatre)
    {
        foreach (var (step, action) in actions.OrderBy(a => a.Step))
        {
            theatre.Step((int)Math.Max(0, step - theatre.StepCount));
            action(theatre);
        }
        theatre.Step((int)Math.Max(0, ToSteps(After) - theatre.StepCount));
    }

    // On a texture of its own the picture is whole, also where the screen is smaller than the window.
    internal void Take(GraphicsDevice device, Action draw)
    {
        var (width, height) = (device.PresentationParameters.BackBufferWidth, device.PresentationParameters.BackBufferHeight);
        using var film = new RenderTarget2D(device, width, height);
        device.SetRenderTarget(film);
        draw();
        device.SetRenderTarget(null);

        var pixels = new byte[width * height * 4];
        film.GetData(pixels);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), pixels);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = System.IO.File.Create(File);
        data.SaveTo(file);
    }

    static long ToSteps(float seconds) => (long)MathF.Round(seconds / Theatre.StepTime);
}

using SkiaSharp;

namespace Stage.Desktop;

/// <summary>A conspicuous box with a cross, which is shown for missing drawings.</summary>
sealed class Placeholder(Vector2 size) : Figure
{
    public override void Paint(SKCanvas canvas)
    {
        using var line =
            new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = new SKColor(0xFF, 0x3D, 0xD0), IsAntialias = true };
        canvas.DrawRect(1, 1, size.X - 2, size.Y - 2, line);
        canvas.DrawLine(1, 1, size.X - 1, size.Y - 1, line);
        canvas.DrawLine(1, size.Y - 1, size.X - 1, 1, line);
    }
}

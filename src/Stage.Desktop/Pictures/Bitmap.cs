using System.Buffers;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Stage.Desktop;

/// <summary>
/// A painted picture, which can be created on any thread. The size is in pixels, without the border. Dispose a bitmap, so
/// that the next one can use its memory. Otherwise, ten minutes of play would leave more than 200 MB of garbage.
/// </summary>
sealed class Bitmap : IDisposable
{
    /// <summary>The width of the border. It repeats the picture's edge, because filtering reads half a pixel beyond it.</summary>
    public const int Edge = 1;

    // The shared pool would keep the memory of all bitmaps that were painted at the same time.
    static readonly ArrayPool<byte> _pool = ArrayPool<byte>.Create(maxArrayLength: 1 << 22, maxArraysPerBucket: 1);

    public unsafe Bitmap(int width, int height, Action<SKCanvas> paint)
    {
        (Width, Height) = (width, height);
        Pixels = _pool.Rent(ByteCount);
        fixed (byte* start = Pixels)
        {
            var info = new SKImageInfo(FullWidth, FullHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)start);
            surface.Canvas.Clear();
            surface.Canvas.Translate(Edge, Edge);
            surface.Canvas.ClipRect(new SKRect(0, 0, width, height), antialias: false);
            paint(surface.Canvas);
            surface.Canvas.Flush();
        }
        RepeatEdges();
    }

    public int Width { get; }
    public int Height { get; }
    public int FullWidth => Width + 2 * Edge;
    public int FullHeight => Height + 2 * Edge;

    public int ByteCount => FullWidth * FullHeight * 4;

    /// <summary>The pixels with the border, four bytes each. The array can be longer than <see cref="ByteCount"/>.</summary>
    public byte[] Pixels { get; }

    public void Dispose() => _pool.Return(Pixels);

    void RepeatEdges()
    {
        var (width, height) = (FullWidth, FullHeight);
        var all = MemoryMarshal.Cast<byte, int>(Pixels.AsSpan(0, ByteCount));
        for (var y = 1; y < height - 1; y++)
        {
            var row = all.Slice(y * width, width);
            row[0] = row[1];
            row[^1] = row[^2];
        }
        all.Slice(width, width).CopyTo(all);
        all.Slice((height - 2) * width, width).CopyTo(all[((height - 1) * width)..]);
    }
}

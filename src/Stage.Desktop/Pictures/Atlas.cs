using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Stage.Desktop;

/// <summary>The area of a painted picture: the texture, and two corners in fractions of its size.</summary>
readonly record struct Region(int Page, Vector2 From, Vector2 To);

/// <summary>Collects all pictures in a few large textures, so that a frame needs few draw calls.</summary>
sealed class Atlas(GraphicsDevice device, int pageSize) : IDisposable
{
    // Each picture gets a border of one pixel that repeats its edge, because filtering reads half a pixel beyond it.
    const int Edge = 1;

    /// <summary>The maximum width and height of a picture.</summary>
    public int Largest => pageSize - 2 * Edge;

    readonly List<Page> _pages = [];

    public int PageCount => _pages.Count;

    public Texture2D this[int page] => _pages[page].Texture;

    /// <summary>Paints a picture into free space. The size is in pixels.</summary>
    public unsafe Region Add(int width, int height, Action<SKCanvas> paint)
    {
        var (fullWidth, fullHeight) = (width + 2 * Edge, height + 2 * Edge);
        var pixels = new byte[fullWidth * fullHeight * 4];
        fixed (byte* start = pixels)
        {
            var info = new SKImageInfo(fullWidth, fullHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)start);
            surface.Canvas.Translate(Edge, Edge);
            surface.Canvas.ClipRect(new SKRect(0, 0, width, height), antialias: false);
            paint(surface.Canvas);
            surface.Canvas.Flush();
        }
        RepeatEdges(pixels, fullWidth, fullHeight);

        var (page, x, y) = Place(fullWidth, fullHeight);
        _pages[page].Texture.SetData(0, new Microsoft.Xna.Framework.Rectangle(x, y, fullWidth, fullHeight), pixels, 0, pixels.Length);
        var from = new Vector2(x + Edge, y + Edge);
        return new Region(page, from / pageSize, (from + new Vector2(width, height)) / pageSize);
    }

    public void Dispose()
    {
        foreach (var page in _pages) page.Texture.Dispose();
        _pages.Clear();
    }

    (int Page, int X, int Y) Place(int width, int height)
    {
        for (var i = 0; i < _pages.Count; i++)
            if (_pages[i].TryPlace(width, height, out var x, out var y)) return (i, x, y);

        _pages.Add(new Page(new Texture2D(device, pageSize, pageSize)));
        if (!_pages[^1].TryPlace(width, height, out var firstX, out var firstY))
            throw new ArgumentException($"A picture of {width} x {height} pixels fits into no texture.");
        return (_pages.Count - 1, firstX, firstY);
    }

    static void RepeatEdges(byte[] pixels, int width, int height)
    {
        var all = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, int>(pixels.AsSpan());
        for (var y = 1; y < height - 1; y++)
        {
            var row = all.Slice(y * width, width);
            row[0] = row[1];
            row[^1] = row[^2];
        }
        all.Slice(width, width).CopyTo(all);
        all.Slice((height - 2) * width, width).CopyTo(all[((height - 1) * width)..]);
    }

    /// <summary>A texture that is filled in rows. A picture is added to the row that fits its height best.</summary>
    sealed class Page(Texture2D texture)
    {
        readonly List<Row> _rows = [];

        public Texture2D Texture => texture;

        public bool TryPlace(int width, int height, out int x, out int y)
        {
            Row? best = null;
            foreach (var row in _rows)
                if (row.Height >= height && row.Height <= height * 1.5f && row.Used + width <= texture.Width
                    && row.Height < (best?.Height ?? int.MaxValue))
                    best = row;

            if (best is null)
            {
                var top = _rows.Count == 0 ? 0 : _rows[^1].Top + _rows[^1].Height;
                // Heights are multiples of 8, so that pictures of nearly the same size can share a row.
                best = new Row(top, Math.Min((height + 7) & ~7, texture.Height - top));
                if (best.Height < height || width > texture.Width)
                {
                    (x, y) = (0, 0);
                    return false;
                }
                _rows.Add(best);
            }
            (x, y) = (best.Used, best.Top);
            best.Used += width;
            return true;
        }
    }

    sealed class Row(int top, int height)
    {
        public int Top => top;
        public int Height => height;
        public int Used;
    }
}

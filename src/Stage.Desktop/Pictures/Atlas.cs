using Microsoft.Xna.Framework.Graphics;

namespace Stage.Desktop;

/// <summary>The area of a painted picture: the texture, and two corners in fractions of its size.</summary>
readonly record struct Region(int Page, Vector2 From, Vector2 To);

/// <summary>Collects all pictures in a few large textures, so that a frame needs few draw calls.</summary>
sealed class Atlas(GraphicsDevice device, int pageSize) : IDisposable
{
    /// <summary>The maximum width and height of a picture.</summary>
    public int Largest => pageSize - 2 * Bitmap.Edge;

    readonly List<Page> _pages = [];

    public int PageSize => pageSize;

    /// <summary>The number of textures with pictures.</summary>
    public int PageCount => _pages.Count(static page => !page.IsEmpty);

    public Texture2D this[int page] => _pages[page].Texture;

    /// <summary>Copies a painted picture into free space and disposes the bitmap.</summary>
    public Region Add(Bitmap bitmap)
    {
        var (page, x, y) = Place(bitmap.FullWidth, bitmap.FullHeight);
        _pages[page].Texture.SetData(0, new(x, y, bitmap.FullWidth, bitmap.FullHeight), bitmap.Pixels, 0, bitmap.ByteCount);
        bitmap.Dispose();
        var from = new Vector2(x + Bitmap.Edge, y + Bitmap.Edge);
        return new Region(page, from / pageSize, (from + new Vector2(bitmap.Width, bitmap.Height)) / pageSize);
    }

    /// <summary>
    /// Removes all pictures. The textures are used again for the next ones. Without a graphics card, textures are in the
    /// memory of the program, which would grow with every new texture, because the freed space is only partly used again.
    /// </summary>
    public void Clear()
    {
        foreach (var page in _pages) page.Clear();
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

    /// <summary>A texture that is filled in rows. A picture is added to the row that fits its height best.</summary>
    sealed class Page(Texture2D texture)
    {
        readonly List<Row> _rows = [];

        public Texture2D Texture => texture;
        public bool IsEmpty => _rows.Count == 0;

        public void Clear() => _rows.Clear();

        public bool TryPlace(int width, int height, out int x, out int y)
        {
            Row? best = null;
            foreach (var row in _rows)
                if (row.Height >= height && row.Used + width <= texture.Width && row.Height < (best?.Height ?? int.MaxValue))
                    best = row;

            // A much higher row is only used if there is no space for a new one.
            if (best == null || best.Height > height * 1.5f)
            {
                var top = _rows.Count == 0 ? 0 : _rows[^1].Top + _rows[^1].Height;
                // Heights are multiples of 8, so that pictures of nearly the same size can share a row.
                var added = new Row(top, Math.Min((height + 7) & ~7, texture.Height - top));
                if (added.Height >= height && width <= texture.Width) _rows.Add(best = added);
            }
            (x, y) = (best?.Used ?? 0, best?.Top ?? 0);
            if (best == null) return false;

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

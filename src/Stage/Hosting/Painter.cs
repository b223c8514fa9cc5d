namespace Stage.Hosting;

/// <summary>
/// Turns graphics into quads. Each graphic draws in its object's own coordinates and with its own colours. The painter
/// adds the object's position, transparency and clipping.
/// </summary>
public sealed class Painter
{
    struct Item
    {
        public Graphic Graphic;
        public float Alpha;
        public Rect? Clip;
    }

    Item[] _items = new Item[256];
    ulong[] _keys = new ulong[256];
    int _count;

    QuadList _quads = null!;
    Matrix3x2 _world;
    Color _color;
    float _grey;
    Rect _visible;
    Rect? _clip;
    Rect? _limit;

    internal void Paint(SceneObject root, QuadList target)
    {
        _count = 0;
        _quads = target;
        var collector = new Collector(this);
        PaintOrder.Walk(root, ref collector);
        _keys.AsSpan(0, _count).Sort();
        for (var i = 0; i < _count; i++)
        {
            ref var item = ref _items[(int)(_keys[i] & (1 << PaintOrder.SequenceBits) - 1)];
            var graphic = item.Graphic;
            _world = graphic.Object.World;
            _color = graphic.Tint.Fade(item.Alpha);
            _grey = graphic.Grey;
            _clip = item.Clip;
            _visible = _clip?.Intersect(Camera.WideView) ?? Camera.WideView;
            _limit = null;
            if (_color.A > 0 && _visible.Width > 0 && _visible.Height > 0) graphic.Paint(this);
        }
        // The array must not keep destroyed objects in memory.
        Array.Clear(_items, 0, _count);
    }

    /// <summary>Switches to world coordinates until the next graphic.</summary>
    public void UseWorld() => _world = Matrix3x2.Identity;

    /// <summary>
    /// Restricts pictures, frames and plain rectangles to an area until the next graphic. The area is in the object's own coordinates.
    /// </summary>
    public void LimitTo(Rect area) => _limit = area;

    /// <summary>Draws a plain rectangle.</summary>
    public void Fill(Rect area, Color tint) => Draw(null, area, tint);

    /// <summary>Draws a whole picture, stretched to an area. <paramref name="tint"/> is multiplied with the graphic's colour.</summary>
    public void Draw(Picture? picture, Rect area, Color tint) => Draw(picture, area, new(0, 0, 1, 1), tint);

    /// <summary>
    /// Draws a part of a picture. <paramref name="part"/> is in fractions of the picture, from its upper left corner downwards.
    /// </summary>
    public void Draw(Picture? picture, Rect area, Rect part, Color tint)
    {
        if (_limit is { } limit)
        {
            var kept = area.Intersect(limit);
            if (kept.Width <= 0 || kept.Height <= 0) return;
            part = new(
                part.X + (kept.Left - area.Left) / area.Width * part.Width,
                part.Y + (area.Top - kept.Top) / area.Height * part.Height,
                part.Width * kept.Width / area.Width,
                part.Height * kept.Height / area.Height);
            area = kept;
        }
        Quad(picture, tint,
            new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom), new(area.Left, area.Bottom),
            new(part.Left, part.Y), new(part.Right, part.Y), new(part.Right, part.Y + part.Height), new(part.Left, part.Y + part.Height));
    }

    /// <summary>Draws a picture whose borders keep their width while its middle is stretched.</summary>
    public void DrawFrame(Picture picture, Rect area)
    {
        var borders = picture.Borders;
        if (borders.IsEmpty)
        {
            Draw(picture, area, Color.White);
            return;
        }
        // If the area is smaller than the borders, they become narrower.
        var squeezeX = MathF.Min(1, area.Width / MathF.Max(0.001f, borders.Left + borders.Right));
        var squeezeY = MathF.Min(1, area.Height / MathF.Max(0.001f, borders.Top + borders.Bottom));
        ReadOnlySpan<float> x = [area.Left, area.Left + borders.Left * squeezeX, area.Right - borders.Right * squeezeX, area.Right];
        ReadOnlySpan<float> y = [area.Top, area.Top - borders.Top * squeezeY, area.Bottom + borders.Bottom * squeezeY, area.Bottom];
        ReadOnlySpan<float> u = [0, borders.Left / picture.Size.X, 1 - borders.Right / picture.Size.X, 1];
        ReadOnlySpan<float> v = [0, borders.Top / picture.Size.Y, 1 - borders.Bottom / picture.Size.Y, 1];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row] > y[row + 1])
                    Draw(picture, Rect.Between(new(x[column], y[row]), new(x[column + 1], y[row + 1])),
                        new(u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]), Color.White);
    }

    /// <summary>
    /// Draws the part of a picture that the hand of a clock has passed since 12 o'clock. With an amount of 1, this is
    /// the whole picture.
    /// </summary>
    public void DrawRound(Picture? picture, Rect area, float amount)
    {
        var sweep = Math.Clamp(amount, 0, 1) * MathF.Tau;
        // The picture is divided at the corners, so that each slice is a triangle.
        var corner = MathF.Atan2(area.Width, area.Height);
        ReadOnlySpan<float> stops = [0, corner, MathF.PI - corner, MathF.PI + corner, MathF.Tau - corner, MathF.Tau];
        for (var i = 0; i + 1 < stops.Length && stops[i] < sweep; i++)
        {
            var (a, b) = (Rim(stops[i]), Rim(MathF.Min(stops[i + 1], sweep)));
            Quad(picture, Color.White, At(default), At(a), At(b), At(b), Texture(default), Texture(a), Texture(b), Texture(b));
        }

        // Returns the point where a direction meets the edge. The edges are at -1 and 1.
        Vector2 Rim(float angle)
        {
            var (sin, cos) = MathF.SinCos(angle);
            var way = new Vector2(sin / area.Width, cos / area.Height);
            return way / MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y));
        }

        Vector2 At(Vector2 point) => area.Center + point * area.Size / 2;

        static Vector2 Texture(Vector2 point) => new((point.X + 1) / 2, (1 - point.Y) / 2);
    }

    /// <summary>Draws a quad with any four corners and their positions in the picture.</summary>
    public void Quad(Picture? picture, Color tint, Vector2 a, Vector2 b, Vector2 c, Vector2 d,
        Vector2 textureA, Vector2 textureB, Vector2 textureC, Vector2 textureD)
    {
        a = Vector2.Transform(a, _world);
        b = Vector2.Transform(b, _world);
        c = Vector2.Transform(c, _world);
        d = Vector2.Transform(d, _world);
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (min.X >= _visible.Right || max.X <= _visible.Left || min.Y >= _visible.Top || max.Y <= _visible.Bottom) return;
        ref var quad = ref _quads.Add();
        quad.Picture = picture;
        (quad.A, quad.B, quad.C, quad.D) = (a, b, c, d);
        (quad.TextureA, quad.TextureB, quad.TextureC, quad.TextureD) = (textureA, textureB, textureC, textureD);
        quad.Tint = tint * _color;
        quad.Grey = _grey;
        // In a clipped list, most quads are completely visible. Without a clip, they are faster to draw.
        if (_clip is { } area && (min.X < area.Left || max.X > area.Right || min.Y < area.Bottom || max.Y > area.Top))
            quad.Clip = area;
    }

    readonly struct Collector(Painter painter) : IPaintVisitor
    {
        public void Visit(Graphic graphic, ulong key, float alpha, Rect? clip)
        {
            if (painter._count == painter._keys.Length)
            {
                Array.Resize(ref painter._keys, painter._count * 2);
                Array.Resize(ref painter._items, painter._count * 2);
            }
            painter._keys[painter._count] = key;
            painter._items[painter._count++] = new() { Graphic = graphic, Alpha = alpha, Clip = clip };
        }
    }
}

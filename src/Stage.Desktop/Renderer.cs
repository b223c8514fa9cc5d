using Microsoft.Xna.Framework.Graphics;
using Stage.Hosting;
using XnaColor = Microsoft.Xna.Framework.Color;

namespace Stage.Desktop;

/// <summary>Draws the quads of a frame, with as few calls to the graphics card as possible.</summary>
sealed class Renderer(GraphicsDevice device) : IDisposable
{
    static readonly Color _outside = Color.Rgb(0x6F4A38), _clear = Palette.Night.Fade(0);

    readonly Rasteriser _pictures = new(device);
    readonly SpriteEffect _effect = new(device);
    VertexPositionColorTexture[] _vertices = new VertexPositionColorTexture[4096];
    int[] _indices = new int[6144];
    int _vertexCount, _indexCount, _page;

    /// <summary>The number of calls to the graphics card in the last frame.</summary>
    public int DrawCalls { get; private set; }

    public void Draw(QuadList quads, Camera camera)
    {
        DrawCalls = 0;
        _pictures.Prepare(camera.Scale / Camera.UnitsPerCell);
        device.Clear(Premultiply(Palette.Night));
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = SamplerState.LinearClamp;

        foreach (ref readonly var quad in quads.Quads) Add(quad, camera);
        AddBars(camera);
        Flush();
    }

    /// <summary>Paints a picture in the background before it is first shown, in its natural size.</summary>
    public void PaintAhead(Picture picture, Camera camera) => _pictures.PaintAhead(picture, camera.Scale / Camera.UnitsPerCell);

    public void Dispose()
    {
        _pictures.Dispose();
        _effect.Dispose();
    }

    void Add(in Quad quad, Camera camera)
    {
        if (quad.Tint.A <= 0) return;

        Span<Corner> corners = stackalloc Corner[Clipper.MaxCorners];
        corners[0] = new(camera.ToScreen(quad.A), quad.TextureA);
        corners[1] = new(camera.ToScreen(quad.B), quad.TextureB);
        corners[2] = new(camera.ToScreen(quad.C), quad.TextureC);
        corners[3] = new(camera.ToScreen(quad.D), quad.TextureD);
        if (IsOutside(corners[..4], camera.Window)) return;

        // Pictures with borders are meant to be stretched. They are always painted in their natural size, so that their borders are sharp.
        var pixelsPerUnit = quad.Picture is { Borders.IsEmpty: true } shown
            ? PixelsPerUnit(corners, shown.Size) : camera.Scale / Camera.UnitsPerCell;
        if (pixelsPerUnit <= 0) return;

        if (quad.Clip is { } clip) corners = corners[..Clipper.Clip(corners, 4, ToScreen(clip, camera))];
        else corners = corners[..4];
        if (corners.Length < 3) return;

        if (quad.Picture is not { } picture)
        {
            Add(corners, _pictures.White, Color.Lerp(quad.Tint, Grey(quad.Tint), quad.Grey));
            return;
        }
        // A partly grey picture consists of the coloured one and a transparent grey one over it.
        if (quad.Grey < 1) Add(corners, _pictures.Find(picture, pixelsPerUnit, grey: false), quad.Tint);
        if (quad.Grey > 0) Add(corners, _pictures.Find(picture, pixelsPerUnit, grey: true), quad.Tint.Fade(quad.Grey));
    }

    void Add(ReadOnlySpan<Corner> corners, Region region, Color tint)
    {
        if (region.Page != _page) Flush();
        _page = region.Page;
        var color = Premultiply(tint);
        var first = Reserve(corners.Length);
        for (var i = 0; i < corners.Length; i++)
            SetVertex(first + i, corners[i].Place, region.From + corners[i].Texture * (region.To - region.From), color);
    }

    // Covers everything beside the page. In a wide window, backgrounds continue there and fade out.
    void AddBars(Camera camera)
    {
        // These rectangles are in pixels, where y grows downwards, so Bottom is their upper edge.
        var (page, wide, window) = (ToScreen(Camera.View, camera), ToScreen(Camera.WideView, camera), camera.Window);
        if (page.Left >= .5f)
        {
            AddGradient(wide.Left, 0, page.Left, window.Y, Palette.Night, _clear);
            AddGradient(page.Right, 0, wide.Right, window.Y, _clear, Palette.Night);
            AddBar(0, 0, wide.Left, window.Y, Palette.Night);
            AddBar(wide.Right, 0, window.X, window.Y, Palette.Night);
        }
        if (page.Bottom >= .5f)
        {
            AddBar(0, 0, window.X, page.Bottom, Palette.Night);
            AddBar(0, page.Top, window.X, window.Y, Palette.Night);
        }
        var viewport = camera.ScreenViewport;
        AddBar(0, 0, window.X, viewport.Bottom, _outside);
        AddBar(0, viewport.Top, window.X, window.Y, _outside);
        AddBar(0, 0, viewport.Left, window.Y, _outside);
        AddBar(viewport.Right, 0, window.X, window.Y, _outside);
    }

    void AddBar(float left, float top, float right, float bottom, Color color) => AddGradient(left, top, right, bottom, color, color);

    void AddGradient(float left, float top, float right, float bottom, Color leftColor, Color rightColor)
    {
        if (right <= left || bottom <= top) return;
        var white = _pictures.White;
        if (white.Page != _page) Flush();
        _page = white.Page;
        var first = Reserve(4);
        SetVertex(first, new(left, top), white.From, Premultiply(leftColor));
        SetVertex(first + 1, new(right, top), white.From, Premultiply(rightColor));
        SetVertex(first + 2, new(right, bottom), white.From, Premultiply(rightColor));
        SetVertex(first + 3, new(left, bottom), white.From, Premultiply(leftColor));
    }

    /// <summary>
    /// Reserves space for an area with this number of corners and divides it into triangles. Returns the index of its first corner.
    /// </summary>
    int Reserve(int corners)
    {
        if (_vertexCount + corners > _vertices.Length) Array.Resize(ref _vertices, _vertices.Length * 2);
        if (_indexCount + corners * 3 > _indices.Length) Array.Resize(ref _indices, _indices.Length * 2);
        var first = _vertexCount;
        for (var i = 2; i < corners; i++)
        {
            _indices[_indexCount++] = first;
            _indices[_indexCount++] = first + i - 1;
            _indices[_indexCount++] = first + i;
        }
        _vertexCount += corners;
        return first;
    }

    void SetVertex(int index, Vector2 place, Vector2 texture, XnaColor color) =>
        _vertices[index] = new(new(place.X, place.Y, 0), color, new(texture.X, texture.Y));

    void Flush()
    {
        if (_indexCount > 0)
        {
            // The effect sets its own texture, which is null, so the right one has to be set afterwards.
            _effect.CurrentTechnique.Passes[0].Apply();
            device.Textures[0] = _pictures[_page];
            device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, _vertices, 0, _vertexCount, _indices, 0, _indexCount / 3);
            DrawCalls++;
        }
        _vertexCount = _indexCount = 0;
    }

    static Rect ToScreen(Rect world, Camera camera) =>
        Rect.Between(camera.ToScreen(new(world.Left, world.Top)), camera.ToScreen(new(world.Right, world.Bottom)));

    static bool IsOutside(ReadOnlySpan<Corner> corners, Vector2 window)
    {
        var (min, max) = (corners[0].Place, corners[0].Place);
        foreach (var corner in corners) (min, max) = (Vector2.Min(min, corner.Place), Vector2.Max(max, corner.Place));
        return max.X <= 0 || max.Y <= 0 || min.X >= window.X || min.Y >= window.Y;
    }

    /// <summary>Returns the scale in which a picture is shown. If it is stretched, the smaller scale counts.</summary>
    static float PixelsPerUnit(ReadOnlySpan<Corner> corners, Vector2 size)
    {
        var across = Ratio(corners[0], corners[1], size);
        var down = Ratio(corners[0], corners[3], size);
        return across > 0 && down > 0 ? MathF.Min(across, down) : MathF.Max(across, down);
    }

    static float Ratio(Corner from, Corner to, Vector2 size)
    {
        var units = ((to.Texture - from.Texture) * size).Length();
        return units > 0 ? Vector2.Distance(from.Place, to.Place) / units : 0;
    }

    static Color Grey(Color color)
    {
        var light = color.R * .30f + color.G * .59f + color.B * .11f;
        return new(light * Rasteriser.GreyWhite.R, light * Rasteriser.GreyWhite.G, light * Rasteriser.GreyWhite.B, color.A);
    }

    static XnaColor Premultiply(Color color)
    {
        var alpha = Math.Clamp(color.A, 0, 1);
        return new(color.R * alpha, color.G * alpha, color.B * alpha, alpha);
    }
}

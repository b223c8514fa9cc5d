namespace Stage.Hosting;

/// <summary>
/// One textured four-sided patch. Corners are in world units (y up) and go round: upper left, upper right, lower right,
/// lower left, unless turned or mirrored. It may shrink to a triangle.
/// </summary>
public struct Quad
{
    /// <summary>Null for plain colour.</summary>
    public Picture? Picture;
    public Vector2 A, B, C, D;

    /// <summary>Where the corners lie in the picture: (0, 0) is its upper left, (1, 1) its lower right corner.</summary>
    public Vector2 TextureA, TextureB, TextureC, TextureD;

    /// <summary>Multiplied with the picture; not premultiplied.</summary>
    public Color Tint;

    /// <summary>From 0, the picture's own colours, to 1, their grey.</summary>
    public float Grey;

    /// <summary>World rectangle outside which nothing is drawn; null when unclipped.</summary>
    public Rect? Clip;
}

/// <summary>What a frame shows, in painter's order. Cleared and filled again each frame, so it soon stops allocating.</summary>
public sealed class QuadList
{
    Quad[] _quads = new Quad[1024];

    public int Count { get; private set; }
    public ReadOnlySpan<Quad> Quads => _quads.AsSpan(0, Count);
    public ref readonly Quad this[int index] => ref Quads[index];

    public void Clear() => Count = 0;

    /// <summary>Room for one more, cleared; the reference holds until the next call.</summary>
    public ref Quad Add()
    {
        if (Count == _quads.Length)
            Array.Resize(ref _quads, Count * 2);
        ref var quad = ref _quads[Count++];
        quad = default;
        return ref quad;
    }
}

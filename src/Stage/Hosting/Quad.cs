namespace Stage.Hosting;

/// <summary>
/// An area with four corners that shows a picture or a plain colour. The corners are in world coordinates, in the order
/// upper left, upper right, lower right, lower left, unless the object is rotated or mirrored. Two corners can be the
/// same, which makes a triangle.
/// </summary>
public struct Quad
{
    /// <summary>The picture, or null for a plain colour.</summary>
    public Picture? Picture;
    public Vector2 A, B, C, D;

    /// <summary>The positions of the corners in the picture, from (0, 0) for its upper left to (1, 1) for its lower right corner.</summary>
    public Vector2 TextureA, TextureB, TextureC, TextureD;

    /// <summary>The colour that is multiplied with the picture. It isn't premultiplied with its alpha.</summary>
    public Color Tint;

    /// <summary>The amount of grey, from 0 (the picture's own colours) to 1 (no colours).</summary>
    public float Grey;

    /// <summary>The area outside which nothing is drawn, in world coordinates, or null if the quad isn't clipped.</summary>
    public Rect? Clip;
}

/// <summary>
/// The quads of a frame, in the order of drawing. Each frame uses the same list again, so that it soon stops allocating memory.
/// </summary>
public sealed class QuadList
{
    Quad[] _quads = new Quad[1024];

    public int Count { get; private set; }
    public ReadOnlySpan<Quad> Quads => _quads.AsSpan(0, Count);
    public ref readonly Quad this[int index] => ref Quads[index];

    public void Clear() => Count = 0;

    /// <summary>Adds an empty quad. The reference is only valid until the next call.</summary>
    public ref Quad Add()
    {
        if (Count == _quads.Length) Array.Resize(ref _quads, Count * 2);
        ref var quad = ref _quads[Count++];
        quad = default;
        return ref quad;
    }
}

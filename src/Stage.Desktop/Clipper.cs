namespace Stage.Desktop;

/// <summary>A corner of a quad, with its position in the window and in the picture.</summary>
readonly record struct Corner(Vector2 Place, Vector2 Texture);

/// <summary>Cuts quads at the sides of a rectangle, so that clipped pictures don't need a draw call of their own.</summary>
static class Clipper
{
    /// <summary>A quad has four corners, and each side that cuts it can add another.</summary>
    public const int MaxCorners = 8;

    /// <summary>
    /// Cuts off everything outside the rectangle and returns the new number of corners. They replace the old ones in
    /// the same span, which needs space for <see cref="MaxCorners"/>.
    /// </summary>
    public static int Clip(Span<Corner> corners, int count, Rect inside)
    {
        Span<Corner> before = stackalloc Corner[MaxCorners];
        for (var side = 0; side < 4; side++)
        {
            corners[..count].CopyTo(before);
            var kept = 0;
            for (var i = 0; i < count; i++)
            {
                var (from, to) = (before[i], before[(i + 1) % count]);
                var (fromDepth, toDepth) = (Depth(from.Place, inside, side), Depth(to.Place, inside, side));
                if (fromDepth >= 0) corners[kept++] = from;
                if (fromDepth >= 0 != toDepth >= 0)
                {
                    var part = fromDepth / (fromDepth - toDepth);
                    corners[kept++] = new(Vector2.Lerp(from.Place, to.Place, part), Vector2.Lerp(from.Texture, to.Texture, part));
                }
            }
            count = kept;
        }
        return count;
    }

    static float Depth(Vector2 place, Rect inside, int side) => side switch
    {
        0 => place.X - inside.Left,
        1 => inside.Right - place.X,
        2 => place.Y - inside.Bottom,
        _ => inside.Top - place.Y,
    };
}

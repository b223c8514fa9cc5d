/*
 * Tests that Clipper.Clip cuts a patch down to a rectangle, by the number of corners left, their
 * area and their texture places. Clip works in the span it is given and returns how many corners
 * remain, so the span needs room for MaxCorners although only four are filled.
 */
namespace Stage.Desktop.Tests;

public class ClipperTests
{
    [Theory]
    [InlineData(0, 0, 10, 10, 4, 100)]
    [InlineData(2, 3, 20, 20, 4, 56)]
    [InlineData(20, 0, 10, 10, 0, 0)]
    public void APatchKeepsWhatLiesInside(float x, float y, float width, float height, int corners, float area)
    {
        Span<Corner> patch = stackalloc Corner[Clipper.MaxCorners];
        for (var i = 0; i < 4; i++)
        {
            var place = new System.Numerics.Vector2(i is 1 or 2 ? 10 : 0, i > 1 ? 10 : 0);
            patch[i] = new(place, place / 10);
        }

        var kept = patch[..Clipper.Clip(patch, 4, new Rect(x, y, width, height))];

        Assert.Equal(corners, kept.Length);
        Assert.Equal(area, AreaOf(kept), 3);
        // The picture must be cut off at the same places as the patch, not squeezed into the rest.
        foreach (var corner in kept) Assert.Equal(corner.Place / 10, corner.Texture);
    }

    [Fact]
    public void APatchOnItsTipGetsAFullSetOfCorners()
    {
        Span<Corner> patch = stackalloc Corner[Clipper.MaxCorners];
        patch[0] = new(new(5, -2), default);
        patch[1] = new(new(12, 5), default);
        patch[2] = new(new(5, 12), default);
        patch[3] = new(new(-2, 5), default);
        // Each tip sticks out by 2 and is replaced by two corners, for example (5, -2) by (3, 0)
        // and (7, 0).
        Assert.Equal(8, Clipper.Clip(patch, 4, new Rect(0, 0, 10, 10)));
    }

    static float AreaOf(ReadOnlySpan<Corner> corners)
    {
        var twice = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            // The shoelace formula; the remainder joins the last corner to the first. Without
            // corners, the area is 0.
            var (a, b) = (corners[i].Place, corners[(i + 1) % corners.Length].Place);
            twice += a.X * b.Y - b.X * a.Y;
        }
        return twice / 2;
    }
}

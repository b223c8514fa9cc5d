/*
 * Checks the quads that a scene turns into, without a graphics device. A test builds a page, draws
 * it into a shared QuadList and measures positions, texture corners, tints and clips. Sizes are
 * given in pixels and quads come out in world units, with 50 pixels to a unit, so a 100 pixel
 * square is 2 units wide.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class DrawingTests
{
    readonly Theatre _theatre = TestTheatre.Start();
    readonly QuadList _quads = new();

    /// <summary>
    /// Returns an array of its own, because the next call draws into the same list again.
    /// </summary>
    Quad[] Draw()
    {
        _theatre.Draw(_quads);
        return _quads.Quads.ToArray();
    }

    /// <summary>
    /// Treats each corner as a rectangle without size and unites them. Aggregate throws on an empty
    /// sequence, so at least one quad is needed.
    /// </summary>
    static Rect Around(IEnumerable<Quad> quads) =>
        quads.SelectMany(q => new[] { q.A, q.B, q.C, q.D }).Select(p => new Rect(p.X, p.Y, 0, 0)).Aggregate((a, b) => a.Union(b));

    [Fact]
    public void AFrameKeepsItsBordersWhileItStretches()
    {
        var image = Image();
        image.Picture = new("Panel", new(100, 100), new(20, 30, 10, 10));
        Page("Page", image.Sized(400, 200));
        var parts = Draw();
        // The borders of 20, 30, 10 and 10 pixels cut the picture into three by three parts. The
        // first is the upper left corner, which keeps 20 by 30 pixels while the whole grows to 400
        // by 200.
        Assert.Equal(9, parts.Length);
        Assert.Equal(20 / 50f, parts[0].B.X - parts[0].A.X, 0.001);
        Assert.Equal(30 / 50f, parts[0].A.Y - parts[0].D.Y, 0.001);
        Assert.Equal(new(0.2f, 0.3f), parts[0].TextureC);
        Assert.Equal(8, Around(parts).Width, 0.001);
        image.Amount = 0.25f;
        Assert.Equal(2, Around(Draw()).Width, 0.001);
    }

    [Theory]
    [InlineData(0.25f, 0.25f)]
    [InlineData(0.6f, 0.6f)]
    [InlineData(1f, 1f)]
    public void ARoundFillCoversItsShare(float amount, float share)
    {
        var image = Fill(Color.White, 100, 100);
        image.FillFrom = FillFrom.Round;
        image.Amount = amount;
        Page("Page", image);
        // The area of each slice, by the shoelace formula. The filled share of a square only equals the share of the
        // angle at multiples of an eighth, so the comparison allows a small difference.
        var area = Draw().Sum(q => MathF.Abs(Cross(q.A, q.B) + Cross(q.B, q.C) + Cross(q.C, q.D) + Cross(q.D, q.A)) / 2);
        // The square has an area of 4. At 0.6, a sweep from the middle of a side covers half the
        // square and a triangle of tan(36°) / 2, so 2.363 / 4 = 0.591.
        Assert.Equal(share, area / 4, 0.02);
        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }

    [Fact]
    public void ColoursMultiplyAndFadesGoDown()
    {
        var image = Fill(new(1, 0.5f, 1), 100, 100);
        image.Material = new(0.5f, 0.5f, 1, 0.5f);
        var page = Page("Page", Box(10, 10, image));
        page.Alpha = 0.5f;
        // Image colour, material and page alpha are multiplied per channel: green is 0.5 * 0.5,
        // alpha is 1 * 0.5 * 0.5.
        Assert.Equal(new(0.5f, 0.25f, 1, 0.25f), Draw().Single().Tint);
        page.Alpha = 0;
        Assert.Empty(Draw());
    }

    [Fact]
    public void WhatIsClippedAwayIsNotDrawn()
    {
        // The second fill hangs 25 of its 50 pixels over the lower edge and is cut. The third
        // starts 10 pixels below the edge and is left out.
        var list = Box(100, 100, Fill(Color.White, 50, 50).Top(), Fill(Color.Black, 50, 50).Bottom(-25),
            Fill(Color.Black, 50, 50).Bottom(-60));
        list.ClipsChildren = true;
        Page("Page", list);
        var drawn = Draw();
        Assert.Equal(2, drawn.Length);
        Assert.Null(drawn[0].Clip); // it lies completely inside, so nothing is cut off
        Assert.Equal(new Rect(-1, -1, 2, 2), drawn[1].Clip);
    }

    [Fact]
    public void ParticlesLiveTheirLifeAndLeave()
    {
        var emitter = new SceneObject("Sparks")
            .Add(new Emitter(new("Effects/Spark") { Life = (0.2f, 0.4f), Gravity = new(0, -10) }) { IsDestroyedWhenDone = true });
        emitter.Burst(40);
        // The shortest life is 0.2 seconds, so none may be gone yet. After 0.65 seconds even the
        // longest, 0.4, is over.
        _theatre.Run(0.15);
        Assert.Equal(40, emitter.Count);
        Assert.Equal(40, Draw().Length);
        _theatre.Run(0.5);
        Assert.False(emitter.Exists());
    }

    [Fact]
    public void AStillSceneAllocatesNothing()
    {
        Page("Page", Panel(300, 200, Skin.Paper, Label("Two lines\nof text").Outlined(), Button("Go"), Slider(200, 0.5f)));
        new SceneObject("Piece").Add(new Sprite("Pieces/Tomato"));
        _theatre.Input.PointerMoved(270, 480);
        // The first hundred frames let buffers and caches fill, so that only the steady state is
        // measured.
        for (var i = 0; i < 100; i++)
            Show();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Show();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Show()
        {
            _theatre.Step();
            _theatre.Draw(_quads);
        }
    }
}

/*
 * Builds small trees of scene objects and checks the places, turns, sizes and lookups that follow
 * from them against figures worked out by hand. The theatre in the field is started anew for each
 * test, because xUnit creates an instance per test. Tests of plain SceneObject trees only read
 * properties back, while those with boxes and labels also search the theatre or call Arrange
 * before they look at widths.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class TreeTests
{
    readonly Theatre _theatre = TestTheatre.Start();

    /// <summary>
    /// Compares by distance, because turning by sine and cosine leaves rounding errors that an
    /// exact comparison would trip over.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual) => Assert.True((expected - actual).Length() < 0.001f, $"{expected} != {actual}");

    [Fact]
    public void AnObjectKeepsEitherPlaceWhenItMovesInTheTree()
    {
        // The parent's scale comes first, then its rotation, then its position: (1, 0) grows to
        // (2, 0), turns by 90 degrees to (0, 2) and moves to (2, 3). Depth is only added, -1 - 0.5
        // = -1.5, and isn't scaled.
        var board = new SceneObject("board") { Position = new(2, 1, -1), Scale = new(2), Rotation = 90 };
        var piece = new SceneObject("piece", board) { Position = new(1, 0, -0.5f) };
        Near(new(2, 3, -1.5f), piece.WorldPosition);

        piece.SetParent(null, keepWorldPlace: true);
        Near(new(2, 3, -1.5f), piece.Position);
        Assert.Equal(90, piece.Rotation, 0.001);
        Assert.Equal(new(2), piece.Scale);

        // Setting Parent keeps the local values, unlike SetParent with keepWorldPlace. The local
        // (2, 3) is scaled to (4, 6), turned to (-6, 4) and moved by (2, 1) to (-4, 5).
        piece.Parent = board;
        Near(new(2 - 6, 1 + 4, -2.5f), piece.WorldPosition);
    }

    [Fact]
    public void AMirroredParentTurnsTheOtherWay()
    {
        var mirror = new SceneObject { Scale = new(-1, 1), Rotation = 10 };
        var child = new SceneObject("child", mirror) { Position = new(1, 0, 0), WorldRotation = 40 };
        // A negative scale on one axis reverses the sense of rotation, so the local angle is -(40
        // - 10) = -30.
        Assert.Equal(-30, child.Rotation, 0.001);
        // The mirror turns (1, 0) into (-1, 0), and its own 10 degrees, which are pi / 18, turn
        // that further.
        Near(new(-MathF.Cos(MathF.PI / 18), -MathF.Sin(MathF.PI / 18), 0), child.WorldPosition);
        child.WorldPosition = new(5, 6, 7);
        Near(new(5, 6, 7), child.WorldPosition);
    }

    [Fact]
    public void NothingStandsBelowItself()
    {
        var above = new SceneObject("above");
        var below = new SceneObject("below", above);
        Assert.Throws<ArgumentException>(() => above.Parent = below);
    }

    [Fact]
    public void ObjectsAreFoundByNamePathAndType()
    {
        var (first, second) = (Label("1").Named("Title"), Label("2").Named("Title"));
        var panel = Box(10, 10, Box(5, 5, first).Named("Head").Hidden(), second).Named("Panel");
        Assert.Same(first.Object, panel.Child("Head/Title"));
        Assert.Null(panel.Child("Head/Nothing/Title"));
        // The first label is the earlier match, but it lies in a hidden box, so searches of the
        // theatre pass over it. A path from the panel still reaches it.
        Assert.Same(second.Object, _theatre.Find("Title"));
        Assert.Same(second, _theatre.Find<Label>());
        Assert.Equal([first, second], panel.FindAll<Label>(alsoInactive: true));
        second.Object.ToBack();
        Assert.Equal(0, second.Object.Index);
    }

    [Fact]
    public void ACopyLooksTheSameAndDoesNothing()
    {
        var button = Box(100, 40, Fill(Palette.Leaf).Fill(), Label("Go").Center());
        button.Add<Control>();
        button.Position = new(1, 2, 3);
        _theatre.Arrange();
        var label = button.FindBelow<Label>()!;
        label.Text = "Go on"; // its box still has the old width
        var copy = button.CopyLook();
        _theatre.Arrange();
        Assert.Equal(label.Object.Width, copy.FindBelow<Label>()!.Object.Width);
        // The source goes first, so what is read below must belong to the copy itself.
        button.Destroy();
        Assert.Null(copy.Get<Control>());
        Assert.Equal("Go on", copy.FindBelow<Label>()!.Text);
        Assert.Equal(Palette.Leaf, copy.FindBelow<Image>()!.Color);
        Assert.Equal(new(1, 2, 3), copy.Position);
    }

    [Fact]
    public void PinnedBoxesFollowTheirParent()
    {
        var child = Box(20, 10).Right(5);
        var bar = Box(0, 0).Fill(10, 0, 10, 0);
        var panel = Box(100, 50, child, bar);
        // Places are measured from the centre of the parent: 100 / 2 - 5 - 20 / 2 = 35. The bar
        // loses 10 on both sides and is 80 wide.
        Near(new(35, 0, 0), child.Position);
        Assert.Equal(new(80, 50), bar.Size);
        child.Y += 3; // as a tween would
        panel.Size = new(200, 70);
        // Only the pinned part is worked out again, 200 / 2 - 5 - 10 = 85. The 3 added to Y
        // survives the new size.
        Near(new(85, 3, 0), child.Position);
        Assert.Equal(new(180, 70), bar.Size);
    }
}

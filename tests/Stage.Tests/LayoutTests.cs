/*
 * Checks where grids, columns and rows put their children. Arrange() lays out without running a
 * step, while the culling test needs whole steps.
 */
using Stage.Hosting;

namespace Stage.Tests;

public class LayoutTests
{
    readonly Theatre _theatre = TestTheatre.Start();

    [Fact]
    public void AGridPlacesWhatIsSwitchedOnAndTakesItsSize()
    {
        SceneObject[] cells = [Box(10, 20), Box(30, 10), Box(5, 5).Hidden(), Box(10, 10)];
        var grid = Grid(2, 4, cells);
        grid.Get<Flow>()!.Padding = new(1, 2, 3, 4);
        _theatre.Arrange();
        // Columns are 10 and 30 wide and rows 20 and 10 high, each taken from the largest cell.
        // With the gap of 4 and the padding this gives 48 by 40. The hidden box takes no cell, so
        // the last one opens the second row.
        Assert.Equal(new(10 + 4 + 30 + 1 + 3, 20 + 4 + 10 + 2 + 4), grid.Size);
        var corner = new Vector2(grid.Box.Left, grid.Box.Top);
        Assert.Equal(corner + new Vector2(1 + 5, -2 - 10), cells[0].Place());
        Assert.Equal(corner + new Vector2(1 + 10 + 4 + 15, -2 - 10), cells[1].Place());
        Assert.Equal(corner + new Vector2(1 + 5, -2 - 20 - 4 - 5), cells[3].Place());
    }

    [Fact]
    public void AnOuterColumnFollowsAnInnerText()
    {
        var label = Label("a", 10);
        var column = Column(5, Row(0, label), Box(10, 10));
        _theatre.Arrange();
        var height = column.Height;
        label.Text = "a\nb";
        _theatre.Arrange();
        Assert.Equal(height + 12, column.Height, 0.01);
    }

    [Fact]
    public void RowsOutsideTheirBandAreOffButKeepTheirRoom()
    {
        var rows = Enumerable.Range(0, 50).Select(_ => Box(100, 50)).ToArray();
        var column = Column(0, rows);
        column.Add(new OffscreenCuller { Low = -2, High = 2 });
        Page("Page", column);
        _theatre.Step(2);
        // The band of 4 units is 200 pixels, or four rows of 50. In the centred column these are
        // rows 23 to 26, and after moving up by 1000 pixels rows 43 to 46.
        Assert.Equal(4, rows.Count(r => r.ActiveInTree));
        Assert.Equal(2500, column.Height);
        column.Y += 1000;
        _theatre.Step(2);
        Assert.True(rows[45].ActiveInTree);
        Assert.False(rows[25].ActiveInTree);
    }
}

static class LayoutExtensions
{
    /// <summary>
    /// Leaves out the depth, so that the place compares directly with a Vector2.
    /// </summary>
    public static Vector2 Place(this SceneObject node) => new(node.X, node.Y);
}

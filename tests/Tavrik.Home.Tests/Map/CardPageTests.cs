/*
 * Tests how a list lays out items in rows of four: how rows fill up, how an item changes its
 * place, how rows move between lists and which row belongs to a height. Each test gets its own
 * empty list, because xUnit makes a new object of the class for each of them.
 */
using Tavrik.CardPages;
using Tavrik.Model;

namespace Tavrik.Tests.Map;

public class CardPageTests : StageTest
{
    /// <summary>
    /// A row takes four items. Row 0 lies at the height 250, and each further row lies 100 lower.
    /// </summary>
    readonly CardPageList _list = new(4, 100, 250);

    [Fact]
    public void RowsFillUpBelowATitle()
    {
        _list.AddRow(new LevelPageTitle());
        for (var i = 0; i < 9; i++) _list.AutoAppend(Item(i));
        // The title has a row to itself and counts as 0 here. Nine items then need rows of 4, 4
        // and 1.
        Assert.Equal([0, 4, 4, 1], _list.Select(static row => row is CardPageRowContainer items ? items.AllItems.Count() : 0));
        // Item 5, for example, is expected at (1, 2), as 5 % 4 is 1 and 1 + 5 / 4 is 2.
        Assert.Equal(Enumerable.Range(0, 9).Select(static i => (i % 4, 1 + i / 4)), _list.AllItems.Select(static item => (item.U, item.V)));
    }

    [Fact]
    public void AnItemIsInOnePlaceAtATime()
    {
        for (var i = 0; i < 5; i++) _list.AutoAppend(Item(i));
        var (first, second) = ((CardPageRowContainer)_list[0], (CardPageRowContainer)_list[1]);
        var moved = first[2];
        // The second row holds only the fifth item, so place 3 is free. Setting the item there
        // must also clear its old place.
        second[3] = moved;
        Assert.Null(first[2]);
        Assert.Equal((3, 1, second), (moved!.U, moved.V, moved.Row));
    }

    [Fact]
    public void RowsMoveToAnotherListInTheirOrderOrTurnedRound()
    {
        var other = new CardPageList(2, 10, 0);
        for (var i = 0; i < 8; i++) _list.AutoAppend(Item(i));
        // Copies the rows, because the move empties the list.
        CardPageRow[] rows = [.. _list];
        other.MoveRevertFrom(_list);
        Assert.Equal([rows[1], rows[0]], other);
        Assert.Empty(_list);
        _list.MoveFrom(other);
        Assert.Equal([rows[1], rows[0]], _list);
        // The rows are numbered anew in the list that takes them.
        Assert.Equal([0, 1], _list.Select(static row => row.V));
    }

    /// <summary>
    /// Row 1 lies at 250 - 100 = 150. Heights above row 0 snap to it, but there is no such limit
    /// below: -50 belongs to row 3, even though the list is empty.
    /// </summary>
    [Theory]
    [InlineData(100, 1, 150)]
    [InlineData(300, 0, 250)]
    [InlineData(-50, 3, -50)]
    public void AHeightBelongsToARow(float y, int row, float snapped) => Assert.Equal((row, snapped), (_list.GetV(y), _list.GetSnapY(y)));

    static LevelPageItem Item(int i) => new(new PlayerLevelItem { Level = $"{i}" });
}

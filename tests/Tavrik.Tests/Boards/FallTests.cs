/*
 * Checks FillRow, which does one pass of closing gaps, against films: pictures joined by arrows,
 * with one pass for each arrow. Most films go through Play, which sets the fill option and hands
 * the film to TextBoard.CheckPictures. The other tests build a TextBoard and then read the static
 * TextBoard.Model, so the board has to be built first.
 */
using Tavrik.Data;

namespace Tavrik.Tests.Boards;

/// <summary>Tests how the board closes its gaps, pass by pass. New pieces are always fish.</summary>
public class FallTests
{
    [Theory]
    [InlineData("""
        T . C     . . .     . . .
        . . .  -> T . C  -> . . .
        P . .     . . .     T . C
        . . .     P . .     P . .
        """)]
    public void PiecesFallByOneCellAPass(string film) => Play(film, BoardFillOption.SlideDown);

    [Fact]
    public void GapsAreCountedFromBelow()
    {
        // Column 0 has gaps in rows 1 and 3, column 1 is empty with a lock over row 0, and column
        // 2 is empty from row 2 down.
        _ = new TextBoard("""
            T . C
            . . P
            P . .
            . . .
            """, below: "", above: ". L .");
        var layer = TextBoard.Model.LayerMain;
        // Counting stops at the first piece from below: column 0 gives 1 despite its second gap,
        // and the lock does not shorten the 4 of column 1.
        Assert.Equal((1, 1, 4, 2), (layer.GetBottomEmptyRowCount(), layer.GetBottomEmptyCount(0),
            layer.GetBottomEmptyCount(1), layer.GetBottomEmptyCount(2)));
        // The topmost gap is returned. In column 1 the flag decides whether the locked row 0
        // counts: false gives 0, true gives 1.
        Assert.Equal((1, 0, 1, 2), (layer.GetRowIndexOfEmpty(0, true), layer.GetRowIndexOfEmpty(1, false),
            layer.GetRowIndexOfEmpty(1, true), layer.GetRowIndexOfEmpty(2, true)));
    }

    /// <summary>
    /// In the second film S slides into the bottom gap, C falls into the cell that S has left, and
    /// T slides in under the stone.
    /// </summary>
    [Theory]
    [InlineData("""
        T # C     . # C
        P . S  -> P T S
        """)]
    // Pieces slide from both sides in turn, but those that fall straight down come first.
    [InlineData("""
        T # C     . # .
        P . S  -> P T C
        M . F     M S F
        """)]
    public void PiecesSlidePastAStoneOnceNothingFalls(string film) => Play(film, BoardFillOption.SlideDown);

    /// <summary>
    /// The right T falls in both cases, which proves that the pass ran and only the left one was
    /// held.
    /// </summary>
    [Theory]
    [InlineData("""
        T T  -> T .
        . .     . T
        """, "", "L .")]
    [InlineData("""
        T T  -> T .
        . .     . T
        """, """
        . .
        X .
        """, "")]
    public void NothingFallsFromUnderALockOrIntoAHole(string film, string below, string above) =>
        Play(film, BoardFillOption.SlideDown, below, above);

    [Theory]
    [InlineData("""
        I T     . .
        P I  -> P T
        """)]
    public void IceMeltsAtTheBottomAndAboveAnExit(string film) => Play(film, BoardFillOption.SlideDown, below: """
        . .
        _ .
        """);

    [Theory]
    [InlineData("""
        # T     # T
        . C  -> F C
        """)]
    public void AHatchFillsWhatNothingFallsInto(string film) => Play(film, BoardFillOption.SlideDown, above: """
        . .
        ^ .
        """);

    /// <summary>
    /// Play is not used, because this film needs a row logic and no fill option.
    /// </summary>
    [Theory]
    [InlineData("T C . P -> . T C P")]
    public void TheWindMovesARowOnByOneCell(string film) =>
        TextBoard.CheckPictures(film, board => board.LayerMain.FillRow(), change: level => level.Row1 = RowLogicTypes.WindRight);

    /// <summary>
    /// The second pass changes nothing: P keeps the bottom row from being empty, so the gap beside
    /// it stays.
    /// </summary>
    [Theory]
    [InlineData("""
        T C     F F     F F
        . P  -> T C  -> T C
        . .     . P     . P
        """)]
    public void AnEmptyBottomRowPushesAllRowsDown(string film) => Play(film, BoardFillOption.PushDown);

    [Theory]
    [InlineData("""
        T C     F C     F C
        . P  -> T P  -> F P
        . S     . S     T S
        """)]
    public void EachColumnClosesItsLowestGap(string film) => Play(film, BoardFillOption.FillAll);

    [Theory]
    [InlineData(BoardFillOption.PushDown)]
    [InlineData(BoardFillOption.FillAll)]
    [InlineData(BoardFillOption.SlideDown)]
    public void APassThatCanChangeNothingIsTheLast(BoardFillOption option)
    {
        // With no kinds in Pieces nothing can drop in, even with filling on top, so FillRow has to
        // answer true at once.
        _ = new TextBoard(". .", change: level => (level.FillOption, level.AutoFillOnTop, level.Pieces) = (option, true, []));
        Assert.True(TextBoard.Model.LayerMain.FillRow());
    }

    /// <summary>Without a code for each cell, there is no food. Food that is frozen at the bottom melts at once.</summary>
    [Theory]
    [InlineData("E,Void,E", 0, 2)]
    [InlineData("E,Void,E", 100, 0)]
    [InlineData("E,E", 0, 0)]
    [InlineData("", 0, 0)]
    public void TheBoardStartsAsItsMapSays(string map, int iceRate, int foods)
    {
        _ = new TextBoard("T C P", change: level =>
            (level.LayerMain, level.FillRandomFood, level.WrapType, level.WrapRate) = (map, true, PieceWrapType.Ice, iceRate));
        Assert.Equal(foods, TextBoard.Model.LayerMain.FindPieces().Count());
    }

    /// <summary>
    /// Fish is the only kind that can drop in, which makes the new pieces in a film predictable.
    /// </summary>
    static void Play(string film, BoardFillOption option, string below = "", string above = "") =>
        TextBoard.CheckPictures(film, board => board.LayerMain.FillRow(), below, above,
            change: level => (level.FillOption, level.Pieces) = (option, [new() { Piece = "Piece_Fish" }]));
}

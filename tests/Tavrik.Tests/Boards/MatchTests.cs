/*
 * Checks which runs CalculateMatches finds and what PopOneStep leaves in their place. Films run
 * through PopAll, while the other tests look at the matches themselves on TextBoard.Model, the
 * board built last.
 */
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

/// <summary>Tests matches on the board. Runs that cross each other pop together.</summary>
public class MatchTests
{
    /// <summary>
    /// Three in a run leave nothing, four leave a T+, and five leave a rainbow. Crossing runs count
    /// as one group, and the crossing films show which special piece remains.
    /// </summary>
    [Theory]
    [InlineData("T T C C -> T T C C")]
    [InlineData("T T T C -> . . . C")]
    [InlineData("T T T T C -> . T+ . . C")]
    [InlineData("T T T T T -> . . R . .")]
    // A doughnut counts as any food.
    [InlineData("D T T C -> . . . C")]
    [InlineData("T D C C -> T . . .")]
    [InlineData("""
        T T T     . T+ .
        T C C  -> . C  C
        T C C     . C  C
        """)]
    [InlineData("""
        C T C C     C .  C C
        T T T T  -> . R  . .
        C T C C     C .  C C
        """)]
    // Two separate runs pop one after the other.
    [InlineData("""
        T T T C     . . . C
        S S C S  -> S S C S
        P P P S     . . . S
        """)]
    public void RunsPop(string film) => TextBoard.CheckPictures(film, PopAll);

    [Fact]
    public void EachCallPopsOneGroup()
    {
        _ = new TextBoard("""
            T T T
            C S C
            P P P
            """);
        // The middle row matches nothing, so two calls use up the matches.
        var matches = TextBoard.Model.LayerMain.CalculateMatches();
        Assert.Equal("Piece_Tomato", matches.PopOneStep(TextBoard.Model)?.TypeId);
        Assert.Equal("Piece_Pepper", matches.PopOneStep(TextBoard.Model)?.TypeId);
        Assert.False(matches.HasPop);
    }

    [Fact]
    public void ARainbowTakesOnTheKindOfItsRun()
    {
        _ = new TextBoard("R C C T");
        var match = Assert.Single(TextBoard.Model.LayerMain.CalculateMatches().GetMatches());
        // U1 and U2 are both inclusive: the rainbow in column 0 belongs to the run.
        Assert.Equal(("Piece_Corn", 0, 2), (match.TypeId, match.U1, match.U2));
    }

    static void PopAll(QuorlBoard board)
    {
        // The matches are calculated once, since nothing falls between pops.
        var matches = board.LayerMain.CalculateMatches();
        while (matches.HasPop) matches.PopOneStep(board);
    }
}

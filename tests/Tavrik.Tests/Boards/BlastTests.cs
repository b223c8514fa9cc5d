using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

public class BlastTests
{
    /// <summary>The dish is in the middle, with another piece to its right. Cells that are hit lose their lock.</summary>
    [Theory]
    [InlineData("T-", "M", """
        L L L L L
        L L L L L
        . . . . .
        L L L L L
        L L L L L
        """)]
    [InlineData("T|", "M", """
        L L . L L
        L L . L L
        L L . . L
        L L . L L
        L L . L L
        """)]
    [InlineData("To", "M", """
        L L L L L
        L . . . L
        L . . . L
        L . . . L
        L L L L L
        """)]
    // Garbage lets a blast through. Towers and stones stop it, even if they are destroyed.
    [InlineData("T+", "G", """
        L L . L L
        L L . L L
        . . . . .
        L L . L L
        L L . L L
        """)]
    [InlineData("T+", "#", """
        L L . L L
        L L . L L
        . . . . L
        L L . L L
        L L . L L
        """)]
    [InlineData("T-", "W", """
        L L L L L
        L L L L L
        . . . . L
        L L L L L
        L L L L L
        """)]
    // A bomb that is hit also hits all cells around it.
    [InlineData("T-", "B", """
        L L L L L
        L L . . .
        . . . . .
        L L . . .
        L L L L L
        """)]
    public void ADishHits(string dish, string besides, string locks)
    {
        var board = new TextBoard($"""
            T C P S F
            P S F T C
            F T {dish} {besides} S
            C P S F T
            S F T C P
            """, above: """
            L L L L L
            L L L L L
            L L . . L
            L L L L L
            L L L L L
            """);
        TextBoard.Model.PopPosition(2, 2);
        board.Settle().ShouldBe(locks, LayerId.Up);
    }

    [Fact]
    public void ARainbowTakesAllOfOneKind()
    {
        var board = new TextBoard("""
            T C P T
            C R C S
            """);
        TextBoard.Model.QueueRainbow(TextBoard.Model.LayerMain.GetPiece(1, 1)!, "Piece_Corn", BlastOptions.None);
        TextBoard.Model.FinishStep();
        TextBoard.Game.RunUntil(static () => TextBoard.Model.LayerMain.GetPiece(1, 1) == null);
        board.ShouldBe("""
            T . P T
            . . . S
            """);
    }
}

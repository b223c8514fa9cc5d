using Tavrik.Game;

namespace Tavrik.Tests.Boards;

/// <summary>Tests how players move pieces by hand.</summary>
public class AreaMoveTests
{
    static QuorlBoard Board => TextBoard.Model;

    /// <summary>Otherwise, the skewered piece would replace the one that has moved into its cell.</summary>
    [Fact]
    public void ASkeweredPieceIsBackBeforeItsRowMoves()
    {
        var board = new TextBoard("T C P S", area: "l l l l");
        Board.StickMain.DoStickPierceAction(0, 0, true, false);
        Assert.Equal("T", board.Stick);
        Assert.True(Board.DoPieceMove(1, 0, 2, 0));
        board.ShouldBe("S T C P");
        Assert.Equal("", board.Stick);
    }
}

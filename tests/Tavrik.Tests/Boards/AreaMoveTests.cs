using Tavrik.Game;
using Tavrik.Simulation;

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
        Assert.StartsWith("0/", Board.BoardView.Indicator.StickNumTextDisplay.Text);
    }

    [Fact]
    public void MarksReturnToTheirSizeWhenTheyStopPulsing()
    {
        _ = new TextBoard("T C", area: "l l");
        var theatre = TextBoard.Game.Theatre;
        theatre.IsWatched = true;
        try
        {
            var mark = Board.LayerArea.GetPiece(0, 0)!.PieceView;
            Board.SetAreaScaleRepeatedly(true);
            theatre.Run(0.3);
            var small = mark.Shape!.ScaleX;
            Board.SetAreaScaleRepeatedly(false);
            theatre.Run(0.15);
            Assert.InRange(mark.Shape.ScaleX, small + 0.01f, mark.ShapeSizeScale.X - 0.01f);
            theatre.Run(0.2);
            Assert.Equal(mark.ShapeSizeScale, mark.Shape.Scale);
        }
        finally
        {
            theatre.IsWatched = false;
        }
    }

    [Theory]
    // The whole row moves by two cells, so the tomato comes back at the other end.
    [InlineData("l l l l l", 0, 2)]
    // Only one food moves, and the foods that it passes make room.
    [InlineData("d d d d d", 3, 0)]
    public void AutomaticPlayersMoveFoodsToTheLongestMatch(string floor, int from, int to)
    {
        _ = new TextBoard("""
            T C S P S
            S C P T C
            T P C C P
            T S P P S
            """, area: $"""
            . . . . .
            {floor}
            """);
        var move = RowMove.Find(Board, new MoveForecast(Board), static () => false)!;
        Assert.Equal((new Int2(from, 1), new Int2(to, 1)), (move.From, move.To));
        for (var u = from; u != to; u += Math.Sign(to - from)) Assert.True(Board.DoPieceMove(u, 1, u + Math.Sign(to - from), 1));
        Assert.Equal(4, Board.LayerMain.CalculateMatches().GetMatches().Single().MatchedPieces.Count);
    }
}

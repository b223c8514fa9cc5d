/*
 * Wraps a cross dish in Dark, sends the board straight into the win blast and requires that the
 * game still comes to an end.
 */
using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

public class WinShowTests
{
    [Fact]
    public void TheShowEndsAlsoWithADishThatNothingCanHurt()
    {
        _ = new TextBoard("T+ C P S");
        TextBoard.Model.LayerMain.GetPiece(0, 0)!.SetWrap(PieceWrapType.Dark, false);
        TextBoard.Model.GotoState(BoardActionStates.Win_Blast, BoardActionPhase.Win, 0);
        TextBoard.RunUntil(static () => TextBoard.Game.EndReason != null);
    }
}

/*
 * Fills the bottom row with obstacles and checks that it closes once, lets the stick pass, and
 * scores nothing in a game restarted meanwhile.
 */
using Tavrik.Data;
using Tavrik.Functions;

namespace Tavrik.Tests.Boards;

public class ClosedRowTests
{
    [Fact]
    public void AFullBottomRowClosesOnce()
    {
        var board = new TextBoard("""
            T C P
            # # #
            """);
        var closings = 0;
        using var listening = Rexes.DoControllerEvent.AddActionListener(key => closings += key == GuiTypes.MoveAreaClosed ? 1 : 0);
        // Settling a second time gives the row another chance to close, which must not raise the
        // event again.
        board.Settle().Settle();
        board.ShouldBe("""
            . . .
            ClosedArea ClosedArea ClosedArea
            """, LayerId.Down);
        Assert.Equal(1, closings);
        // The stick comes from below, so a closed row must let it pass.
        Assert.True(TextBoard.Model.TestBlockingStickUp(0, 1, false));
    }

    [Fact]
    public void OneThatClosesWhenTheGameStartsOverScoresNothingInTheNext()
    {
        _ = new TextBoard("""
            T C P
            # # #
            """);
        TextBoard.Model.FinishStep();
        // The restart has to come while the poppers are still at work; the two seconds after it
        // give leftovers time to score.
        TextBoard.RunUntil(static () => TextBoard.Model.HasPoppers);
        TextBoard.Model.Restart();
        TextBoard.Game.Theatre.Run(2);
        Assert.Equal(0, TextBoard.Model.Score);
    }
}

/*
 * Checks how steps are used up, and when running out of them loses the game.
 */
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

public class StepTests
{
    static QuorlBoard Board => TextBoard.Model;

    [Fact]
    public void HittingAStoneTakesTheStep()
    {
        _ = new TextBoard("T ## P");
        Board.StickTouch(1, 0, true, false);
        Assert.False(Board.CanUserMove());
        TextBoard.Game.RunUntil(static () => Board.CanUserMove());
        // The hit has used a step, leaving 19, and has taken one layer off the stone.
        Assert.Equal((19, "Piece_Stone1"), (Board.StepRest, Board.LayerMain.GetPieceTypeId(1, 0)));
    }

    [Fact]
    public void WithoutStepsTheGameIsLost()
    {
        _ = new TextBoard("T C P");
        Board.SetStep(1, 0);
        Board.FinishStep();
        Assert.True(TextBoard.Game.RunUntil(static () => Board.GameResult == GameResults.Lose));
    }

    [Fact]
    public void ATutorialCanKeepTheLastStep()
    {
        _ = new TextBoard("T C P");
        Board.SetStep(1, 0);
        // Without this setting, the same call ends the game, as the test above shows. With it, the
        // count stays at 1 and the player can move again.
        Board.Config.PreventZeroStep = true;
        Board.FinishStep();
        TextBoard.Game.RunUntil(static () => Board.CanUserMove());
        Assert.Equal(1, Board.StepRest);
    }
}

/*
 * Checks the signs around the board: what is left of them after a restart, and where a lasting
 * notice stands between the two clocks. Each test builds its own TextBoard, changes the model or
 * the signs directly, and runs the theatre before it reads the view.
 */
using Stage;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

public class IndicatorTests
{
    static QuorlBoard Board => TextBoard.Model;
    static IndicatorComponent Signs => TextBoard.Game.View.Indicator;

    [Fact]
    public void AGameThatStartsOverShowsNothingOfTheLastOne()
    {
        _ = new TextBoard("T R C P");
        // Score, skewer and queued energy piece all leave something behind that the restart has to
        // clear.
        Board.AddScore(500);
        Board.SetStep(1, 0);
        Board.StickMain.DoStickPierceAction(0, 0, true, false);
        Board.QueueEnergyPiece(1, 0, "Piece_Corn");
        Board.FinishStep();
        // The first restart comes once the screen is black, the second only when the game has an
        // end reason.
        TextBoard.RunUntil(static () => Signs.BlackScreen.Active);
        StartOver();

        Board.SetStep(1, 0);
        Board.FinishStep();
        TextBoard.RunUntil(static () => TextBoard.Game.EndReason != null);
        StartOver();

        static void StartOver()
        {
            Board.Restart();
            TextBoard.RunUntil(static () => Board.CanUserMove());
            Assert.Equal((true, false, false), (Signs.SettingButton.Active, Signs.UndoButton.Active, Signs.BlackScreen.Active));
            Assert.Equal("0", TextBoard.Game.View.GoalBar.ScoreText.Text);
        }
    }

    [Fact]
    public void ANoticeThatStaysIsBesideTheClocks()
    {
        _ = new TextBoard("T R C P");
        Signs.UpdateRestTime(TimeSpan.FromMinutes(12), exTime: true);
        Signs.UpdateStepTime(7);
        Signs.ShowSmallNotifyText(ClientText.Game_Notice_StickCanAttack, stays: true);
        TextBoard.Game.Theatre.Run(1);
        // The width of the text counts here, not that of its label. With a middle of 0 and a width
        // of 200, the clocks have to stay outside -100 to 100.
        var (middle, width) = (GetBounds(Signs.SmallNotifyText).Center.X, Signs.SmallNotifyText.TextSize.X);
        Assert.True(GetBounds(Signs.OvertimeWord).Right < middle - width / 2);
        Assert.True(GetBounds(Signs.StepTime).Left > middle + width / 2);

        // All bounds refer to the parent of the notice, otherwise they couldn't be compared.
        static Rect GetBounds(Label label) => label.Object.GetBounds(Signs.SmallNotice.Parent);
    }
}

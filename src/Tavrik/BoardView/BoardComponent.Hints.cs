namespace Tavrik.Game;

// Shows hints for the player's next action.
partial class BoardComponent
{
    /// <summary>Highlights everything that the stick can hit.</summary>
    /// <param name="calc">Whether to search the board for it first.</param>
    public void CheckShowTouchHint(bool calc)
    {
        if (!GamePlays.Setup.StickTouch)
        {
            ClearStickTouchAiming();
            return;
        }
        if (calc) BoardMain.StickHints.CalculateTouch(0);
        if (BoardMain.StickHints.TouchHints.Count > 0) ShowStickTouchAiming();
        else ClearStickTouchAiming();
    }

    /// <summary>Shows what a tap on the stick would do now.</summary>
    /// <param name="calc">Whether to search the board for hints first.</param>
    public void CheckShowStickHint(bool calc)
    {
        if (!StickMain.HasStick)
        {
            Indicator.HideStickIndicators();
            return;
        }
        if (StickMain.IsFull)
        {
            Indicator.ShowStickFull(false, !BoardMain.Config.FinishStepDisabled);
            return;
        }
        // If there is no match, CheckMatch has already shown that a tap ends the step.
        if (StickMain.PieceCountStep > 0 && !StickMain.CheckMatch()) return;
        var hints = BoardMain.StickHints;
        if (BoardMain.GameResult != GameResults.None) hints.Clear();
        else if (calc)
        {
            hints.CalculateFood(true);
            hints.CalculateTouch(0);
        }
        // After a match has popped, a tap ends the step.
        if (BoardMain.StatsRound.StickPopTimes > 0) ShowClickToMoveDown();
        else if (BoardMain.AutoStickEnabled && hints.FoodHints.Count > 0) Indicator.ShowStickHintIndicator();
        else Indicator.HideStickHintIndicators();
        if (hints.TouchHints.Count > 0) ShowStickTouchAiming();
        else ClearStickTouchAiming();
    }

    public void ShowClickToMoveDown()
    {
        if (!BoardMain.Config.FinishStepDisabled
            && BoardMain is { GameResult: GameResults.None, IsGoalReached: false, CanFinishStep: true })
            Indicator.ShowClickToMoveDown();
    }

    /// <summary>Makes all pieces pulse that count for the goal.</summary>
    public void ShowTargetHints(float delay)
    {
        if (BoardMain.LevelGoal == null || !Theatre.IsWatched) return;
        Pulse(BoardMain.LayerMain);
        Pulse(BoardMain.LayerDown);

        void Pulse(BoardLayer layer)
        {
            foreach (var piece in layer.FindPieces(piece => BoardMain.GetIsTargetPieceType(piece.PrimaryTypeId, piece.IsSmall)))
                piece.PieceView.ScaleUpDownEffect(1.2f, 0.15f, 2, delay);
        }
    }
}

namespace Tavrik.Game;

// Pops the pieces on the stick.
partial class QuorlStick
{
    /// <summary>Pops the matches on the stick, which can end the step. This is recorded as an action of the player.</summary>
    public bool MatchPop(bool forceFinishStep)
    {
        StickView.HideFocus();
        var config = BoardMain.Config;
        if (config.PopButtonDisabled) return false;
        // Only the pieces that a lesson highlights can be used now. A refused action must not be recorded, or the replay would do it.
        if (!IsFull && BoardMain.HasTutorialFocusingPieces && FindMatch() == null) return false;
        forceFinishStep &= !config.FinishStepDisabled;
        BoardMain.RecordStep(forceFinishStep ? ReplayActionType.FireAndFinishStep : ReplayActionType.Fire, 0, 0);

        var popped = InternalMatchPop();
        var finishes = forceFinishStep || AutoFinishStep && (PieceCountStep > 0 || IsFull);
        if (finishes && Rules.FillMyPetsBeforeFinishStep && Match(false)) BoardMain.MyPetList.FillPets();

        if (finishes) BoardMain.FinishStep();
        else if (!config.FinishStepDisabled)
        {
            Board.ShowClickToMoveDown();
            Indicator.HideUndo();
        }
        CreateSwapAreaOnActions();
        ForgetActions();
        return popped;
    }

    /// <summary>Pops the matches on the stick without recording an action or ending the step.</summary>
    public bool UnsafeMatchPop()
    {
        StickView.HideFocus();
        var popped = InternalMatchPop();
        if (popped)
        {
            Indicator.HideUndo();
            Board.ShowClickToMoveDown();
        }
        ForgetActions();
        return popped;
    }

    void ForgetActions()
    {
        _stepPieces.Clear();
        _actions.Clear();
        BoardMain.UpdateBasicUI(false);
    }

    /// <summary>
    /// Pops a match as soon as it is complete. Returns whether there was one. A full stick without a match ends the
    /// step, unless the rules leave that to the player.
    /// </summary>
    public bool HandleAutoMatchPop()
    {
        if (!AutoMatchPop || BoardMain.Config.StickPopDisabled) return false;
        if (Match(false))
        {
            UnsafeMatchPop();
            return true;
        }
        if (IsFull && !Rules.StickFullIndicator) MatchPop(true);
        return false;
    }
}

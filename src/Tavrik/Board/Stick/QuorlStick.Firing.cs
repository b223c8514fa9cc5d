namespace Tavrik.Game;

// When the pieces on the stick pop.
partial class QuorlStick
{
    /// <summary>The player's fire: pops what matches, and may end the step.</summary>
    public bool MatchPop(bool forceFinishStep)
    {
        StickView.HideFocus();
        var config = BoardMain.Config;
        if (config.PopButtonDisabled) return false;
        forceFinishStep &= !config.FinishStepDisabled;
        BoardMain.RecordStep(forceFinishStep ? ReplayActionType.FireAndFinishStep : ReplayActionType.Fire, 0, 0);

        var popped = InternalMatchPop();
        var finishes = forceFinishStep || AutoFinishStep && (PieceCountStep > 0 || IsFull);
        if (finishes && Rules.FillMyPetsBeforeFinishStep && Match(false)) BoardMain.MyPetList.FillPets();
        if (!popped && !IsFull && BoardMain.HasTutorialFocusingPieces) return false;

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

    /// <summary>Pops what matches, and nothing else: no record, no end of the step.</summary>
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

    /// <summary>Pops at once what the stick has just completed; tells whether there was a match. A full stick without one fires.</summary>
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

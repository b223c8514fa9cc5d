namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Whether the player's step is still running, so that it can be ended.</summary>
    public bool CanFinishStep =>
        _actionState is BoardActionStates.Idle or BoardActionStates.StepTimeUp or BoardActionStates.UpdateMySkill;

    /// <summary>Ends the player's step: pieces fall, match and blast.</summary>
    public void FinishStep()
    {
        if (!CanFinishStep) return;
        ClearAreaInfos();
        _recorder?.Apply();
        UseStep();
        UpdateBasicUI(false);
        if (StatsRound is { StickPopTimes: 0, BoardPopTimes: 0, Combo: 0, SkillUseTimes: 0, PieceDragged: 0 }) TotalCombo = 0;
        if (Rules.FillMyPetsBeforeFinishStep) MyPetList.FillPets();
        PassiveRule.RunAll(this, MyPassives.FinishStep);

        Indicator.HideStickIndicators();
        Indicator.HideUndo();
        Indicator.HideMatchCount();
        Indicator.HideLastingNotice();
        Indicator.ShowStickDownRing(0.3f);
        EndHighlight();
        Indicator.HideStepTime();
        BoardView.UpdateSkillWindow(false);
        _moveHints.Clear();
        StickHints.Clear();
        MyStickAttackTwiceFlag = DefenderStickAttackTwiceFlag = false;
        _defenderStickIndex = 0;
        BoardView.ClearStickTouchAiming();
        RaiseEvent(GuiTypes.LevelFinishStep);
        GotoState(BoardActionStates.InNextStep, BoardActionPhase.FirstStep, 0.2f);
    }

    void UseStep()
    {
        if (StepRest <= (Config.PreventZeroStep ? 1 : 0)) return;
        StepRest--;
        StepUsed++;
    }

    /// <summary>Takes away one of the steps left as a penalty, without ending the current step.</summary>
    public void ReduceStep()
    {
        UseStep();
        UpdateBasicUI(false);
        if (StepRest <= 0 && _actionState == BoardActionStates.Idle && !Config.CustomGameLose)
            GotoState(BoardActionStates.GameResult, 1.5f);
    }

    public void AddStep(int step, int stepShield)
    {
        SetStep(Sum(StepRest, step), Sum(StepShield, stepShield));

        // Scripts can pass any number, so the sum could overflow.
        static int Sum(int steps, int more) => (int)Math.Clamp((long)steps + more, int.MinValue, int.MaxValue);
    }

    public void SetStep(int step, int stepShield)
    {
        StepRest = Math.Min(step, GamePlays.Setup.StepCount);
        if (GamePlays.Setup.StepShieldEnabled) StepShield = Math.Min(stepShield, GamePlays.Setup.StepShield);
        UpdateBasicUI(true);
    }

    /// <summary>Begins the next step.</summary>
    void NewStep()
    {
        Logs.LogDebug("NewStep");
        if (_actionState != BoardActionStates.InNewStep) return;
        if (StepRest <= 0 && !Config.CustomGameLose)
        {
            GotoState(BoardActionStates.GameResult, 1.5f);
            return;
        }
        if (!Config.DisableTurnDialog) Rexes.ShowTurnDialog.Invoke(PlayerSides.MySide);

        // From here to LastRandomValue, replays rely on the order of the random draws.
        _rnd.Seed = _rnd.NextInt();
        GotoState(BoardActionStates.Idle, 0);
        _energyTipsTimer = 3;
        _slowTickTimer = 2.5f;
        BoardView.ShowTargetHints(0);
        if (Rules.FillFoodCountEachStep > 0) FillFoodOnEmptyPlace(Rules.FillFoodCountEachStep);
        foreach (var piece in _layerMain.FindPieces(static piece => piece.Info.CanAttack)) piece.AttackedThisTurn = false;
        MyAttackablePieceList.Clear();
        DefenderAttackablePieceList.Clear();
        if (Rules.OptionRemoveButtomLock) RemoveBottomLocks();
        StartPlacers();
        DoMainDownUpLayerAction(piece => piece.Send_OnNewStep(this));
        PassiveRule.RunAll(this, MyPassives.NewStep);
        PassiveRule.RunAll(this, DefenderPassives.NewStep);
        GrowStepShield();
        StartPlacers();
        _defenderStickIndex = 0;
        UpdateSkillWindow();
        MyPetList.FillPets();
        DefenderPetList.FillPets();
        MyPetList.UpdatePetStates();
        DefenderPetList.UpdatePetStates();
        CheckCloseArea();
        BoardView.CloseSkillTipsWindow();
        MyPetList.NextSkillSeed();
        DefenderPetList.NextSkillSeed();
        LastRandomValue = _rnd.NextInt();

        GiveEnergyBalls(MyPetList, GamePlays.Setup.AttackerEnergyBallEachStep);
        BoardView.StickDefend.HandleNewTurn();
        DefenderPetList.HandleNewTurn();
        if (DefenderBuffList.HandleNewTurn()) CalculateAbility();
        MyBuffList.ClearSumRecord();
        if (Rules.OptionScoreGrowArea) GrowAttackArea();
        ShowNewStep();
        ResetStepCounters();
        // The script may have changed the board, and only now do the counters no longer contain the last step.
        BoardView.CheckShowStickHint(true);
        MyPetList.ResetEnergyCounter();
        DefenderPetList.ResetEnergyCounter();
        ResetPlayerStepEndTime();
        CountLimitedPiece();
        LimitedPieceStep++;
        Indicator.HideCombo();
    }

    void ShowNewStep()
    {
        Indicator.ShowStickDownRing(0.3f);
        Indicator.HideStickIndicators();
        if (StepRest == FastEnergyModeStartStep && !Config.StepRedTextDisabled)
        {
            Indicator.ShowBigNotifyText(ClientText.GetGame_Notice_StepRestWarning.GetTextFormat(StepRest), Palette.Chilli,
                MyPetList.AllPets.Count > 0 ? () =>
                    Indicator.ShowBigNotifyText(ClientText.Game_Notice_FastEnergyMode, Palette.Chilli, null) : null);
            PlaySound(Sounds.Game_HurryUp);
        }
        _moveHints.Calculate(this, true, true);
        StickHints.CalculateFood(true);
        StickHints.CalculateTouch(0);
        MyStickAttackTwiceFlag = DefenderStickAttackTwiceFlag = false;
        RaiseTutorialEvent();
        RaiseEvent(GuiTypes.LevelNewStep);
    }

    void RemoveBottomLocks()
    {
        foreach (var piece in _layerUp.FindPiecesToArray(static piece => piece.V >= 7 && piece.PrimaryTypeId == Rules.PrimaryLockKey))
            piece.FallOff(this);
    }

    void GrowStepShield()
    {
        var added = GamePlays.Setup.GetAttackAbilityValue(CharacterAbilities.AddStepShieldEachStep);
        if (added <= 0) return;
        StepShield = Math.Min(StepShield + added, Rules.MaxShield);
        Indicator.UpdateStepShieldText(StepShield, true);
    }

    /// <summary>
    /// Gives a side energy for its turn. It gets more if no food has given it energy in the last turn, and towards the
    /// end of the game.
    /// </summary>
    void GiveEnergyBalls(QuorlPetList pets, int count)
    {
        if (Config.DisableEnergyBall) return;
        if (pets.EnergyIncrementByFoodCounter == 0) count += Rules.IncreaseEnergyEmptyRound;
        if (FastEnergyModeStartStep >= StepRest) count += Rules.IncreaseEnergyRestRounds;
        pets.AniFillEnergyBall(count, 0.6f);
    }

    /// <summary>Notifies scripts of the player's possible moves.</summary>
    void RaiseTutorialEvent()
    {
        if (MyPetList.IsAnySkillReady) RaiseEvent(GuiTypes.SkillReadyAttack);
        else if (AutoStickEnabled && StickHints.FoodHints.Count > 0) RaiseEvent(GuiTypes.StickHintIndicator);
        else if (StickHints.TouchHints.Count == 0 || StickMain.IsFull) RaiseEvent(GuiTypes.StickNoHintIndicator);
        else RaiseEvent(GuiTypes.TouchHintIndicator);
        if (DefenderPetList.IsAnySkillReady) RaiseEvent(GuiTypes.SkillReadyDefend);
    }

    /// <summary>
    /// Punishes the player for a full stick. The combo is lost, and so is one of the remaining steps or the rest of the
    /// current one. The defender's pets get energy.
    /// </summary>
    public void OnStickOverflow()
    {
        RecordStep(ReplayActionType.Overflow, 0, 0);
        _recorder?.Apply();
        Indicator.ShakeMainBody(0.5f);
        TotalCombo = 0;
        if (MyBuffList.RemoveWeaponBuff(null)) FinishStep();
        else
        {
            RaiseEvent(GuiTypes.StickOverflow);
            if (Rules.StickOverflowReduceStep)
            {
                Indicator.ShowReduceOneStep();
                ReduceStep();
            }
            else FinishStep();
        }
        DefenderPetList.FillEnergyAll(Math.Max(Ability.Defend_StickOverflowAddEnergy, 1));
    }
}

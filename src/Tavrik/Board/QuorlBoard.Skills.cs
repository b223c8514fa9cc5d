namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Casts the skill of one of the player's pets, on a tap or in a replay.</summary>
    public SkillStatusCode CastMyPetSkill(int index, bool forceCast)
    {
        if (!forceCast && !IsInIdleState()) return SkillStatusCode.NotInIdleState;
        var before = _actionState;
        GotoState(BoardActionStates.UpdateMySkill, 0);
        var status = MyPetList.ShowAndCastSkill(index);
        if (!status.CanSkillCast())
        {
            GotoState(before, 0);
            return status;
        }
        if (index is >= 0 and <= 3) RecordStep(ReplayActionType.PetSkill1 + index, 0, 0);
        Count(static stats => stats.SkillUseTimes++);
        _recorder?.Apply();
        return status;
    }

    /// <summary>
    /// If the player has chosen automatic skills, casts one that is ready and has a target. Waits while there is
    /// something to undo, because most skills put the pieces skewered in this step back onto the board. Also waits until
    /// the player's last tap has taken effect, and until the player has released a piece or row that follows the pointer.
    /// </summary>
    void CastAnyMySkill()
    {
        if (Config.SkillDisabled || StickMain.CanUndo || StickMain.StickView.IsGestureWaiting || IsAreaPieceMoving) return;
        for (var i = 0; i < QuorlPetList.NumMaxPetInBoard; i++)
            if (MyPetList.GetQuorlPet(i) is { State: GamePetState.InBoard, IsEnergyMax: true } pet
                && Config.GetAutoCastMySkill() && pet.CheckSkill() == SkillStatusCode.Success
                && CastMyPetSkill(i, false).CanSkillCast()) return;
    }

    bool AutoCastSkill(PlayerSides side)
    {
        for (var i = 0; i < 3; i++)
        {
            if (side == PlayerSides.MySide && (Config.SkillDisabled || IsLevelCleared())) break;
            var status = side == PlayerSides.MySide ? MyPetList.ShowAndCastSkill(i) : DefenderPetList.AutoShowAndCastSkill(i);
            if (!status.CanSkillCast()) continue;
            HideSkillPanel();
            return true;
        }
        return false;
    }

    void DoState_CastMySkillAuto()
    {
        if (CalculateLevelClear()) GotoState(BoardActionStates.GameResult, 0.5f);
        else if (AutoCastSkill(PlayerSides.MySide)) GotoState(BoardActionStates.UpdateMySkillAuto, 0);
        // This doesn't return to the state that looks for ready skills, because a skill without a target would block the game there.
        else BeginMyAttacks();
    }

    void DoState_UpdateMySkill(BoardActionStates next)
    {
        MyPetList.UpdateSkillCasting();
        if (MyPetList.IsSkillCasting) return;
        BoardView.CheckShowStickHint(true);
        _moveHints.Calculate(this, true, true);
        if (CalculateLevelClear()) GotoState(BoardActionStates.GameResult, 0.5f);
        else
        {
            RaiseTutorialEvent();
            GotoState(next, 0.5f);
        }
        UpdateSkillWindow();
    }

    public void HideSkillPanel()
    {
        MyPetList.UnsetGamePetPressing();
        DefenderPetList.UnsetGamePetPressing();
        BoardView.CloseSkillTipsWindow();
        BoardView.CheckShowStickHint(true);
        RaiseEvent(GuiTypes.SkillPanelClosed);
    }

    /// <summary>Opens the panel of one of the player's pets, or closes it if it is open.</summary>
    public void ShowMyPetSkillPanel(int index)
    {
        if (!CanOpenSkillPanel(MyPetList, index) || MyPetList.GetQuorlPet(index) is not { } pet) return;
        BoardView.CloseSkillTipsWindow();
        DefenderPetList.UnsetGamePetPressing();
        MyPetList.SetGamePetPressing(index);
        if (pet.Skill?.RequireUndoStickAction == true) TakeBackStick();
        BoardView.ShowMyPetSkillPanel(pet);
        RaiseEvent(GuiTypes.SkillPanelOpened);
    }

    public void ShowDefenderSkillPanel(int index)
    {
        if (!GamePlays.Setup.ShowDefenderCards) return;
        if (!CanOpenSkillPanel(DefenderPetList, index) || DefenderPetList.GetQuorlPet(index) is not { } pet) return;
        BoardView.CloseSkillTipsWindow();
        MyPetList.UnsetGamePetPressing();
        DefenderPetList.SetGamePetPressing(index);
        BoardView.ShowDefenderSkillPanel(pet);
    }

    bool CanOpenSkillPanel(QuorlPetList pets, int index)
    {
        if (!CanUserMove() || MyPetList.IsSkillCasting || DefenderPetList.IsSkillCasting) return false;
        if (pets.GetGamePetIsPressing(index))
        {
            HideSkillPanel();
            return false;
        }
        return !StickMain.IsAutomationWorking && _actionState != BoardActionStates.BattleAssessment;
    }

    /// <summary>
    /// Applies the deck that the player has chosen before a battle. The game then continues as if it had started with
    /// this deck, because that is how its replay starts.
    /// </summary>
    public void ReloadMySkills()
    {
        var setup = GamePlays.Setup;
        // Discards the abilities of the old deck.
        GamePlays.SetupLevel(setup);
        StickMain.Reset();
        StickMain.Initialize();
        SetupMySide(setup);
        BoardView.Stick.DisableStick(false, null);
        Indicator.UpdateProfession(setup.GetCardDeckProfession(PlayerSides.MySide));
        MyPetList.PreviewAllPets(0.1f);
    }

    public void ReloadDefenderSkills()
    {
        DefenderPetList.ReloadAllPets(Seed);
        CalculateAbility();
        DefenderPetList.SetInitialEnergy();
        DefenderPetList.PreviewAllPets(0.1f);
    }
}

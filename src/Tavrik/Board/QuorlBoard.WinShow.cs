/*
 * Runs the end of a cleared level as a chain of states. DoState_Clear takes control from the
 * player, clears buffs and covers, and enters MoveDown in the Win phase. DoState_WinBlast sets off
 * one energy piece per visit and moves on to DoState_WinCheckFinal when none is left. That state
 * turns full pets into dishes and goes back through DoState_WinCreateBonus while dishes or steps
 * remain; otherwise it decides between winning and losing. StepBonus counts the steps already paid
 * out, up to StepRest.
 */
namespace Tavrik.Game;

// When a level is cleared, it ends with a show: the remaining steps and the pets' energy become dishes, and all special pieces blast.
partial class QuorlBoard
{
    /// <summary>
    /// The score that can't be lost any more. During the show, this includes the bonuses of the steps that are still left.
    /// </summary>
    public float SecuredScore =>
        IsWon && _gameResult != GameResults.Win ? TotalScore + (StepRest - StepBonus) * ScorePerStepLeft : TotalScore;

    /// <summary>
    /// A share of the three-star score: a rate of 0.02 and a star score of 10000 give 200 per step.
    /// Without a battle configuration it is 0.
    /// </summary>
    static float ScorePerStepLeft => (BattleConfig.Default?.StepBonusScoreRate ?? 0) * GamePlays.Setup.GetStarScore(3);

    void DoState_Clear()
    {
        _canUserMoveInternal = false;
        // Returns the pieces on the stick to the board before the show starts.
        StickMain.UndoStickActions();
        MyPetList.FillPets();
        MyPetList.SetInBoardPetsState(GamePetState.InBoard);
        DefenderPetList.SetInBoardPetsState(GamePetState.Defeated);
        DefenderPetList.AniFakeMoveOutAllPets();
        MyBuffList.Clear();
        DefenderBuffList.Clear();
        // Must follow the clearing of both buff lists and precede the rainbow below, which reads
        // Ability.
        CalculateAbility();
        BoardView.CloseSkillTipsWindow();
        BoardView.ClearSkillAiming();
        BoardView.ClearStickTouchAiming();
        if (!IsReplaying) Indicator.SetSettingButtonVisible(false);
        StartPlacers();
        this.CreatePlacerRainbow(OriginPositionTypes.Step, PlayerSides.MySide, AreaModes.All, Ability.Attack_AdditionalRainbowBonus, null)
            .Start();
        RemoveAllClosedArea();
        GotoState(BoardActionStates.MoveDown, BoardActionPhase.Win, 0);
        RaiseEvent(GuiTypes.LevelCleared);
    }

    /// <summary>
    /// Closed areas, attack areas and covers that would pop in place of their piece are picked up,
    /// so none of them goes through PopPiece.
    /// </summary>
    void RemoveAllClosedArea()
    {
        for (var v = 0; v < _layerMain.SizeV; v++)
            for (var u = 0; u < _layerMain.SizeU; u++)
            {
                if (_layerDown.GetPiece(u, v) is { } below && below.TypeId == Rules.ClosedAreaPiece) RemoveWithoutPop(below);
                if (_layerArea.GetPiece(u, v) is { } area && area.TypeId == Rules.AttackAreaPiece) RemoveWithoutPop(area);
                if (_layerUp.GetPiece(u, v) is { PopInstead: true } cover) RemoveWithoutPop(cover);
            }
        BoardView.ClearMyBorderDisplay();
    }

    void RemoveWithoutPop(QuorlPiece piece, float delay = 0)
    {
        piece.Pickup(this);
        piece.PieceView.ScaleInPop(this, true, delay);
    }

    void DoState_WinBlast()
    {
        Rexes.StopSoundLoop.Invoke(FallingSound);
        _actionPhase = BoardActionPhase.Win;
        // Pieces that can't be destroyed would keep the show going forever.
        if (_layerMain.GetRandomPiece(static piece => piece is { IsEnergyPiece: true, CanPop: true, IsInvicible: false }) is not { } piece)
        {
            GotoState(BoardActionStates.Win_CheckFinal, 1);
            return;
        }
        // A rainbow goes through the blast queue; other energy pieces pop directly.
        if (piece.IsRainbow) QueueRainbow(piece, null, BlastOptions.None);
        else PopPiece(piece);
        GotoState(BoardActionStates.ActionInit, 0);
        DoMainDownUpLayerAction(piece => piece.Send_OnNextStep(this));
    }

    void DoState_WinCheckFinal()
    {
        var hasDishes = false;
        for (var i = 0; i < MyPetList.InBoardPetCount; i++)
        {
            var pet = MyPetList.GetInBoardPetAt(i);
            // Only pets with full energy give a dish. Each one uses up a bonus time, and a pet
            // with none left loses its skill and moves out.
            if (!pet.IsEnergyMax) continue;
            hasDishes = true;
            if (pet.EnergyRest > 0) MyPetList.DecreaseEnergyBall(pet.EnergyRest);
            pet.CoolDownEnergy();
            pet.DecreaseBonusTimes();
            if (pet.BonusTimes < 1) pet.SetSkillDisabled(true);
            MakeBonusDish(pet.PositionType, DishTypes.Cross, 0);
            if (pet.BonusTimes < 1) pet.PetView.MoveOut(0.2f, null);
        }
        // With StepRest 3 and StepBonus 1, two steps are still unpaid, so the show continues even
        // without a new dish.
        if (hasDishes || StepRest > StepBonus)
        {
            if (!Config.CustomGameWin) GotoState(BoardActionStates.Win_CreateBonus, 0);
        }
        else if (LevelGoal?.CheckScoreWin() != false)
        {
            // Leaves the state unchanged, so the script has to end the game.
            if (Config.CustomGameWin) return;
            _gameResult = GameResults.Win;
            GotoState(BoardActionStates.Win_Final, 0);
        }
        else if (!Config.CustomGameLose)
        {
            RaiseEvent(GuiTypes.LevelStepZero);
            Lose();
        }
    }

    void DoState_WinCreateBonus()
    {
        _actionPhase = BoardActionPhase.Win;
        // Also reached with no steps left, when only pets made dishes; the blasts then follow
        // directly.
        if (StepBonus >= StepRest)
        {
            GotoState(BoardActionStates.Win_Blast, 1.5f);
            return;
        }
        var score = ScorePerStepLeft;
        var isCross = Ability.Attack_CrossDishBonus;
        var dishType = isCross ? DishTypes.Cross : DishTypes.Line;
        MakeBonusDish(OriginPositionTypes.Step, dishType, score);
        // The second dish scores only if it is a line dish: at 200 per step, two line dishes carry
        // 400 and two cross dishes 200.
        if (Ability.Attack_DoubleBonus) MakeBonusDish(OriginPositionTypes.Step, dishType, isCross ? 0 : score);
        // Lowers the unpaid part of SecuredScore by one step, since that step's score now comes
        // with its dish.
        StepBonus++;
        UpdateBasicUI(false);
        GotoState(BoardActionStates.Win_CreateBonus, 0.2f);
    }

    /// <summary>Makes a dish for the show, even if the level's script has disabled dishes.</summary>
    void MakeBonusDish(OriginPositionTypes origin, DishTypes dishType, float score)
    {
        // The script's setting is put back afterwards, so the exception covers just this dish.
        var disabled = Config.DisableMakeDish;
        Config.DisableMakeDish = false;
        this.CreatePlacerDish(origin, PlayerSides.MySide, AreaModes.All, dishType, null, null, score)?.Start();
        Config.DisableMakeDish = disabled;
    }

    /// <summary>
    /// _gameResult is already Win here, so SecuredScore equals TotalScore.
    /// </summary>
    void DoState_WinFinal()
    {
        GotoState(BoardActionStates.Idle, 0);
        MyPetList.AniFakeMoveOutAllPets();
        _battlePhase = BattlePhase.None;
        HandleWinFinal();
    }
}

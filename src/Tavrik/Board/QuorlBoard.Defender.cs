/*
 * Runs the defender's turn as a chain of states. DefenderTurn leads to CastDefenderSkill, which
 * alternates with UpdateDefenderSkill until no skill is cast any more. Then the buffs attack, then
 * the pieces, and at last the weapons in DefendStickAttack, before InNewStep ends the turn. The
 * buff and piece attacks go to GameResult instead as soon as the steps have run out.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>
    /// Position in WeaponBuffs of the weapon that attacks next. Past the end, the weapon phase is
    /// over.
    /// </summary>
    int _defenderStickIndex;

    public bool DefenderStickAttackTwiceFlag { get; private set; }

    public bool IsDefended => DefenderPetList.AllPets.Count > 0 || DefenderBuffList.Buffs.Count > 0;

    /// <summary>Whether it is the defender's turn although nobody defends. Then nothing happens until the next step begins.</summary>
    public bool IsEmptyDefenderTurn =>
        _actionState is BoardActionStates.DefenderTurn or BoardActionStates.CastDefenderSkill or BoardActionStates.InNewStep
        && !IsDefended && !ContainsAttackablePiece(PlayerSides.DefenderSide) && !IsAnythingUnderWay;

    void DefenderTurn()
    {
        DefenderStickAttackTwiceFlag = false;
        if (!Config.DisableTurnDialog) Rexes.ShowTurnDialog.Invoke(PlayerSides.DefenderSide);
        var energy = GamePlays.Setup.DefenderEnergyBallEachStep;
        if (energy > 0) GiveEnergyBalls(DefenderPetList, energy);
        MyPetList.HandleNewTurn();
        // The player's buffs have moved on a turn, and if that changed something, the abilities
        // must be computed before the defender acts.
        if (MyBuffList.HandleNewTurn()) CalculateAbility();
        DefenderBuffList.ClearSumRecord();
        if (StickMain.IsFull && StickMain.HasStick) StickMain.HandleStickOverflow();
        RaiseEvent(GuiTypes.DefenderTurn);
        GotoState(BoardActionStates.CastDefenderSkill, 0.2f);
    }

    void DoState_CastDefenderSkill()
    {
        // Casts one round of skills and returns here afterwards, so the attacks start only when
        // AutoCastSkill finds nothing more to cast.
        if (AutoCastSkill(PlayerSides.DefenderSide))
        {
            GotoState(BoardActionStates.UpdateDefenderSkill, 0);
            return;
        }
        DefenderAttackablePieceList.CollectAttackablePieces();
        if (CanBuffAttack(PlayerSides.DefenderSide) || DefenderBuffList.WeaponBuffs.Any())
        {
            Indicator.ShowBuffAttack();
            // In a replay, the player only watches, and the attackers aren't always the opponent.
            if (!Config.DisableTurnDialog && !IsReplaying) Indicator.ShowNotifyText(ClientText.Game_Notice_DefenderBuffAttack, true);
        }
        GotoState(BoardActionStates.DefenderBuffAttack, 0);
    }

    void DoState_UpdateDefenderSkill()
    {
        DefenderPetList.UpdateSkillCasting();
        // Leaving without GotoState keeps this state until the casting is over.
        if (DefenderPetList.IsSkillCasting) return;
        UpdateSkillWindow();
        GotoState(BoardActionStates.CastDefenderSkill, 0.5f);
    }

    void DoState_DefenderBuffAttack()
    {
        // Checked before each single attack, because the one before may have taken the last step.
        // After an attack the state enters itself again, so the attacks come one by one.
        if (IsOutOfSteps()) GotoState(BoardActionStates.GameResult, 0);
        else if (BuffAttackOne(PlayerSides.DefenderSide)) GotoState(BoardActionStates.DefenderBuffAttack, 0.1f);
        else if (CanPieceAttack(PlayerSides.DefenderSide)) GotoState(BoardActionStates.DefenderPieceAttack, 0.1f);
        else FinishDefenderAttack();
    }

    void DoState_DefenderPieceAttack()
    {
        if (IsOutOfSteps()) GotoState(BoardActionStates.GameResult, 0);
        else if (PieceAttackOne(PlayerSides.DefenderSide)) GotoState(BoardActionStates.DefenderPieceAttack, 0.1f);
        else FinishDefenderAttack();
    }

    void FinishDefenderAttack() =>
        GotoState(DefenderBuffList.WeaponBuffs.Any() ? BoardActionStates.DefendStickAttack : BoardActionStates.InNewStep, 0.6f);

    /// <summary>
    /// With CustomGameLose, running out of steps doesn't end the turn.
    /// </summary>
    bool IsOutOfSteps() => StepRest <= 0 && !Config.CustomGameLose;

    /// <summary>
    /// Attacks with one of the defender's weapons after another. With the ability StickAttackTwice, the first one attacks twice.
    /// </summary>
    void DoState_DefenderStickAttack()
    {
        if (DefenderBuffList.WeaponBuffs.ElementAtOrDefault(_defenderStickIndex) is not { } weapon)
        {
            GotoState(BoardActionStates.InNewStep, 0.6f);
            return;
        }
        BoardView.StickDefend.SetupStick(weapon.PetItem);
        Indicator.ShowBuffAttack();
        BoardView.StickDefend.DoAttack();
        // The index stays where it is, so the same weapon comes again. The flag then remains set,
        // which limits the others to one attack: weapons A and B attack as A, A, B.
        if (Ability.Defend_StickAttackTwice && !DefenderStickAttackTwiceFlag)
        {
            DefenderStickAttackTwiceFlag = true;
            GotoState(BoardActionStates.DefendStickAttack, 0.6f);
            return;
        }
        _defenderStickIndex++;
        if (DefenderBuffList.WeaponBuffs.Count() > _defenderStickIndex)
        {
            if (!Ability.Defend_StickAttackTwice) DefenderStickAttackTwiceFlag = false;
            GotoState(BoardActionStates.DefendStickAttack, 1);
        }
        else GotoState(BoardActionStates.InNewStep, 1.6f);
    }
}

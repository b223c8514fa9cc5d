/*
 * Runs the player's attack phase as a chain of board states, and takes attack damage from the
 * player's remaining steps. DoState_MyBuffAttackCheck picks the first state; DoState_MyBuffAttack
 * then enters itself again until no buff attacks, and DoState_MyPieceAttack does the same for
 * pieces. Each state checks first for a cleared level, and passes on to the defender's turn when
 * no attack is left and GameResultCheck returns false. The AttackedThisTurn flags keep a buff or
 * piece from attacking twice in these loops.
 */
namespace Tavrik.Game;

// After each step, the buffs and fighting pieces of both sides attack.
partial class QuorlBoard
{
    void DoState_MyBuffAttackCheck()
    {
        Rexes.StopSoundLoop.Invoke(FallingSound);
        // The order of the cases matters: a cleared level ends the phase at once, and a ready
        // automatic skill goes before the attacks, but only while the buff list has room.
        if (CalculateLevelClear()) GotoState(BoardActionStates.GameResult, 0.5f);
        else if (Rules.AutoCastMySkill && MyPetList.IsAnySkillReady && !MyBuffList.IsBuffFull)
            GotoState(BoardActionStates.CastMySkillAuto, 0);
        else BeginMyAttacks();
    }

    void BeginMyAttacks()
    {
        // CanPieceAttack and PieceAttackOne read this list, here and in the later states, so it
        // has to be collected before the first check.
        MyAttackablePieceList.CollectAttackablePieces();
        if (CanBuffAttack(PlayerSides.MySide) || CanPieceAttack(PlayerSides.MySide))
        {
            BoardView.ShowRank(RoundRanking());
            if (LevelGoal is LevelGoalTowerComponent && !Config.DisableTurnDialog && !IsReplaying && HasTargetForMyAttacks())
                Indicator.ShowNotifyText(ClientText.Game_Notice_MyBuffAttack, true);
            GotoState(BoardActionStates.MyBuffAttack, 0);
        }
        else if (!GameResultCheck())
        {
            BoardView.ShowRank(RoundRanking());
            GotoState(BoardActionStates.DefenderTurn, 0.6f);
        }
    }

    // Pets leave high towers in kitchens alone, so there may be nothing to attack.
    bool HasTargetForMyAttacks() => DefenderBuffList.ContainsDamagableBuff()
        || MyBuffList.GetAttackableBuffs().SelectMany(GetBuffTargets).Any(isTarget => FindPositions(cell => isTarget(cell.U, cell.V)).Any())
        || ContainsAttackablePiece(PlayerSides.MySide)
            && FindMainPieces(static piece => piece is { IsBoss: true, PieceSide: PieceSides.Defender }, AreaModes.All).Any();

    /// <summary>
    /// Starts one attack per visit and enters itself again with a delay of 0.1, so that a level
    /// cleared by one attack is noticed before the next begins.
    /// </summary>
    void DoState_MyBuffAttack()
    {
        if (CalculateLevelClear()) GotoState(BoardActionStates.GameResult, 0);
        else if (BuffAttackOne(PlayerSides.MySide)) GotoState(BoardActionStates.MyBuffAttack, 0.1f);
        else if (CanPieceAttack(PlayerSides.MySide)) GotoState(BoardActionStates.MyPieceAttack, 0.1f);
        else if (!GameResultCheck()) GotoState(BoardActionStates.DefenderTurn, 0.6f);
    }

    void DoState_MyPieceAttack()
    {
        if (CalculateLevelClear()) GotoState(BoardActionStates.GameResult, 0);
        else if (PieceAttackOne(PlayerSides.MySide)) GotoState(BoardActionStates.MyPieceAttack, 0.1f);
        else if (!GameResultCheck()) GotoState(BoardActionStates.DefenderTurn, 0.6f);
    }

    /// <summary>Returns a rating of the step, from 0 to 3.</summary>
    int RoundRanking()
    {
        var points = Rules.AroundCombo * StatsRound.Combo
            + Rules.AroundDishNum * StatsRound.LineDishMade
            + Rules.AroundDishPop * StatsRound.LineDishBlast
            + Rules.AroundRainbowNum * StatsRound.RainbowMade
            + Rules.AroundRainbowPop * StatsRound.RainbowBlast;
        // A threshold still belongs to the lower rating. With thresholds of 10, 20 and 30, 10
        // points give 0, 20 give 1, 30 give 2 and 31 give 3.
        return points <= Rules.RankingOne ? 0 : points <= Rules.RankingTwo ? 1 : points > Rules.RankingThree ? 3 : 2;
    }

    QuorlAttackablePieceList GetAttackablePieceList(PlayerSides side) =>
        side == PlayerSides.DefenderSide ? DefenderAttackablePieceList : MyAttackablePieceList;

    public bool ContainsAttackableBuff(PlayerSides side) => GetBuffList(side).ContainsAttackableBuff();

    /// <summary>
    /// A rule can make a side damageable even with no buff left to hit: BuffRestAttackTower for the
    /// defender, BuffRestAttackStep for the player.
    /// </summary>
    public bool ContainsDamagableBuff(PlayerSides side) =>
        (side == PlayerSides.DefenderSide ? Rules.BuffRestAttackTower : Rules.BuffRestAttackStep)
            || GetBuffList(side).ContainsDamagableBuff();

    public bool ContainsAttackablePiece(PlayerSides side) => GetAttackablePieceList(side).ContainsAttackablePiece();

    bool CanBuffAttack(PlayerSides side) => ContainsAttackableBuff(side) && ContainsDamagableBuff(QuorlHelper.Opposite(side));
    bool CanPieceAttack(PlayerSides side) => ContainsAttackablePiece(side) && ContainsDamagableBuff(QuorlHelper.Opposite(side));

    bool BuffAttackOne(PlayerSides side) =>
        CanBuffAttack(side) && BuffAttackOne(GetBuffList(side).GetAttackableBuffs().FirstOrDefault(), 0);

    bool PieceAttackOne(PlayerSides side) =>
        CanPieceAttack(side) && PieceAttackOne(side, GetAttackablePieceList(side).GetAttackablePieces().FirstOrDefault(), 0);

    public bool BuffAttackOne(QuorlBuff? buff, float delay)
    {
        if (buff is not { Attack: >= 1, PetItem: not null, Info: not null, AttackedThisTurn: false }) return false;
        // Set before the attack is created. BuffAttackOne refuses a flagged buff, which is what
        // lets the repeating state come to an end.
        buff.AttackedThisTurn = true;
        this.CreateBuffAttack(buff, delay);
        return true;
    }

    /// <summary>Lets all buffs of a side attack, one after the other; returns their number.</summary>
    public int BuffAttackAll(PlayerSides side, float delaySpan)
    {
        var count = 0;
        // Works on a copy of the list, because each attack changes the buffs. Only successful
        // attacks raise the count, so a refused buff leaves no gap: with a span of 0.2, three
        // attacks start at 0, 0.2 and 0.4.
        foreach (var buff in GetBuffList(side).GetAttackableBuffs().ToArray())
            if (BuffAttackOne(buff, count * delaySpan)) count++;
        return count;
    }

    public bool PieceAttackOne(PlayerSides side, QuorlPiece? piece, float delay)
    {
        if (piece is not { Attack: >= 1, AttackedThisTurn: false }) return false;
        piece.AttackedThisTurn = true;
        this.CreatePieceAttack(piece, side, delay);
        return true;
    }

    /// <summary>
    /// Takes away some of the player's remaining steps. If there is a shield, it is damaged instead, and no steps are lost.
    /// </summary>
    public void HandleStepAttackDamage(int amount, float shieldAttackRate)
    {
        var absorbed = 0;
        if (StepShield >= 1)
        {
            // The shield can't go below zero, and damage beyond it is dropped. With a shield of 2,
            // an amount of 5 and a rate of 1, it absorbs 2 and the other 3 cost no steps.
            absorbed = Math.Min(StepShield, (int)(amount * shieldAttackRate));
            StepShield -= absorbed;
            RaiseEvent(GuiTypes.StepShieldAttacked);
            amount = 0;
        }
        else if (amount > 0) RaiseEvent(GuiTypes.StepAttacked);
        StepRest = Math.Max(StepRest - amount, Config.PreventZeroStep ? 1 : 0);
        UpdateBasicUI(false);
        Indicator.ShakeStep(5);
        // One of the two numbers is zero here, so the statistic counts either shield damage or the
        // requested step damage, even where the floor above kept some steps.
        Count(stats => stats.StepDamaged += amount + absorbed);
        BoardView.CreateReduceStepPop(StatsRound.StepDamaged);
    }
}

/*
 * Resolves a touch of the player's stick on a cell and decides whether it ends the step.
 * StickTouch hits the cell up to StickAttackPower times through InternalStickTouchUV, which picks
 * a piece from the upper, main or lower layer. Effects on other cells, score and visuals follow,
 * and FinishTouch comes last because it may call FinishStep, which leaves the current step.
 * MyStickAttackTwiceFlag carries the first of two attacks over to the next touch and is cleared
 * when a step finishes or begins.
 */
namespace Tavrik.Game;

// The stick hits pieces that it can't skewer.
partial class QuorlBoard
{
    /// <summary>Whether the player's stick has used the first of its two attacks in this step.</summary>
    public bool MyStickAttackTwiceFlag { get; set; }

    public void ResetMyStickAttackTwiceFlag() => MyStickAttackTwiceFlag = false;

    /// <summary>
    /// None means that nothing was hit, TouchOnly that the step goes on, and TouchFinishStep that
    /// the touch used it up. While Setup.StickTouch is off, a hit yields TouchOnly before anything
    /// is scored.
    /// </summary>
    public StickTouchState StickTouch(int u, int v, bool exactPosition, bool attackLayerDown)
    {
        if (Config.StickTouchDisabled) return StickTouchState.None;
        var (hits, isHard) = (0, false);
        // Passing hits as the count makes later attempts less strict. With power 2 on a wrapped
        // piece, the first attempt removes the wrap and hits becomes 1; the second then hits the
        // piece even if it doesn't react to the stick.
        for (var i = Math.Max(StickMain.StickAttackPower, 1); i > 0; i--)
        {
            var state = InternalStickTouchUV(u, v, hits, exactPosition, attackLayerDown);
            if (!state.PieceHit) continue;
            hits++;
            // One hard hit marks the whole touch as hard, which matters for StickTouchObstacleByHp
            // in FinishTouch.
            isHard |= state.Result == PopResult.Unwrap || state.Piece is { IsBossOrAnyObstacle: true } or { IsLock: true };
        }
        if (hits == 0) return StickTouchState.None;
        if (!GamePlays.Setup.StickTouch) return StickTouchState.TouchOnly;

        TouchFurther(u, v);
        if (StickMain.StickAttackPower >= 2) BoardView.CreateReduceHpPop(u, v, hits);
        BoardView.MakeBlastingBG(u, v, hits > 1 ? 1 : 0, false);
        TouchSurroundings(u, v);
        if (Rules.CreateAttackAreaStick) CreateAttackArea(u, v, false, false);
        HandleSimplePopScore(hits, u, v);
        Indicator.ShakeMainBody(0.3f);
        BoardView.MakeHitEffectUV(u, v, hits);
        if (RecorderExInfoEnabled) RecordExInfo("StickTouch", u, v, hits, null);
        if (Ability.Attack_StickTouchClearStick) StickMain.ClearStick();
        return FinishTouch(isHard);
    }

    /// <summary>
    /// Abilities paid with buff hp come first: they keep the step running and leave
    /// MyStickAttackTwiceFlag untouched. StickTouchByHp covers any hit and is charged ahead of
    /// StickTouchObstacleByHp, which needs isHard.
    /// </summary>
    StickTouchState FinishTouch(bool isHard)
    {
        if (Ability.Attack_StickTouchByHp || isHard && Ability.Attack_StickTouchObstacleByHp)
        {
            HandleReduceBuffHp(Ability.Attack_StickTouchByHp ? AttackAbilities.StickTouchByHp : AttackAbilities.StickTouchObstacleByHp);
            BoardView.CheckShowTouchHint(true);
            return StickTouchState.TouchOnly;
        }
        if (!Ability.Attack_StickAttackTwice || MyStickAttackTwiceFlag)
        {
            FinishStep();
            return StickTouchState.TouchFinishStep;
        }
        MyStickAttackTwiceFlag = true;
        BoardView.CheckShowStickHint(true);
        BoardView.CheckShowTouchHint(true);
        Indicator.ShowNotifyText(ClientText.Game_Notice_StickAttackTwice, false);
        return StickTouchState.TouchOnly;
    }

    /// <summary>Hits a cell once. The first hit only affects pieces that react to the stick, further ones affect any piece.</summary>
    PopState InternalStickTouchUV(int u, int v, int count, bool exactPosition, bool attackLayerDown)
    {
        if (Ability.Attack_SkipObstacle && !exactPosition) return PopState.GetFailed();
        if (_layerUp.GetPiece(u, v) is { } cover)
        {
            if (cover.GetStickTouchPop(exactPosition)) return Hit(cover);
            // A lock that the stick can't break protects the pieces below it.
            if (cover.IsLock) return PopState.GetFailed();
        }
        if (_layerMain.GetPiece(u, v) is { } piece)
        {
            if (QuorlHelper.PopInstead(piece.WrapType)) return Unwrap(piece);
            if (count > 0 || piece.GetStickTouchPop(exactPosition)) return Hit(piece);
        }
        if (_layerDown.GetPiece(u, v) is not { } below) return PopState.GetFailed();
        // Later hits get here once the main cell is empty, as a main piece would have taken them
        // above. A first hit needs an exact position and a piece that allows it, or
        // attackLayerDown and an empty main cell.
        var isReached = count > 0 || exactPosition && below.StickTouchPopExactly || attackLayerDown && _layerMain.GetPiece(u, v) == null;
        return isReached ? Hit(below) : PopState.GetFailed();

        PopState Hit(QuorlPiece target)
        {
            if (!GamePlays.Setup.StickTouch) return Refuse(target);
            var state = PopPiece(target, PopIntent.StickTouch, PopSiblingMode.ByPiece, PopOptions.SkipDefend);
            HandleGarbageLinkPop(u, v);
            return state;
        }
    }

    static PopState Unwrap(QuorlPiece piece)
    {
        if (!GamePlays.Setup.StickTouch) return Refuse(piece);
        piece.SetWrap(PieceWrapType.None, true);
        piece.PieceView.SmallShake(0.3f);
        return PopState.GetSuccess(PopResult.Unwrap, piece);
    }

    // Called if the player can't hit pieces with the stick yet. This counts as a hit, so that the stick stops here.
    static PopState Refuse(QuorlPiece piece)
    {
        piece.PieceView.WrongEffect(0.2f, 0.5f);
        return PopState.GetSuccess(PopResult.None, null);
    }

    void TouchFurther(int u, int v)
    {
        if (Ability.Attack_AdditionalStickTouchPower <= 0) return;
        this.CreatePopperPosition(FindOriginPosition(AttackAbilities.AdditionalStickTouchPower, true), PlayerSides.MySide, new(u, v),
            Ability.Attack_AdditionalStickTouchPower, PopSiblingMode.None,
            effectActorKey: ClientEffectConfig.Default?.AdditionalStickTouchPower);
    }

    void TouchSurroundings(int u, int v)
    {
        if (Ability.Attack_StickTouchGarbage3x3)
        {
            FindOriginPosition(AttackAbilities.StickTouchGarbage3x3, true);
            foreach (var cell in SiblingHelper.GetSibling8(u, v))
                if (_layerUp.GetBlockPiece(cell.U, cell.V) || _layerMain.GetIsObstacle(cell.U, cell.V))
                    PopPosition(cell.U, cell.V, PopIntent.StickTouch);
        }
        if (Ability.Attack_StickTouchSibling <= 0) return;
        FindOriginPosition(AttackAbilities.StickTouchSibling, true);
        // The ability's value is the number of rounds: with 2, each neighbour is popped twice,
        // whatever it holds.
        for (var i = 0; i < Ability.Attack_StickTouchSibling; i++)
            foreach (var cell in SiblingHelper.GetSibling4(u, v))
            {
                PopPosition(cell.U, cell.V, PopIntent.StickTouch, PopSiblingMode.None);
                BoardView.MakeBlastingBG(cell.U, cell.V, 1, false);
            }
    }

    void HandleGarbageLinkPop(int u, int v)
    {
        if (!Ability.Attack_StickTouchGarbageLink) return;
        FindOriginPosition(AttackAbilities.StickTouchObstacleLink, true);
        // The search is complete before the first pop, so pops can't cut off obstacles further
        // along. It can lead back to the hit cell, which is therefore left out.
        foreach (var cell in FindConnectedAnyObstacle(u, v))
            if (cell != new Int2(u, v))
                PopPosition(cell.U, cell.V, PopIntent.StickTouch, PopSiblingMode.ByPiece, PopOptions.SkipDefend);
    }

    /// <summary>Returns all obstacles that are connected with the cell, in the order in which they are found.</summary>
    List<Int2> FindConnectedAnyObstacle(int u, int v)
    {
        var found = new List<Int2>();
        Spread(u, v);
        return found;

        void Spread(int u, int v)
        {
            Visit(u - 1, v);
            Visit(u + 1, v);
            Visit(u, v - 1);
            Visit(u, v + 1);
        }

        void Visit(int u, int v)
        {
            // The check against found ends the recursion where obstacles form a loop. From (3,5)
            // with obstacles at (2,5), (1,5) and (3,4), the order is (2,5), (1,5), (3,4), as each
            // branch is followed to its end first.
            if (!GetIsAnyObstacle(u, v) || found.Contains(new(u, v))) return;
            found.Add(new(u, v));
            Spread(u, v);
        }
    }
}

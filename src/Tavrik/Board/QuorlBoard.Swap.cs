/*
 * Carries out the swap of two main-layer cells described by _areaSwapInfo, in two board states.
 * DoState_SwapBegin exchanges the pieces and leaves 0.2 for the move; DoState_SwapAction then lets
 * ApplySwap judge the exchanged board. On success the matches are popped and the move hints
 * recalculated, otherwise the recorded action is cancelled. Both ways lead back to Idle, and
 * _areaSwapInfo has to stay set until ApplySwap has run.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    void DoState_SwapBegin()
    {
        if (_areaSwapInfo is not { } swap)
        {
            GotoState(BoardActionStates.Idle, 0);
            return;
        }
        Exchange(swap);
        GotoState(BoardActionStates.SwapAction, 0.2f);
    }

    void Exchange(AreaSwapInfo swap)
    {
        // Both pieces are picked up before either is put down, so neither overwrites the other.
        // Either may be null, and a second call with the same swap restores the board.
        var (piece, other) = (_layerMain.PickPiece(swap.UFrom, swap.VFrom), _layerMain.PickPiece(swap.UTo, swap.VTo));
        piece?.IsSwapping = true;
        other?.IsSwapping = true;
        _layerMain.SetPiece(swap.UTo, swap.VTo, piece, true, Ease.OutBack);
        _layerMain.SetPiece(swap.UFrom, swap.VFrom, other, true, Ease.OutBack);
    }

    void DoState_SwapAction()
    {
        if (_areaSwapInfo is { } swap && ApplySwap(swap))
        {
            PopSwapMatches();
            ClearAreaInfos();
            _moveHints.Calculate(this, true, true);
            GotoState(BoardActionStates.Idle, 0);
            return;
        }
        ClearAreaInfos();
        _recorder?.Cancel();
        GotoState(BoardActionStates.Idle, 0.4f);
    }

    /// <summary>Applies the effects of a swap. If it has none, the pieces go back and the method returns false.</summary>
    bool ApplySwap(AreaSwapInfo swap)
    {
        if (_layerMain.GetPiece(swap.UTo, swap.VTo) is not { } moved) return false;
        var other = _layerMain.GetPiece(swap.UFrom, swap.VFrom);
        if (moved.IsEnergyPiece && other?.IsEnergyPiece == true)
        {
            StopSwapping();
            QueueEnergyPiece(swap.UFrom, swap.VFrom, null);
            QueueEnergyPiece(swap.UTo, swap.VTo, null);
            return true;
        }
        var matches = _layerMain.CalculateMatches();
        if ((Ability.Attack_MoveDish || Rules.MoveDishBlast) && (moved.IsCompondDish || moved.IsFloating))
        {
            StopSwapping();
            // A dish or floating piece within a match is left to PopSwapMatches; otherwise it pops
            // by itself, so this move needs no match.
            if (matches.HasPop && matches.Contains(moved)) return true;
            PopPiece(moved);
            BoardView.PlaySound_Compo();
            return true;
        }
        if (!matches.HasPop && !Ability.Attack_SwapPieceFreeByHp)
        {
            Exchange(swap);
            // This has to follow Exchange, which sets IsSwapping again.
            StopSwapping();
            return false;
        }
        StopSwapping();
        if (Ability.Attack_SwapPieceFreeByHp)
        {
            // A swap that makes a match costs no buff hp; one without a match is paid for here.
            if (matches.HasPop) FindOriginPosition(AttackAbilities.SwapPieceFreeByHp, true);
            else HandleReduceBuffHp(AttackAbilities.SwapPieceFreeByHp);
        }
        else if (Ability.Attack_SwapPieceAllArea) FindOriginPosition(AttackAbilities.SwapPieceAllArea, true);
        return true;

        void StopSwapping()
        {
            moved.IsSwapping = false;
            other?.IsSwapping = false;
        }
    }

    void PopSwapMatches()
    {
        var matches = _layerMain.CalculateMatches();
        if (!matches.HasPop) return;
        EmpowerMatches(matches);
        while (matches.HasPop)
            if (matches.PopOneStep(this) is { } match) ScoreMatch(match);
        // The combo grows once per swap, even if several matches were scored above.
        IncreaseCombo();
        BoardView.PlaySound_Compo();
    }
}

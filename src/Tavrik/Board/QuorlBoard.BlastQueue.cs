/*
 * Alternates between two board states until the queue is empty: DoState_BlastIndicate highlights
 * what comes next, and DoState_BlastPop blasts it. HandlePieceBlast does the work for both, with a
 * flag that tells them apart. LeaveBlasting then returns to the waiting matches, or lets the
 * pieces move down.
 */
namespace Tavrik.Game;

// Dishes and rainbows wait in a queue until they blast. They are highlighted first. Rainbows blast one by one, then all
// dishes blast at once.
partial class QuorlBoard
{
    readonly List<PieceRef> _blastingRainbowPieces = [], _blastingDishPieces = [];

    bool HasBlasting => _blastingRainbowPieces.Count > 0 || _blastingDishPieces.Count > 0;

    public float GetBlastIndicateDuration() =>
        _blastingRainbowPieces.Count > 0 ? 1.5f : _blastingDishPieces.Count > 0 ? 0.2f : 0;

    void DoState_BlastIndicate()
    {
        CleanPoppedBlasting();
        HighLightBlastings();
        var duration = GetBlastIndicateDuration();
        if (HasBlasting) GotoState(BoardActionStates.BlastPop, duration);
        else LeaveBlasting(duration);
    }

    void DoState_BlastPop()
    {
        PopBlastings();
        CleanPoppedBlasting();
        if (HasBlasting) GotoState(BoardActionStates.BlastIndicate, 0.2f);
        else LeaveBlasting(0.2f);
    }

    void LeaveBlasting(float delay)
    {
        // Matches with nothing left to pop are dropped. Otherwise the state machine would go back
        // to MatchPop instead of moving the pieces down.
        if (_matches?.HasPop != true) _matches = null;
        GotoState(_matches != null ? BoardActionStates.MatchPop : BoardActionStates.MoveDown, delay);
    }

    void CleanPoppedBlasting()
    {
        _blastingRainbowPieces.RemoveAll(static queued => queued.Piece.Popped);
        _blastingDishPieces.RemoveAll(static queued => !queued.Piece.IsInBoard);
    }

    void HighLightBlastings()
    {
        if (_blastingRainbowPieces.Count > 0) HandlePieceBlast(_blastingRainbowPieces[0], false);
        else
            foreach (var dish in _blastingDishPieces) HandlePieceBlast(dish, false);
    }

    void PopBlastings()
    {
        CleanPoppedBlasting();
        if (_blastingRainbowPieces.Count > 0)
        {
            var rainbow = _blastingRainbowPieces[0];
            // Removed before the pop, so that this rainbow can't be taken again in the next round.
            _blastingRainbowPieces.RemoveAt(0);
            PopPiece(rainbow.Piece);
            HandlePieceBlast(rainbow, true);
            return;
        }
        // The queue is copied and cleared first. Dishes queued by these pops then wait for the
        // next round and don't disturb the loop.
        PieceRef[] dishes = [.. _blastingDishPieces];
        _blastingDishPieces.Clear();
        foreach (var dish in dishes)
        {
            // A dish that an earlier one has removed isn't popped again, but it still blasts from
            // its stored position.
            if (dish.Piece.IsInBoard) PopPiece(dish.Piece, PopIntent.Normal, PopSiblingMode.None);
            HandlePieceBlast(dish, true);
        }
    }
}

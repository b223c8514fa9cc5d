/*
 * Turns up to a given number of move hints into real swaps on the main layer and starts a timed
 * popper for each swap.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Makes some of the possible moves that lead to a match. Each piece moves only once.</summary>
    internal void MoveMatchPieces(int count)
    {
        FillFoods();
        _moveHints.Calculate(this, false, false);
        _moveHints.Hints.Shuffle(_rnd);
        var moved = new HashSet<Int2>();
        foreach (var hint in _moveHints.Hints)
        {
            Int2 from = new(hint.FromU, hint.FromV), to = new(hint.ToU, hint.ToV);
            // A cell that has already moved no longer matches its hint. Both cells of a swap go
            // into the set, so a count of 3 ends the loop at 6 cells.
            if (moved.Contains(from) || moved.Contains(to)) continue;
            _layerMain.SwapPiece(from.U, from.V, to.U, to.V, Ease.OutBack, 0);
            BoardView.MakeBlastingBG(from.U, from.V, 0, false);
            BoardView.MakeBlastingBG(to.U, to.V, 0, false);
            this.CreatePopperTimer(OriginPositionTypes.Stick, PlayerSides.MySide, 0.3f, null);
            moved.Add(from);
            moved.Add(to);
            if (moved.Count >= 2 * count) return;
        }
    }
}

/*
 * CheckCloseArea walks up from the bottom row and hands each row that passes CanCloseRow to
 * CloseRow, which covers the layer below, and to TakeRow, which clears the pieces above it. The
 * points come later, when the indicator of each closed cell calls back.
 */
namespace Tavrik.Game;

// Rows at the bottom close and give points when they consist of nothing but swap areas and blocked cells.
partial class QuorlBoard
{
    bool CheckCloseArea()
    {
        if (Config.DisableCloseArea) return false;
        var closed = false;
        // Looks at five rows at most and stops at the first that can't close: with SizeV 9, rows 8
        // down to 4. The single | in the loop makes TakeRow run even when CloseRow has already
        // returned true.
        for (var v = _layerMain.SizeV - 1; v >= Math.Max(_layerMain.SizeV - 5, 0) && CanCloseRow(v); v--)
        {
            // In a row that is already closed, there is nothing left to close or take, so it doesn't count again.
            closed |= CloseRow(v) | TakeRow(v);
        }
        if (!closed) return false;
        this.CreatePopperTimer(OriginPositionTypes.Stick, PlayerSides.MySide, 1.3f, null);
        RaiseEvent(GuiTypes.MoveAreaClosed);
        return true;
    }

    bool CanCloseRow(int v)
    {
        for (var u = 0; u < _layerMain.SizeU; u++)
        {
            // The cell above has a say too, so a row can be kept open by something in row v - 1.
            if (GetAgainstCloseArea(u, v) || GetAgainstCloseArea(u, v - 1)) return false;
            var isFilled = _layerArea.GetSpecialPieceType(u, v) == SpecialPieceType.SwapArea
                || _layerMain.GetBlockPiece(u, v) || _layerDown.GetBlockPiece(u, v);
            if (!isFilled) return false;
        }
        return true;
    }

    /// <summary>
    /// Unless OptionCloseDirection is set, both CloseRow and TakeRow leave cells with a direction
    /// piece alone.
    /// </summary>
    bool StaysOpen(int u, int v) => !Rules.OptionCloseDirection && _layerDirection.GetPiece(u, v) != null;

    bool CloseRow(int v)
    {
        var closed = false;
        // Remembered for the callback below, which may come when another game has begun and must
        // not score then.
        var game = _gameNumber;
        for (var u = 0; u < _layerMain.SizeU; u++)
        {
            if (StaysOpen(u, v) || _layerDown.GetBlockPiece(u, v)) continue;
            if (_layerDown.GetPiece(u, v) is { } below) RemoveWithoutPop(below);
            _layerDown.CreatePiece(u, v, Rules.ClosedAreaPiece)?.PieceView.ScaleEnterEffect(0.3f, u * 0.1f + 0.5f);
            BoardView.CreateCloseAreaIndicate(u, v, u * 0.1f, cell =>
            {
                if (game == _gameNumber) HandleCloseAreaScore(cell.U, cell.V);
            });
            closed = true;
        }
        return closed;
    }

    bool TakeRow(int v)
    {
        var taken = false;
        for (var u = 0; u < _layerMain.SizeU; u++)
        {
            if (StaysOpen(u, v)) continue;
            // Comes before the check for a main piece, so a lock over an empty cell goes as well.
            if (_layerUp.GetPiece(u, v) is { IsLock: true } cover) RemoveWithoutPop(cover, u * 0.1f);
            if (_layerMain.GetPiece(u, v) is not { } piece) continue;
            if (Rules.CloseAreaAddMyEnergy) MyPetList.AniFillEnergyByFood(piece, 1, true, null, 0.6f);
            if (Rules.CloseAreaAddDefenderEnergy) DefenderPetList.AniFillEnergyByFood(piece, 1, true, null, 0.6f);
            piece.Pickup(this);
            ReplaceLostEnergyPiece(piece);
            piece.PieceView.ScaleInPop(this, true, u * 0.1f);
            taken = true;
        }
        return taken;
    }
}

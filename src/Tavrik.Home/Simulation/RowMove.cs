namespace Tavrik.Simulation;

/// <summary>
/// A move by hand after which foods match: the push of a whole row on a sliding floor, or the drag of one food along a row of a
/// dragging floor.
/// </summary>
/// <param name="Gain">The worth of the matches, on the same scale as that of a <see cref="TapSequence"/>.</param>
public sealed record RowMove(Int2 From, Int2 To, double Gain)
{
    /// <summary>Finds the best move. Returns null if no move leads to a match, or if the player overlooks all of them.</summary>
    public static RowMove? Find(QuorlBoard board, MoveForecast forecast, Func<bool> overlooks)
    {
        RowMove? best = null;
        for (var v = 0; v < board.LayerArea.SizeV; v++)
            for (var u = 0; u < board.LayerArea.SizeU; u++)
                foreach (var (to, row) in FindMoves(board, u, v))
                {
                    var gain = row.GetGain(forecast);
                    if (gain > (best?.Gain ?? 0) && !overlooks()) best = new(new(u, v), new(to, v), gain);
                }
        return best;
    }

    static IEnumerable<(int To, MovedRow Row)> FindMoves(QuorlBoard board, int u, int v)
    {
        var floor = board.LayerArea.GetSpecialPieceType(u, v);
        if (floor is not (SpecialPieceType.LineArea or SpecialPieceType.DragArea) || !CanMove(u)) yield break;
        var (start, end) = (u, u);
        while (CanMove(start - 1)) start--;
        while (CanMove(end + 1)) end++;
        if (floor == SpecialPieceType.DragArea)
        {
            // The foods between both cells move by one towards the old place of the dragged food.
            for (var to = start; to < u; to++) yield return (to, new(board, v, to, u, 1));
            for (var to = u + 1; to <= end; to++) yield return (to, new(board, v, u, to, to - u));
        }
        // Pushes that begin elsewhere in the row lead to the same boards.
        else if (u == start && !IsFloor(u - 1) && !IsFloor(end + 1))
            for (var to = u + 1; to <= end; to++) yield return (to, new(board, v, u, end, to - u));

        bool IsFloor(int other) => board.LayerArea.GetSpecialPieceType(other, v) == floor;
        bool CanMove(int other) => IsFloor(other)
            && (floor == SpecialPieceType.DragArea ? board.GetCanDrag(other, v, false) : !board.LayerMain.GetBlockPiece(other, v));
    }

    /// <summary>The board after the cells from start to end of a row have moved to the right. The last ones come back at the start.</summary>
    sealed class MovedRow(QuorlBoard board, int row, int start, int end, int distance)
    {
        public double GetGain(MoveForecast forecast)
        {
            var gain = 0.0;
            for (var u = start; u <= end; u++)
            {
                if (GetFood(u, row) is not { } food) continue;
                gain += GetWorth(Count(0, -1) + Count(0, 1));
                // A run along the row counts once, at its first moved food.
                if (u == start || GetFood(u - 1, row) != food) gain += GetWorth(Count(-1, 0) + Count(1, 0));

                double GetWorth(int others) => others >= 2 ? forecast.GetRunWorth(food, others + 1) : 0;

                int Count(int stepU, int stepV)
                {
                    var count = 0;
                    while (GetFood(u + (count + 1) * stepU, row + (count + 1) * stepV) == food) count++;
                    return count;
                }
            }
            return gain;
        }

        string? GetFood(int u, int v)
        {
            var length = end - start + 1;
            if (v == row && u >= start && u <= end) u = start + (u - start + length - distance) % length;
            return board.LayerMain.GetPiece(u, v) is { CanMatch: true } piece ? piece.TypeId : null;
        }
    }
}

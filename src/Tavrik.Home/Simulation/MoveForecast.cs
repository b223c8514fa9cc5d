/*
 * Estimates what taps on the board would bring, so that a player can choose among them. The
 * constructor condenses each cell into a Cell; Think then starts from Now, lets Extend try a tap
 * on each cell, and keeps the best sequences for the next round. Tap never changes the board: it
 * works on a copy of the stick and marks taken cells in a bit mask. As the cells are read only
 * once, a forecast is outdated as soon as the board changes.
 */
namespace Tavrik.Simulation;

/// <summary>A sequence of taps, with the expected board and stick after them. The stick's last piece is its top.</summary>
public sealed record TapSequence(Int2[] Taps, ulong Taken, string[] Stick, double Gain, bool EndsStep)
{
    /// <summary>
    /// A stick of a, a, b costs 3 * 0.2 and earns 0.35 for its pair, so it changes the value by
    /// -0.25.
    /// </summary>
    const double Clutter = 0.2, Pair = 0.35;

    /// <summary>The expected score, with a bonus for a tidy stick.</summary>
    public double Value => Gain - Stick.Length * Clutter + Pairs * Pair;

    int Pairs => Stick.Zip(Stick.Skip(1)).Count(static pair => pair.First == pair.Second);
}

/// <summary>Predicts what taps do on a board, without the new pieces that fall in.</summary>
public sealed partial class MoveForecast
{
    /// <summary>
    /// Food is null if the stick can't take the piece. Hit is earned by touching something hard,
    /// Blast by taking a dish.
    /// </summary>
    readonly record struct Cell(string? Food, bool Floats, bool IsHard, bool Blocks, double Hit, double Blast);

    const double Target = 1, Obstacle = 3, Other = 0.25, Overflow = -1.5;

    readonly QuorlBoard _board;
    readonly Cell[,] _cells;
    readonly int _stickSize;
    readonly bool _onlyRuns;

    /// <param name="onlyRuns">Whether longer runs, obstacles and dishes are worth nothing.</param>
    public MoveForecast(QuorlBoard board, bool onlyRuns = false)
    {
        _board = board;
        _onlyRuns = onlyRuns;
        _stickSize = board.StickMain.StickSize;
        _cells = new Cell[board.LayerMain.SizeU, board.LayerMain.SizeV];
        for (var u = 0; u < _cells.GetLength(0); u++)
            for (var v = 0; v < _cells.GetLength(1); v++) _cells[u, v] = Look(u, v);
    }

    /// <summary>
    /// The board lists the stick from the top, so it is reversed to put the top last, where Tap
    /// adds new pieces.
    /// </summary>
    public TapSequence Now => new([], 0, [.. _board.StickMain.Pieces.Reverse().Select(static piece => piece.TypeId)], 0, false);

    /// <summary>Finds the best sequence of taps with a beam search, which overlooks some of the possibilities.</summary>
    public TapSequence? Think(int taps, int sequences, Func<bool> overlooks)
    {
        TapSequence? best = null;
        List<TapSequence> front = [Now];
        for (var tap = 0; tap < taps && front.Count > 0; tap++)
        {
            // A candidate is overlooked before the ranking, so a weaker one can take its place.
            front = [.. front.SelectMany(Extend).Where(_ => !overlooks())
                .OrderByDescending(static sequence => sequence.Value).Take(sequences)];
            // The front is sorted, so its first entry is the best of this round. On a tie, the
            // shorter sequence stays. The result is null if no tap is possible or all are
            // overlooked.
            if (front.Count > 0 && (best == null || front[0].Value > best.Value)) best = front[0];
            // Sequences that end the step can be the best, but can't be continued.
            front.RemoveAll(static sequence => sequence.EndsStep);
        }
        return best;
    }

    IEnumerable<TapSequence> Extend(TapSequence sequence)
    {
        for (var u = 0; u < _cells.GetLength(0); u++)
            for (var v = _cells.GetLength(1) - 1; v >= 0; v--)
                if (Tap(sequence, u, v) is { } next) yield return next;
    }

    /// <summary>
    /// Predicts a tap on a cell: the stick rises to it and takes everything on its way. Returns null if it can't take anything there.
    /// </summary>
    TapSequence? Tap(TapSequence sequence, int u, int v)
    {
        // The stick is copied because other taps continue from the same sequence.
        var (taken, stick, gain, ends) = (sequence.Taken, sequence.Stick.ToList(), sequence.Gain, false);
        if (Has(taken, u, v)) return null;
        if (_cells[u, v] is { Food: null, IsHard: false }) return TapBomb(sequence, u, v);
        // The stick comes from the bottom, which is the highest v. A floating piece is taken
        // directly, without the cells below it.
        for (var y = _cells[u, v].Floats ? v : _cells.GetLength(1) - 1; y >= v && !ends; y--)
        {
            var cell = _cells[u, y];
            if (Has(taken, u, y)) continue;
            // A tap on row 5 of 8 passes rows 7 and 6. If one of them is hard, or any of the three
            // blocks, the whole tap is impossible.
            if (cell.Blocks || cell.IsHard && y > v) return null;
            if (cell.IsHard)
            {
                gain += cell.Hit;
                ends = true;
            }
            else if (cell.Food != null && (!cell.Floats || y == v))
            {
                taken |= Bit(u, y);
                stick.Add(cell.Food);
                gain += cell.Blast;
                // Runs pop during the rise only when the stick is full; otherwise they wait until
                // its end and can grow longer. A run is always worth more than 0, so 0 means that
                // nothing popped and the stick can't go on.
                if (stick.Count < _stickSize) continue;
                var runs = PopRuns(stick);
                gain += runs;
                ends = runs == 0;
            }
        }
        gain += PopRuns(stick);
        if (stick.Count >= _stickSize) gain += Overflow;
        return new([.. sequence.Taps, new(u, v)], taken, [.. stick], gain, ends);
    }

    /// <summary>
    /// Removes runs from the stick itself and returns their total worth. Pieces that match all fit
    /// into any run.
    /// </summary>
    double PopRuns(List<string> stick)
    {
        var gain = 0.0;
        for (var first = 0; first < stick.Count; first++)
        {
            string? food = null;
            var end = first;
            for (; end < stick.Count && (PieceInfo.CanPieceMatchAll(stick[end]) || (food ??= stick[end]) == stick[end]); end++) { }
            var count = end - first;
            if (count < 3) continue;
            gain += GetRunWorth(food, count);
            stick.RemoveRange(first, count);
            // Starts again from the beginning, because the removal can join a new run: b, a, a, a,
            // b, b becomes b, b, b, which pops as well.
            first = -1;
        }
        return gain;
    }

    /// <summary>Returns the worth of a run of at least three.</summary>
    public double GetRunWorth(string? food, int count)
    {
        var worth = _board.GetIsTargetPieceType(food, false) ? Target : Other;
        // For target foods, runs of 3, 4, 5 and 6 are worth 3, 6, 8 and 11. For others, a run of 3
        // is worth 0.75, but the bonus for length is the same.
        return _onlyRuns ? 3 * worth : count * worth + count switch { 3 => 0, 4 => 2, 5 => 3, _ => 5 };
    }

    Cell Look(int u, int v)
    {
        var (cover, piece) = (_board.LayerUp.GetPiece(u, v), _board.LayerMain.GetPiece(u, v));
        // A hard cover comes before the piece under it, so only the cover's worth counts as the
        // hit.
        var hard = cover?.StickTouchPop == true
            ? cover : piece != null && (piece.StickTouchPop || piece.WrapType == PieceWrapType.Ice) ? piece : null;
        var food = piece is { CanPutInStick: true } && !_board.GetIsLocked(u, v) ? piece.TypeId : null;
        return new(food, piece?.IsFloating == true, hard != null,
            !_board.TestBlockingStickUp(u, v, false), Worth(hard), GetBlastWorth(piece));
    }

    double Worth(QuorlPiece? piece) => piece == null || _onlyRuns ? 0 : !_board.GetIsTargetPiece(piece) ? Other : piece.IsFood ? Target : Obstacle;

    double GetBlastWorth(QuorlPiece? dish)
    {
        if (_onlyRuns || dish is not { IsCompondDish: true }) return 0;
        // The dish itself counts 1. Its own cell is left out of the loop, or a dish that blasts
        // both ways would count it twice.
        var worth = 1.0;
        for (var i = -GamePlays.Ability.Attack_DishLength; i <= GamePlays.Ability.Attack_DishLength; i++)
        {
            if (i != 0 && dish.CompondDishType != DishTypes.Vertical) worth += GetWorthAt(dish.U + i, dish.V);
            if (i != 0 && dish.CompondDishType != DishTypes.Horizontal) worth += GetWorthAt(dish.U, dish.V + i);
        }
        return worth;
    }

    /// <summary>
    /// A cover hides the piece below it from the count, while the lowest layer is always added.
    /// </summary>
    double GetWorthAt(int u, int v) =>
        Worth(_board.LayerUp.GetPiece(u, v) ?? _board.LayerMain.GetPiece(u, v)) + Worth(_board.LayerDown.GetPiece(u, v));

    /// <summary>
    /// Each row takes 8 bits, so u and v must be from 0 to 7. The cell (2, 3) has bit 26.
    /// </summary>
    static ulong Bit(int u, int v) => 1UL << (v * 8 + u);
    static bool Has(ulong cells, int u, int v) => (cells & Bit(u, v)) != 0;
}

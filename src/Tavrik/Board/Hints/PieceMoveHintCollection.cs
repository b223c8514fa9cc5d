using static Tavrik.Data.DirectionType;

namespace Tavrik.Game;

/// <summary>
/// All moves by one cell that would make a match. Their order is part of the replay format, because abilities pick some
/// of them at random.
/// </summary>
public sealed partial class PieceMoveHintCollection
{
    // The ways in which a third piece can form a line with two others. An entry contains the cell of the second piece, the
    // cell from which the third one comes, both relative to the first piece, and the direction in which the third one moves.
    static readonly (Int2 Partner, Int2 From, DirectionType Direction)[] _patterns =
    [
        (new(1, 0), new(-2, 0), Dir_Right), (new(1, 0), new(-1, -1), Dir_Down), (new(1, 0), new(-1, 1), Dir_Up),
        (new(1, 0), new(3, 0), Dir_Left), (new(1, 0), new(2, -1), Dir_Down), (new(1, 0), new(2, 1), Dir_Up),
        (new(2, 0), new(1, -1), Dir_Down), (new(2, 0), new(1, 1), Dir_Up),
        (new(0, 1), new(0, -2), Dir_Down), (new(0, 1), new(-1, -1), Dir_Right), (new(0, 1), new(1, -1), Dir_Left),
        (new(0, 1), new(0, 3), Dir_Up), (new(0, 1), new(-1, 2), Dir_Right), (new(0, 1), new(1, 2), Dir_Left),
        (new(0, 2), new(-1, 1), Dir_Right), (new(0, 2), new(1, 1), Dir_Left),
    ];

    public List<PieceMoveHint> Hints { get; } = [];

    public void Clear() => Hints.Clear();

    /// <param name="mustBeMyArea">Whether to find only moves between cells where the player can swap pieces.</param>
    public void Calculate(QuorlBoard board, bool mustBeMyArea, bool skipReplay)
    {
        Hints.Clear();
        if (skipReplay && board.IsReplaying) return;
        var layer = board.LayerMain;
        for (var v = 0; v < layer.SizeV - 1; v++)
            for (var u = 0; u < layer.SizeU - 1; u++)
            {
                if (layer.GetPiece(u, v) is not { CanMatch: true } piece) continue;
                foreach (var (partner, from, direction) in _patterns)
                {
                    var (moved, other) = (layer.GetPiece(u + from.U, v + from.V), layer.GetPiece(u + partner.U, v + partner.V));
                    if (FindMatchKey(piece, other, moved) is not { } key) continue;
                    var hint = new PieceMoveHint(u + from.U, v + from.V, direction, [new(u, v), new(u + partner.U, v + partner.V)], key);
                    if (CanMove(board, hint, mustBeMyArea)) Hints.Add(hint);
                }
            }
    }

    static bool CanMove(QuorlBoard board, PieceMoveHint move, bool mustBeMyArea)
    {
        var ability = GamePlays.Ability;
        return (!mustBeMyArea || ability.Attack_SwapPieceAllArea || ability.Attack_SwapPieceFreeByHp
                || IsSwapArea(move.FromU, move.FromV) && IsSwapArea(move.ToU, move.ToV))
            && IsFree(move.FromU, move.FromV) && IsFree(move.ToU, move.ToV);

        bool IsSwapArea(int u, int v) => board.LayerArea.GetSpecialPieceType(u, v) == SpecialPieceType.SwapArea;
        bool IsFree(int u, int v) =>
            !board.LayerMain.GetBlockPiece(u, v) && !board.LayerDown.GetBlockPiece(u, v) && !board.LayerUp.GetIsLocked(u, v);
    }

    /// <summary>Returns the kind that three pieces match as, or null if they don't match.</summary>
    static string? FindMatchKey(QuorlPiece first, QuorlPiece? second, QuorlPiece? third)
    {
        if (second == null || third == null || first.IsObstacle || second.IsObstacle || third.IsObstacle) return null;
        if (!first.MatchTo(second) || !first.MatchTo(third) || !second.MatchTo(third)) return null;
        return !third.CanMatchAll ? third.TypeId : !second.CanMatchAll ? second.TypeId : first.TypeId;
    }

    /// <summary>
    /// Returns a move that serves the goal. If there is none, returns one that feeds the player's pets, or else any.
    /// The choice stays the same during a step.
    /// </summary>
    public PieceMoveHint? GetBestHint(QuorlBoard board)
    {
        var hints = Hints.FindAll(hint => hint.IsOnBoard(board));
        var best = new Predicate<PieceMoveHint>[]
        {
            hint => board.GetIsTargetPieceType(hint.MatchKey, false),
            hint => board.MyPetList.ContainsFavorateFood(hint.MatchKey) && !board.DefenderPetList.ContainsFavorateFood(hint.MatchKey),
            hint => board.MyPetList.ContainsFavorateFood(hint.MatchKey),
            static _ => true,
        }.Select(hints.FindAll).FirstOrDefault(static found => found.Count > 0);
        return best?[board.LastRandomValue % best.Count];
    }

    /// <summary>Shows the best move: its pieces lean towards each other. Returns false if there is nothing to show.</summary>
    public bool ShowHints(QuorlBoard board)
    {
        if (board.BoardView.IsSkillPanelOpened || GetBestHint(board) is not { } hint) return false;
        board.LayerMain.GetPiece(hint.FromU, hint.FromV)?.PieceView.HintEffect(hint.MoveDirection, true);
        var opposite = hint.MoveDirection switch { Dir_Up => Dir_Down, Dir_Down => Dir_Up, Dir_Left => Dir_Right, _ => Dir_Left };
        foreach (var cell in hint.Matchings) board.LayerMain.GetPiece(cell.U, cell.V)?.PieceView.HintEffect(opposite, false);
        return true;
    }
}

using static Tavrik.Data.DirectionType;

namespace Tavrik.Game;

/// <summary>The moves of one cell that would make a match. Their order is part of the replay format: abilities draw from them.</summary>
public sealed partial class PieceMoveHintCollection
{
    // Relative to the first of two pieces that belong together: the other one, where the third one comes from, and its way.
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

    /// <param name="mustBeMyArea">Only where the player may swap pieces.</param>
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

    /// <summary>The kind as which three pieces match.</summary>
    static string? FindMatchKey(QuorlPiece first, QuorlPiece? second, QuorlPiece? third)
    {
        if (second == null || third == null || first.IsObstacle || second.IsObstacle || third.IsObstacle) return null;
        if (!first.MatchTo(second) || !first.MatchTo(third) || !second.MatchTo(third)) return null;
        return !third.CanMatchAll ? third.TypeId : !second.CanMatchAll ? second.TypeId : first.TypeId;
    }

    /// <summary>A move for the goal, else one that feeds the player's pets. Stays the same within a step.</summary>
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

    /// <summary>Lets the pieces of the best move lean towards each other.</summary>
    public bool ShowHints(QuorlBoard board)
    {
        if (board.BoardView.IsSkillPanelOpened || GetBestHint(board) is not { } hint) return false;
        board.LayerMain.GetPiece(hint.FromU, hint.FromV)?.PieceView.HintEffect(hint.MoveDirection, true);
        var opposite = hint.MoveDirection switch { Dir_Up => Dir_Down, Dir_Down => Dir_Up, Dir_Left => Dir_Right, _ => Dir_Left };
        foreach (var cell in hint.Matchings) board.LayerMain.GetPiece(cell.U, cell.V)?.PieceView.HintEffect(opposite, false);
        return true;
    }
}

namespace Tavrik.Game;

/// <summary>
/// Pops the lowest cells of some columns, together with the obstacles piled up on them. Columns with an obstacle at the
/// bottom come first, then those with a target.
/// </summary>
public sealed class ASkill_PopBottomRow : BaseASkill_PopPosition
{
    public override bool RequireUndoStickAction => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoButtomRow;
    protected override bool MultipleSiblingPop => true;

    public override int GetPieceCountMax() => 64;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        Predicate<QuorlPiece>[] conditions =
        [
            static piece => piece.Info.IsLandscape || piece.IsLock || piece.IsObstacle || piece.IsBoss
                || piece.WrapType != PieceWrapType.None,
            board.GetIsTargetPiece,
            static piece => piece.CanPop && piece.Info.BlockPiece,
            static piece => piece.IsFood,
        ];
        var bottoms = new List<Int2>();
        foreach (var condition in conditions)
            if (bottoms.Count < SkillValue) bottoms.AddRange(FindBottoms(board, condition).Take(SkillValue - bottoms.Count));
        return bottoms.SelectMany(cell => FindPile(board, cell)).Concat(bottoms);
    }

    Int2[] FindBottoms(QuorlBoard board, Predicate<QuorlPiece> condition)
    {
        var found = Enumerable.Range(0, board.BoardSizeU).Select(u => new Int2(u, FindBottom(board, u, condition)))
            .Where(static cell => cell.V >= 0).ToArray();
        found.Shuffle(Random);
        return found;
    }

    /// <summary>
    /// Returns the row of the lowest cell in a column if one of its pieces meets the condition, or -1. Cells that are
    /// empty, indestructible or outside the playing field are skipped.
    /// </summary>
    static int FindBottom(QuorlBoard board, int u, Predicate<QuorlPiece> condition)
    {
        for (var v = board.BoardSizeV - 1; v >= 0; v--)
        {
            if (board.GetIsInvincible(u, v)) continue;
            var (main, down, up) = (board.LayerMain.GetPiece(u, v), board.LayerDown.GetPiece(u, v), board.LayerUp.GetPiece(u, v));
            if (main == null && down == null && up is not { IsLock: true }) continue;
            if (main != null && condition(main) || down != null && condition(down) || up != null && condition(up)) return v;
            if (down is not { Info.IsOutSide: true }) return -1;
        }
        return -1;
    }

    static IEnumerable<Int2> FindPile(QuorlBoard board, Int2 bottom)
    {
        for (var (u, v) = (bottom.U, bottom.V - 1); v >= 0; v--)
        {
            if (!board.GetIsLandscape(u, v) && !board.GetIsLockedPoppable(u, v) && !board.GetIsObstacle(u, v)
                && !board.GetIsBoss(u, v)) break;
            yield return new(u, v);
        }
    }
}

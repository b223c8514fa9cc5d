namespace Tavrik.Game;

public enum LineDirectionTypes
{
    Random, Horizontal, Vertical,
}

/// <summary>Pops lines of up to three foods. Foods without a lock come first.</summary>
public sealed class ASkill_PopFoodLine3(LineDirectionTypes direction) : BaseASkill_PopPiece
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    public override int GetPieceCountMax() => 3 * SkillValue;

    protected override IEnumerable<QuorlPiece> FindPieces(QuorlBoard board) => board.FindMainPieces(SkillValue, Random, AreaMode,
        piece => piece.IsFood && !board.GetIsLockedPoppable(piece.U, piece.V),
        piece => piece.IsFood && board.GetIsLockedPoppable(piece.U, piece.V))
        .SelectMany(piece => FindLine(board.LayerMain, piece));

    /// <summary>
    /// Returns a food and its two neighbours in the line. At the edge of the board, returns the next two foods on one side instead.
    /// </summary>
    IEnumerable<QuorlPiece> FindLine(BoardLayer layer, QuorlPiece food)
    {
        var isRow = direction == LineDirectionTypes.Random ? Random.NextFloat() > 0.5f : direction == LineDirectionTypes.Horizontal;
        var (place, size) = isRow ? (food.U, layer.SizeU) : (food.V, layer.SizeV);
        int[] steps = place == 0 ? [0, 1, 2] : place == size - 1 ? [0, -1, -2] : [0, -1, 1];
        return steps.Select(step => isRow ? layer.GetPiece(food.U + step, food.V) : layer.GetPiece(food.U, food.V + step))
            .OfType<QuorlPiece>().Where(static piece => piece.IsFood);
    }
}

namespace Tavrik.Game;

/// <summary>Pops the cells that are hardest to clear.</summary>
/// <param name="blast">Whether each of these cells blasts like a cross dish.</param>
public sealed class ASkill_PopThick(bool blast) : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;
    protected override bool MultipleSiblingPop => true;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        var cells = board.FindPositions(cell => !board.GetIsInvincible(cell.U, cell.V) && !board.GetIsSleeping(cell.U, cell.V)).ToArray();
        cells.Shuffle(Random);
        return cells.OrderByDescending(cell => board.GetTotalStackCount(cell.U, cell.V));
    }

    protected override void OnPopped(QuorlBoard board, QuorlPiece piece, Int2 pos)
    {
        base.OnPopped(board, piece, pos);
        if (blast) board.QueueDish(piece.TypeId, pos.U, pos.V, DishTypes.Cross, BlastOptions.None, 1);
    }
}

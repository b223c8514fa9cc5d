/*
 * Groups the foods on the main layer by row and takes the row with the smallest V, since V grows
 * downwards. Its cells are popped in one loop without a flying effect, and a single sound follows.
 */
namespace Tavrik.Game;

/// <summary>Immediately pops all foods in the highest row that contains any.</summary>
public sealed class ASkill_PopTopRow : BaseSkill_ChosenCells
{
    protected override bool TakesAll => true;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoTopRow;

    /// <summary>
    /// MinBy returns null if there are no groups, so a board without food gives an empty list.
    /// </summary>
    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.LayerMain.FindPieces(static piece => piece.IsFood)
        .GroupBy(static food => food.V).MinBy(static row => row.Key)?.Select(GetCell) ?? [];

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        foreach (var cell in cells) board.PopPositionMultiple(cell.U, cell.V, 1, PopIntent.Normal);
        board.BoardView.PlaySound_Compo();
    }
}

/*
 * Draws one kind of food for the whole cast, then creates a piece of it for each chosen cell and
 * moves it there.
 */
namespace Tavrik.Game;

/// <summary>Replaces random foods with new ones, all of the same kind.</summary>
public sealed class ASkill_ReplaceSameFood : BaseSkill_ChosenCells
{
    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindMainPieces(SkillValue, Random, AreaMode, static piece => piece.IsFood).Select(GetCell);

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        // Drawn once before the loop, because a draw for each cell would mix the kinds.
        var kind = board.PlayingLevel?.GetRandomPieceTypeId(SpawnLibraryType.Default, Random, true, null, 10);
        foreach (var cell in cells)
        {
            // If no piece can be created, the loop ends here, but the pieces already sent keep
            // moving.
            if (CreatePieceAtFocus(board, kind) is not { } food) return;
            // Read before the move starts, so that the callback doesn't depend on what the cell
            // holds by then.
            var isFloating = board.LayerMain.GetIsFloating(cell.U, cell.V);
            MoveOnto(board, food, cell, () =>
            {
                if (isFloating) food.StartFloating();
                Rexes.PlaySound.Invoke(Sounds.Game_PieceReplace);
            });
        }
    }
}

/*
 * Gathers horizontal and vertical line dishes in random order and sends a picture flying to each
 * chosen one. The dish itself changes only in the callback of the flight, which looks it up again
 * by its cell.
 */
namespace Tavrik.Game;

/// <summary>Turns line dishes into cross dishes.</summary>
public sealed class ASkill_UpgradeLineDish : BaseSkill_ChosenCells
{
    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoDish;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        var dishes = board.FindMainPieces(static piece => piece.CompondDishType is DishTypes.Horizontal or DishTypes.Vertical, AreaMode)
            .Select(GetCell).ToArray();
        dishes.Shuffle(Random);
        return dishes;
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        // A dish for which no picture can be created is skipped, and the others still get theirs.
        foreach (var cell in cells)
            if (CreatePieceAtFocus(board, GameConfigInfo.Default.PowerPieceDummy) is { } picture) Upgrade(board, cell, picture);
    }

    void Upgrade(QuorlBoard board, Int2 cell, QuorlPiece picture)
    {
        picture.PieceView.SetImageIndex(1);
        Fly(board, picture, board.LayerMain.GetPiecePosition(cell.U, cell.V), 1, MoveTime, () =>
        {
            // Comes before the check below, so that the picture disappears even if there is no
            // dish left to upgrade.
            picture.PieceView.Destroy();
            // The board can change during the flight. An empty cell or a piece that isn't a
            // compond dish is left alone.
            if (board.LayerMain.GetPiece(cell.U, cell.V) is not { IsCompondDish: true } dish) return;
            // The old dish type is undone first, and then the same piece becomes a cross dish.
            dish.UnmakeCompondDishPiece();
            dish.MakeCompondDish(board, DishTypes.Cross, false);
            Rexes.PlaySound.Invoke(Sounds.Game_PieceReplace);
        });
    }
}

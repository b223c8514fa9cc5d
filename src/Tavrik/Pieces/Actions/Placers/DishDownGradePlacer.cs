/*
 * Looks up the cell on start and does nothing unless a cross dish is there.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Turns a cross dish into a line dish.</summary>
public sealed class DishDownGradePlacer(QuorlBoard board, PieceActionRequest request, int u, int v) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        if (Board.LayerMain.GetPiece(u, v) is not { CompondDishType: DishTypes.Cross } dish) return;
        ChangeByDummy(dish, 1, 0.75f, () =>
        {
            // The cross is undone first, so that the line is made on a plain piece.
            dish.UnmakeCompondDishPiece();
            dish.MakeCompondDish(Board, DishTypes.Line, false);
            PlaySound(Sounds.Game_PieceReplace);
        });
    }
}

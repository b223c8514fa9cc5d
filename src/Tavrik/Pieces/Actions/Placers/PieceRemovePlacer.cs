/*
 * Removes the cross dish in the given cell when ChangeByDummy calls back, by popping it or letting
 * it fall; other pieces there are left alone.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Removes a cross dish from the board.</summary>
public sealed class PieceRemovePlacer(QuorlBoard board, PieceActionRequest request, int u, int v, bool pop) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        if (Board.LayerMain.GetPiece(u, v) is not { CompondDishType: DishTypes.Cross } dish) return;
        ChangeByDummy(dish, 1, 0.75f, () =>
        {
            if (pop) Board.PopPosition(dish.U, dish.V);
            else dish.FallOff(Board);
        });
    }
}

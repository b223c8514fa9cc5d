/*
 * Flies a new content piece of kind TypeHint onto an existing dish and, on arrival, puts it in the
 * dish's place with the same dish type. It does nothing if the requested piece is no dish.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Replaces the content of a dish.</summary>
public sealed class DishReplacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        if (FindPieceByRequest() is { IsCompondDish: true } dish) ReplaceDish(dish);
    }

    void ReplaceDish(QuorlPiece dish)
    {
        // Kept for the callback, which needs it after the old dish is gone.
        var dishType = dish.CompondDishType;
        var content = Create(Request.TypeHint);
        ShowAtOrigin(content, Board.LayerMain);
        PlaySound(Request.Sound);
        var effect = AddEffect(content, EffectActorKeys.GetDishBonusKey(dishType, Request.Side, content.Info));
        FlyOnto(dish, content, Request.Duration, () =>
        {
            Impact(effect);
            // The dish can vanish during the flight; then the content is discarded.
            if (!dish.IsInBoard)
            {
                content.PieceView.Destroy();
                return;
            }
            // Read before MakeRoom clears the cell for the content.
            var (u, v) = (dish.U, dish.V);
            MakeRoom(dish);
            Settle(content, Board.LayerMain, u, v);
            content.MakeCompondDish(Board, dishType, false);
            Board.RemoveAttackArea(u, v, Request.OpenAreaMode);
            Board.BoardView.CheckShowStickHint(true);
        });
    }
}

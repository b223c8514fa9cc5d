/*
 * Freezes foods, with one action for each point of skill value.
 */
namespace Tavrik.Game;

public sealed class DSkill_FreezeFood : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreateFreezeFood(request);
}

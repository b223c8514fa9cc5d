/*
 * Starts one TianGou boss placer for each point of skill value.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateTianGou : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerBossTianGou(request);
}

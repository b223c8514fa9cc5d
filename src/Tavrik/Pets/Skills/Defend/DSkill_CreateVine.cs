/*
 * Throws vines, with one placer for each point of skill value.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateVine : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerVine(request);
}

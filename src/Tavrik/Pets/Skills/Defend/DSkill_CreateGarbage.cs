/*
 * Throws garbage, with one placer for each point of skill value.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateGarbage : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerGarbage(request);
}

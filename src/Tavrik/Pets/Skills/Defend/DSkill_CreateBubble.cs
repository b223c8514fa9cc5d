/*
 * Throws bubbles, with one placer for each point of skill value.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateBubble : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerBubble(request);
}

/*
 * Throws stones; the request carries the card's power to the placer.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateStone : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerStone(request);
}

/*
 * Throws ice, guided by the card's find option and area mode.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateIce : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerIce(request);
}

/*
 * Throws eggs, and tells each placer whether they are already opened.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateEgg(bool opened) : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerEgg(request, opened);
}

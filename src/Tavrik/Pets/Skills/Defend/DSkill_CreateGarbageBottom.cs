namespace Tavrik.Game;

/// <summary>Garbage, for cards that throw it at the lowest rows.</summary>
public sealed class DSkill_CreateGarbageBottom : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerGarbage(request);
}

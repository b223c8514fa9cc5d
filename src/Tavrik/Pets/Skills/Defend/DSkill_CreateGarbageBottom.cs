namespace Tavrik.Game;

/// <summary>Throws garbage. The card's <see cref="PetInfo.DefendFindOption"/> has to make sure that it lands at the bottom.</summary>
public sealed class DSkill_CreateGarbageBottom : BaseDSkill_PlaceObstacles
{
    protected override PieceAction CreatePlacer(QuorlBoard board, PieceActionRequest request) => board.CreatePlacerGarbage(request);
}

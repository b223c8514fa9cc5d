/*
 * Places the boss piece through ObstaclePlacer and gives it Request.Power as hit points when it is
 * created.
 */
namespace Tavrik.Game.PieceActions;

public sealed class BossTianGouPlacer(QuorlBoard board, PieceActionRequest request) : ObstaclePlacer(board, request)
{
    protected override string PieceKey => Rules.TianGouPiece;
    protected override string PlacedEvent => GuiTypes.BossTianGouPlaced;

    protected override void OnPieceCreated(QuorlPiece piece) => piece.SetHp(Request.Power);
}

/*
 * A hit adds a placer that sends LightTowerEmitCount lights from the centre of the tower's cell,
 * with FoodAll as the option for finding their goals.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Sends lights to foods when its piece is hit.</summary>
public sealed class PieceLogic_LightTower : QuorlPieceLogic
{
    public override void OnReduceHp(QuorlBoard board) => board.AddPlacer(new LightSourcePlacer(board, new()
    {
        OriginPosition = OriginPositionTypes.FixedPosition,
        FixedOriginLocalPosition = board.BoardView.GetPiecePositionCenter(U, V, false),
        Count = GameConfigInfo.Default.LightTowerEmitCount,
        FindOption = PieceFindOptions.FoodAll,
    }), true);
}

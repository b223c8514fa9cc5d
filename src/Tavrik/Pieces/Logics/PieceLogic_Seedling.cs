namespace Tavrik.Game.PieceLogic;

/// <summary>Collects its piece for the goal when it reaches water. This uses up the water.</summary>
public sealed class PieceLogic_Seedling : QuorlPieceLogic
{
    public override void OnPieceAction(QuorlBoard board) => CheckPop(board);
    public override void OnPositionUpdated(QuorlBoard board) => CheckPop(board);

    public void CheckPop(QuorlBoard board)
    {
        if (GetDownLayerPiece(board) is not { Info.SpecialType: SpecialPieceType.Water } water) return;
        board.CollectPiece(PieceMain);
        Pop(board, water, PopSiblingMode.ByPiece);
    }
}

namespace Tavrik.Game.PieceLogic;

/// <summary>Is collected when it reaches water, which it uses up.</summary>
public sealed class PieceLogic_Seedling : QuorlPieceLogic
{
    public override void OnPieceAction(QuorlBoard board) => CheckPop(board);
    public override void OnPositionUpdated(QuorlBoard board) => CheckPop(board);

    public void CheckPop(QuorlBoard board)
    {
        if (GetPieceBelow(board) is not { Info.SpecialType: SpecialPieceType.Water } water) return;
        board.CollectPiece(PieceMain);
        Pop(board, water, PopSiblingMode.ByPiece);
    }
}

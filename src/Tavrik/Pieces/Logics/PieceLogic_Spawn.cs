namespace Tavrik.Game.PieceLogic;

/// <summary>Creates a new piece in its cell when the cell is free.</summary>
public sealed class PieceLogic_Spawn : QuorlPieceLogic
{
    public override void OnPieceAction(QuorlBoard board)
    {
        if (!PieceMain.IsInBoard || board.LayerDown.GetBlockPiece(U, V) || board.LayerMain.GetPiece(U, V) != null) return;
        if (board.CreateRandomPiece(false, PieceMain.Info.SpawnLibrary) is not { } piece) return;
        board.LayerMain.SetPiece(U, V, piece);
        piece.PieceView.ScaleEnterEffect(0.3f, 0);
    }
}

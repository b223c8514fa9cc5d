namespace Tavrik.Game.PieceLogic;

/// <summary>Fills the free cells around its piece in each step.</summary>
public sealed class PieceLogic_Deliver : QuorlPieceLogic
{
    public override void OnPieceAction(QuorlBoard board)
    {
        if (PieceMain.IsInBoard) DoDeliver2(board, U, V);
    }

    /// <summary>Fills the free cells around a cell with pieces from the library of the cell's spawn point.</summary>
    public static void DoDeliver2(QuorlBoard board, int u, int v)
    {
        var library = board.LayerUp.GetCreationLibrary(u, v);
        if (library == SpawnLibraryType.None) library = SpawnLibraryType.Default;
        foreach (var cell in board.LayerMain.GetEmptyNeignbors(u, v))
        {
            if (board.CreateRandomPiece(false, library) is not { } piece) continue;
            board.LayerMain.SetPiece(cell.U, cell.V, piece);
            piece.PieceView.FakeMove(board, u, v, 0.2f, Ease.OutBack);
        }
    }
}

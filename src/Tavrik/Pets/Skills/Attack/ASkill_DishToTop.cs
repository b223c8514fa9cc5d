namespace Tavrik.Game;

/// <summary>Swaps dishes and other special pieces with the highest ordinary piece in their column.</summary>
public sealed class ASkill_DishToTop : BaseSkill_ChosenCells
{
    protected override bool TakesAll => true;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoDish;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindMainPieces(piece => piece.IsEnergyPiece && FindPlaceAbove(board, GetCell(piece)) >= 0, AreaMode).Select(GetCell);

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        var layer = board.LayerMain;
        foreach (var cell in cells)
        {
            var top = FindPlaceAbove(board, cell);
            var lifted = layer.PickPiece(cell.U, cell.V)!;
            layer.SetPiece(cell.U, cell.V, layer.PickPiece(cell.U, top), true, Ease.OutQuad, 0.6f);
            MoveTo(board, lifted, new(cell.U, top));
        }
    }

    /// <summary>
    /// Returns the highest row above a cell with an ordinary piece, or -1. Cells that are waiting for a lifted piece
    /// are already empty.
    /// </summary>
    static int FindPlaceAbove(QuorlBoard board, Int2 cell)
    {
        for (var v = 0; v < cell.V; v++)
            if (board.LayerMain.GetPiece(cell.U, v) is { IsEnergyPiece: false }) return v;
        return -1;
    }
}

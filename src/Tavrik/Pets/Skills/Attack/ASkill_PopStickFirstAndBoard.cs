namespace Tavrik.Game;

/// <summary>
/// Pops all pieces on the stick that are of the same kind as the top one, and then some of this kind on the board. If
/// the stick is empty or a rainbow is on top, the kind on the board is random.
/// </summary>
/// <param name="blast">Whether each cell that is hit blasts like a cross dish.</param>
public sealed class ASkill_PopStickFirstAndBoard(bool blast) : BaseSkill_ChosenCells
{
    public override bool RequireUndoStickAction => false;
    protected override bool RequirePower => false;
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoMatchedPieceInBoard;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board)
    {
        var typeId = board.StickMain.GetPieceAt(0) is { IsRainbow: false } top
            ? top.TypeId : board.PlayingLevel?.GetRandomPieceTypeId(SpawnLibraryType.Default, Random);
        return board.FindMainPieces(SkillValue, Random, AreaMode,
            piece => piece.TypeId == typeId && board.GetIsBesideTargetPoppable(piece.U, piece.V),
            piece => piece.TypeId == typeId && !board.GetIsBesideTargetPoppable(piece.U, piece.V)).Select(GetCell);
    }

    protected override void Act(QuorlBoard board, Int2[] cells)
    {
        var pieces = Array.ConvertAll(cells, cell => board.LayerMain.GetPiece(cell.U, cell.V)!);
        board.StickMain.PopPieceByTypeId(board.StickMain.GetPieceTypeIdAt(0));
        board.HandleSkillPopScoreOnStick(1);
        Aim(board, cells);
        for (var i = 0; i < pieces.Length; i++)
        {
            var piece = pieces[i];
            FlyEffectTo(board, piece, () => Pop(board, piece, GetCell(piece)), Duration, i);
        }
    }

    void Pop(QuorlBoard board, QuorlPiece piece, Int2 cell)
    {
        var pops = 0;
        for (var i = 0; i < SkillPower; i++)
            if (board.PopPosition(cell.U, cell.V, Intent, PopSiblingMode.Sibling).Success) pops++;
        OnPopped(board, piece, cell);
        board.HandleSimplePopScore(pops, cell.U, cell.V);
        if (blast) board.QueueDish(piece.TypeId, cell.U, cell.V, DishTypes.Cross, BlastOptions.None, 1);
        board.BoardView.PlaySound_Compo();
    }
}

namespace Tavrik.Game.PieceLogic;

/// <summary>
/// Places copies of its piece, or pieces of another kind, in other cells. Most kinds do this in each step, and in neighbouring cells.
/// </summary>
public sealed partial class PieceLogic_Clone : QuorlPieceLogic
{
    int _stepsSinceClone;

    PieceInfo Info => PieceMain.Info;

    public override void OnPieceAction(QuorlBoard board)
    {
        if (PieceMain.IsInBoard) Clone(board, []);
    }

    /// <summary>
    /// In some modes, new clones immediately make clones of their own. Each cell can only do this once, or the chain
    /// might never end.
    /// </summary>
    void Clone(QuorlBoard board, HashSet<Int2> chain)
    {
        if (!chain.Add(new(U, V))) return;
        switch (Info.CloneMode)
        {
            case PieceCloneModes.EmptyNeignborOne: CloneOne(board, CanClone_Std); break;
            case PieceCloneModes.FoodNeignborOne: CloneOne(board, CanClone_Food); break;
            case PieceCloneModes.EmptyNeignbor: CloneEach(board, SiblingHelper.GetSibling4(U, V), CanClone_Std, null); break;
            case PieceCloneModes.FoodNeignbor: CloneEach(board, SiblingHelper.GetSibling4(U, V), CanClone_Food, null); break;
            case PieceCloneModes.EmptyAll4: CloneEach(board, SiblingHelper.GetSibling4(U, V), CanClone_Std, chain); break;
            case PieceCloneModes.EmptyAll8: CloneEach(board, SiblingHelper.GetSibling8(U, V), CanClone_Std, chain); break;
            case PieceCloneModes.Random: CloneRandom(board, chain); break;
        }
    }

    void CloneOne(QuorlBoard board, Func<QuorlBoard, int, int, bool> canClone)
    {
        var cells = SiblingHelper.GetSibling4(U, V).Where(cell => canClone(board, cell.U, cell.V)).ToArray();
        if (cells.Length == 0) return;
        var cell = cells[board.Random.Range(0, cells.Length)];
        DoClone(board, cell.U, cell.V);
    }

    // Each cell is checked just before its clone is placed, because earlier clones can make a difference.
    void CloneEach(QuorlBoard board, IEnumerable<Int2> cells, Func<QuorlBoard, int, int, bool> canClone, HashSet<Int2>? chain)
    {
        foreach (var cell in cells.ToArray())
        {
            if (!canClone(board, cell.U, cell.V)) continue;
            if (chain == null) DoClone(board, cell.U, cell.V);
            else DoCloneAndAction(board, cell.U, cell.V, chain);
        }
    }

    void CloneRandom(QuorlBoard board, HashSet<Int2> chain)
    {
        if (_stepsSinceClone < Info.CloneAutoAround)
        {
            _stepsSinceClone++;
            return;
        }
        _stepsSinceClone = 0;
        PieceMain.PieceView.BossTianGouSkill();
        var (u, v) = (U, V);
        for (var i = 0; i < Math.Max(Info.CloneAutoNum, 1); i++) CloneAutoOnce(board, u - 1, v, chain);
    }

    void CloneAutoOnce(QuorlBoard board, int excludedU, int excludedV, HashSet<Int2> chain)
    {
        var layer = board.LayerMain;
        if (!layer.FindPieces(piece => piece.U != excludedU && piece.V != excludedV).Any()) return;
        int u, v;
        do
        {
            u = board.Random.Range(0, layer.SizeU);
            v = board.Random.Range(0, layer.SizeV);
        }
        while (u == excludedU || v == excludedV || layer.GetPiece(u, v) == null);
        DoCloneAndAction(board, u, v, chain);
    }

    void DoCloneAndAction(QuorlBoard board, int u, int v, HashSet<Int2> chain) =>
        DoClone(board, u, v)?.GetLogic<PieceLogic_Clone>()?.Clone(board, chain);
}

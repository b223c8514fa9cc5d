/*
 * CloneOne and CloneEach use CanClone_Std or CanClone_Food to test a cell before they call
 * DoClone. CloneRandom reaches DoClone without either test, so DoClone makes its own checks and
 * returns null when nothing was placed.
 */
namespace Tavrik.Game.PieceLogic;

// Decides which cells are suitable for clones, and which pieces they replace.
partial class PieceLogic_Clone
{
    public bool CanClone_Std(QuorlBoard board, int u, int v)
    {
        if (!IsInRightArea(board, u, v) || !board.LayerMain.IsInBoardUV(u, v)) return false;
        if (Info.CloneTarget_Object is not { } target) return false;
        var there = board.GetLayer(target.Layer)?.GetPiece(u, v);
        // A cell that already holds the target kind is refused, so a clone isn't replaced by its
        // own kind.
        if (there?.TypeId == target.Key) return false;
        // With a source kind, only that kind on its own layer may be cloned over. Without one, the
        // target's layer must be empty or hold what IsNullOrClonePop accepts.
        return Info.CloneSource_Object is { } source
            ? board.GetLayer(source.Layer)?.GetPieceTypeId(u, v) == source.Key
            : IsNullOrClonePop(there);
    }

    public bool CanClone_Food(QuorlBoard board, int u, int v) =>
        IsInRightArea(board, u, v) && (board.LayerMain.GetIsFood(u, v, false) || CanClone_Std(board, u, v));

    bool IsInRightArea(QuorlBoard board, int u, int v) => !Info.CloneInDefenseArea || board.GetIsInDefendArea(u, v);

    bool IsNullOrClonePop(QuorlPiece? piece) => piece == null || (Info.ClonePop == "" ? piece.IsFood : piece.TypeId == Info.ClonePop);

    /// <summary>Puts a clone into a cell. Returns null if the piece there can't be replaced.</summary>
    public QuorlPiece? DoClone(QuorlBoard board, int u, int v)
    {
        var kind = Info.CloneTarget == "" ? Info : Info.CloneTarget_Object;
        if (kind == null || board.GetLayer(kind.Layer) is not { } layer) return null;
        if (layer.GetPiece(u, v) is { } there && (!there.IsFood || there.IsPowerPiece || there.IsBoss)) return null;
        // The source piece has to go first. If it is a target piece, DestroyOrPopPiece leaves it
        // alone and no clone is made.
        if (Info.CloneSource_Object is { } source && board.GetLayer(source.Layer)?.GetPiece(u, v) is { } old
            && !DestroyOrPopPiece(board, old)) return null;

        var clone = layer.CreatePiece(u, v, kind.Key);
        clone?.PieceView.FakeMove(board, U, V, board.LayerMain.MoveDownDuration, Ease.OutBack);
        return clone;
    }

    bool DestroyOrPopPiece(QuorlBoard board, QuorlPiece piece)
    {
        if (board.GetIsTargetPiece(piece)) return false;
        if (piece.TypeId == Info.ClonePop) Pop(board, piece, PopSiblingMode.None);
        else piece.Destroy(board);
        return true;
    }
}

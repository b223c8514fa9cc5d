/*
 * A direction action starts the fan's animation and a timer, and RandomFanPiece makes the change
 * when the timer ends. An empty cell simply gets a random piece.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Replaces the food in its cell by another kind.</summary>
public sealed class PieceLogic_RandomFan : QuorlPieceLogic
{
    public override void OnPieceInfo() => PieceMain.PieceView.HideRandomFan();
    public override void OnDirectionAction(QuorlBoard board) => DoRandom(board);

    public void DoRandom(QuorlBoard board)
    {
        PieceMain.PieceView.DoRandomFan(null);
        board.CreatePopperTimer(OriginPositionTypes.None, PlayerSides.MySide, 0.4f, () => RandomFanPiece(board));
    }

    public void RandomFanPiece(QuorlBoard board)
    {
        // The cell is only checked now, because the board can change during the 0.4 delay.
        if (!PieceMain.IsInBoard || board.LayerDown.GetBlockPiece(U, V)) return;
        if (board.LayerMain.GetPiece(U, V) is not { } old)
        {
            board.LayerMain.SetPiece(U, V, board.CreateRandomPiece(true, SpawnLibraryType.Default));
            return;
        }
        if (!old.Info.IsFood || old.CanMatchAll) return;
        // The new piece is created before the old one is destroyed, so the food stays if none can
        // be made.
        if (board.CreateRandomPiece(true, SpawnLibraryType.Default, old.TypeId) is not { } piece) return;
        old.Destroy(board);
        board.LayerMain.SetPiece(U, V, piece);
        // The new food inherits the dish type, the small size and the self-floating state.
        piece.MakeCompondDish(board, old.CompondDishType, false);
        if (old.IsSmall) piece.SetSmall(true);
        if (GetSelfFloating(old)) SetSelfFloating(piece);
    }

    public static bool GetSelfFloating(QuorlPiece piece) => piece.GetLogic<PieceLogic_SelfFloating>()?.IsSelfFloating == true;
    public static void SetSelfFloating(QuorlPiece piece) => piece.GetLogic<PieceLogic_SelfFloating>()?.SetSelfFloating();
}

/*
 * Tells the inherited shuffle which pieces to remove, namely obstacles and garbage bombs, and how
 * to remove them. The same search picks the cells that are marked while aiming.
 */
namespace Tavrik.Game;

/// <summary>Replaces some obstacles with foods and shuffles the board.</summary>
public sealed class ASkill_Shuffle : BaseSkill_Shuffle
{
    protected override void OnShowSkillAiming(QuorlBoard board)
    {
        foreach (var piece in FindPieces(board)) board.BoardView.ShowSkillAiming(piece.U, piece.V, true);
    }

    protected override IEnumerable<QuorlPiece> FindPieces(QuorlBoard board) => board.FindMainPieces(SkillValue, Random, AreaMode,
        static piece => piece.IsObstacle || piece.BombType == BombTypes.GarbageBomb);

    /// <summary>
    /// Takes the whole stack, so that no layers of the obstacle are left behind.
    /// </summary>
    protected override void Remove(QuorlBoard board, QuorlPiece piece) => board.PopWholeStack(piece);
}

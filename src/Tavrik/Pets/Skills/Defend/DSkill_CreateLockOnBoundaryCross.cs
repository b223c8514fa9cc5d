/*
 * Picks centres in four ranked groups: food beside the attack area, obstacles beside it, food
 * inside it, then obstacles inside it. Each centre grows into a cross, and the base class hands
 * the cells to the placer.
 */
namespace Tavrik.Game;

/// <summary>Locks cells together with their four neighbours, preferably just outside the attack area, otherwise inside it.</summary>
public sealed class DSkill_CreateLockOnBoundaryCross : BaseDSkill_Lock
{
    protected override Int2[] ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        // Only a centre has to be unlocked. Two centres give up to 10 cells, fewer where crosses
        // overlap or a cell has no piece.
        return [.. board.FindMainPieces(SkillValue, Random, AreaModes.All,
                piece => piece.IsFood && IsFree(piece) && board.GetIsBesideAttackArea(piece.U, piece.V),
                piece => piece.IsObstacle && IsFree(piece) && board.GetIsBesideAttackArea(piece.U, piece.V),
                piece => piece.IsFood && IsFree(piece) && board.GetIsInAttackArea(piece.U, piece.V),
                piece => piece.IsObstacle && IsFree(piece) && board.GetIsInAttackArea(piece.U, piece.V))
            .SelectMany(GetCross).Where(cell => board.LayerMain.GetPiece(cell.U, cell.V) != null).Distinct()];

        bool IsFree(QuorlPiece piece) => !board.LayerUp.GetIsLocked(piece.U, piece.V);
    }

    static Int2[] GetCross(QuorlPiece center)
    {
        var (u, v) = (center.U, center.V);
        return [new(u, v), new(u - 1, v), new(u + 1, v), new(u, v - 1), new(u, v + 1)];
    }
}

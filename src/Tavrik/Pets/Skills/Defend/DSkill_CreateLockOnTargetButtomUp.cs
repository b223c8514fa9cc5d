/*
 * Prefers targets inside the attack area to those beside it, and extends each one upwards. Cells
 * off the board or marked as outside are dropped, as are duplicates.
 */
namespace Tavrik.Game;

/// <summary>Locks targets in or beside the attack area, together with the two cells above each.</summary>
public sealed class DSkill_CreateLockOnTargetButtomUp : BaseDSkill_Lock
{
    protected override Int2[] ChoosePositions(QuorlBoard board, PieceActionRequest request)
    {
        request.AreaMode = OppositeAreaMode;
        // V grows downwards: a target at V 1 adds V 0, while V -1 is dropped.
        return [.. board.FindPositions(SkillValue, Random, AreaModes.All,
                cell => board.GetIsTarget(cell.U, cell.V) && board.GetIsInAttackArea(cell.U, cell.V),
                cell => board.GetIsTarget(cell.U, cell.V) && board.GetIsBesideAttackArea(cell.U, cell.V))
            .SelectMany(static cell => new[] { cell, new(cell.U, cell.V - 1), new(cell.U, cell.V - 2) })
            .Where(cell => board.LayerMain.IsInBoardUV(cell.U, cell.V) && !board.LayerDown.GetIsOutSide(cell.U, cell.V)).Distinct()];
    }
}

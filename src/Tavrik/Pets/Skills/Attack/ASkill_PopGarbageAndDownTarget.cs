namespace Tavrik.Game;

/// <summary>Cleans the player's own area: garbage, then targets on the floor, also those beside it.</summary>
public sealed class ASkill_PopGarbageAndDownTarget : BaseASkill_PopPosition
{
    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindPositions(SkillValue, Random, AreaMode,
        cell => board.LayerMain.GetIsGarbage(cell.U, cell.V, canNotReplace: true) && board.GetIsInAttackArea(cell.U, cell.V),
        cell => board.GetIsTargetDown(cell.U, cell.V) && board.GetIsInAttackArea(cell.U, cell.V),
        cell => board.GetIsTargetDown(cell.U, cell.V) && board.GetIsBesideAttackArea(cell.U, cell.V));
}

namespace Tavrik.Game;

/// <summary>Pops garbage in the attack area first, then targets on the floor in and beside it.</summary>
public sealed class ASkill_PopGarbageAndDownTarget : BaseASkill_PopPosition
{
    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindPositions(SkillValue, Random, AreaMode,
        cell => board.LayerMain.GetIsGarbage(cell.U, cell.V, canNotReplace: true) && board.GetIsInAttackArea(cell.U, cell.V),
        cell => board.GetIsTargetDown(cell.U, cell.V) && board.GetIsInAttackArea(cell.U, cell.V),
        cell => board.GetIsTargetDown(cell.U, cell.V) && board.GetIsBesideAttackArea(cell.U, cell.V));
}

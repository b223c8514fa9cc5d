/*
 * Hands the board four tests in order of priority; the cells it returns go to the inherited pop
 * action.
 */
namespace Tavrik.Game;

/// <summary>Pops bosses first, then obstacles, then locks, then foods.</summary>
public sealed class ASkill_PopFood : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;
    protected override bool MultipleSiblingPop => true;

    /// <summary>
    /// Only the first test looks at sleep, so the cell of a sleeping boss can still pass a later
    /// one.
    /// </summary>
    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindPositions(SkillValue, Random, AreaMode,
        cell => board.GetIsBoss(cell.U, cell.V) && !board.GetIsSleeping(cell.U, cell.V),
        cell => board.GetIsObstacle(cell.U, cell.V),
        cell => board.GetIsLockedPoppable(cell.U, cell.V),
        cell => board.GetIsFood(cell.U, cell.V));
}

namespace Tavrik.Game;

/// <summary>Pops obstacles first, then dirty floor, then locks, then foods that aren't dishes.</summary>
public sealed class ASkill_PopObstacle : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoObstacle;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindPositions(SkillValue, Random, AreaMode,
        cell => board.GetIsObstacle(cell.U, cell.V),
        cell => board.GetIsLandscape(cell.U, cell.V),
        cell => board.GetIsLockedPoppable(cell.U, cell.V),
        cell => board.LayerMain.GetIsFood(cell.U, cell.V, withDish: false));
}

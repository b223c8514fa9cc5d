namespace Tavrik.Game;

/// <summary>Pops bosses and targets that are awake, the lowest first.</summary>
public sealed class ASkill_PopTarget : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoTarget;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindTargetPositions(Random).Where(cell => !board.GetIsSleeping(cell.U, cell.V));
}

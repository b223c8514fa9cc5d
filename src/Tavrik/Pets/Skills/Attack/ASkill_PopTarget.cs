namespace Tavrik.Game;

/// <summary>Pops bosses first, then other targets, each from the bottom up. Sleeping ones are left out.</summary>
public sealed class ASkill_PopTarget : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoTarget;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) =>
        board.FindTargetPositions(Random).Where(cell => !board.GetIsSleeping(cell.U, cell.V));
}

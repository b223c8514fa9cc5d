namespace Tavrik.Game;

/// <summary>Pops bosses and targets, the highest first.</summary>
public sealed class ASkill_PopTargetOnDefendArea : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoTarget;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindTargetPositionsFar(Random);
}

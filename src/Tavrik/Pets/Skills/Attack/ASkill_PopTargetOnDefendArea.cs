namespace Tavrik.Game;

/// <summary>Pops bosses first, then other targets, each from the top down.</summary>
public sealed class ASkill_PopTargetOnDefendArea : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoTarget;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindTargetPositionsFar(Random);
}

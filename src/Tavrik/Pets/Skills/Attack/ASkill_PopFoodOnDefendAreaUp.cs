namespace Tavrik.Game;

/// <summary>Pops cells outside the attack area from the top down.</summary>
public sealed class ASkill_PopFoodOnDefendAreaUp : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindAreaFar(Random, SkillValue);
}

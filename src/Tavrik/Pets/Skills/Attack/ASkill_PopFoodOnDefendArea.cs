namespace Tavrik.Game;

/// <summary>Pops cells outside the attack area from the bottom up. Those that don't touch the area come first.</summary>
public sealed class ASkill_PopFoodOnDefendArea : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindAreaAcross(Random, SkillValue);
}

namespace Tavrik.Game;

/// <summary>Pops cells at the border of the attack area, so that the area can grow there.</summary>
public sealed class ASkill_PopFoodExpandArea : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindToExpandArea(Random, SkillValue);
}

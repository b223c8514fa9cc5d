namespace Tavrik.Game;

/// <summary>Pops foods at the border of the player's area, which grows there.</summary>
public sealed class ASkill_PopFoodExpandArea : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindToExpandArea(Random, SkillValue);
}

namespace Tavrik.Game;

/// <summary>Pops foods far from the player's own area, the lowest first.</summary>
public sealed class ASkill_PopFoodOnDefendArea : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindAreaAcross(Random, SkillValue);
}

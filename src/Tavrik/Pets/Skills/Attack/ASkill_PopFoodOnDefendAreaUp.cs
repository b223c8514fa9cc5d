namespace Tavrik.Game;

/// <summary>Pops foods outside the player's own area, the highest first.</summary>
public sealed class ASkill_PopFoodOnDefendAreaUp : BaseASkill_PopPosition
{
    protected override SkillStatusCode NotFoundStatusCode => SkillStatusCode.NoFood;

    protected override IEnumerable<Int2> FindPositions(QuorlBoard board) => board.FindAreaFar(Random, SkillValue);
}

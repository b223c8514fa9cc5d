namespace Tavrik.Game;

/// <summary>Replaces the food in dishes with stones, which are thicker if the card has more power.</summary>
public sealed class DSkill_CreateStoneOnDish : BaseOnDishSkill
{
    protected override string? PieceKey => GameConfigInfo.Default.GetStoneKey(SkillPower);
}

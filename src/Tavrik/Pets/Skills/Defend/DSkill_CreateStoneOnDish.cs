namespace Tavrik.Game;

/// <summary>Lays stones on dishes, as thick as the card has power.</summary>
public sealed class DSkill_CreateStoneOnDish : BaseOnDishSkill
{
    protected override string? PieceKey => GameConfigInfo.Default.GetStoneKey(SkillPower);
}

/*
 * Creates dishes with stones; power affects both stone and dish shape.
 */
namespace Tavrik.Game;

public sealed class DSkill_CreateDishStone : DSkill_BaseDishSkill
{
    protected override string? ContentKey => GameConfigInfo.Default.GetStoneKey(SkillPower);
}

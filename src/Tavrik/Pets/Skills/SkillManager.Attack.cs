/*
 * Maps an attack skill type to a new skill, which the caller must initialize. Types without an
 * entry give null.
 */
namespace Tavrik.Game;

partial class SkillManager
{
    public static QuorlSkill? CreateSkill(AttackSkillTypes skillType) => skillType switch
    {
        AttackSkillTypes.CreateDonutOnDish => new ASkill_CreateDonutOnDish(),
        AttackSkillTypes.CreateRainbow => new ASkill_MakeRainbow(),
        AttackSkillTypes.PopFood => new ASkill_PopFood(),
        AttackSkillTypes.PopFoodLine3VertButtom => new ASkill_PopFoodLine3VertBottom(),
        _ => null,
    };
}

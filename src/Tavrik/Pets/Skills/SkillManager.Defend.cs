/*
 * Maps a defend skill type to a new skill that still needs Initialize, or to null. Some types
 * share a class and differ only in the constructor argument.
 */
namespace Tavrik.Game;

partial class SkillManager
{
    /// <summary>
    /// Each call creates a new object, because a skill holds the state of its own cast.
    /// </summary>
    public static QuorlSkill? CreateSkill(DefendSkillTypes skillType) => skillType switch
    {
        DefendSkillTypes.CreateDishGarbage => new DSkill_CreateDishGarbage(),
        DefendSkillTypes.CreateGarbage => new DSkill_CreateGarbage(),
        DefendSkillTypes.CreateStoneOnDish => new DSkill_CreateStoneOnDish(),
        DefendSkillTypes.Lock or DefendSkillTypes.LockSide => new DSkill_CreateLock(PieceFindOptions.BesideTarget),
        DefendSkillTypes.LockUpper => new DSkill_CreateLock(PieceFindOptions.FoodUp4),
        DefendSkillTypes.RemoveDish => new DSkill_RemoveDish(all: false),
        DefendSkillTypes.RemoveAllDish => new DSkill_RemoveDish(all: true),
        _ => null,
    };
}

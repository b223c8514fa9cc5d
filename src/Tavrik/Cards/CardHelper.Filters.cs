/*
 * Answers yes or no from fixed lists of exceptions, without any state. A value that is not listed
 * yields true, which includes None and any value added to the enums later, so a new skill or
 * ability needs an entry only if it should be excluded. The attack methods decide about the
 * prefix, the defend methods about being shown. In both groups, the overload with a skill and a
 * buff looks at the buff when the skill is CreateBuff, and the overload for a pet feeds it from
 * the pet's data.
 */
namespace Tavrik.Helpers;

// Decides which descriptions name the side to which they apply, and which skills and abilities of defenders are shown at all.
partial class CardHelper
{
    /// <summary>
    /// The answer has a second use: GetSkillDescription also omits the duration of a buff whose
    /// ability is listed here.
    /// </summary>
    public static bool CanDisplayDescriptionPrefix(AttackAbilities ability) => ability is not
        (AttackAbilities.AddEnergy or AttackAbilities.AddDishLength or AttackAbilities.AnyFavFoodForEnergy
        or AttackAbilities.StickAttackTwice or AttackAbilities.CreateDoubleDish or AttackAbilities.CreateCrossDish
        or AttackAbilities.ShieldAttackRate or AttackAbilities.AdditionalStickTouchPower or AttackAbilities.AdditionalDishPower
        or AttackAbilities.FillEnergyFoodEachStep
        or AttackAbilities.SkillCastCreateShield or AttackAbilities.SkillCastAttack or AttackAbilities.SkillCastFillCard1
        or AttackAbilities.SkillCastFillCardAll or AttackAbilities.SkillCastFillCard1BySeries or AttackAbilities.SkillCastFillEnergyBall
        or AttackAbilities.SkillCastAddAttackAll or AttackAbilities.CounterAttack or AttackAbilities.NoOpponentAttackTarget
        or AttackAbilities.HolyShield);

    public static bool CanDisplayDescriptionPrefix(AttackSkillTypes skill) => skill is not
        (AttackSkillTypes.CreateWeapon or AttackSkillTypes.PickupFoodForEnergy or AttackSkillTypes.UseLastSkill
        or AttackSkillTypes.AbsorbAllFoodToEnergy or AttackSkillTypes.Heal or AttackSkillTypes.HealWithHolyShield);

    /// <summary>
    /// CreateBuff says nothing about the effect itself, so the buff decides: CreateBuff with
    /// HolyShield gives false, although CreateBuff alone would give true. For other skills the buff
    /// is ignored.
    /// </summary>
    public static bool CanDisplayDescriptionPrefix(AttackSkillTypes skill, AttackAbilities buff) =>
        skill == AttackSkillTypes.CreateBuff ? CanDisplayDescriptionPrefix(buff) : CanDisplayDescriptionPrefix(skill);

    public static bool CanDisplayAttackDescriptionPrefix(PetInfo pet) => CanDisplayDescriptionPrefix(pet.AttackSkill, pet.AttackBuff);

    /// <summary>
    /// The description methods do not consult this list, so a caller that wants to leave out an
    /// ability has to ask first.
    /// </summary>
    public static bool CanDisplay(DefendAbilities ability) => ability is not
        (DefendAbilities.AddEnergy or DefendAbilities.AddDishLength or DefendAbilities.AddDishPower or DefendAbilities.AnyFavFoodForEnergy
        or DefendAbilities.CreateDoubleDishAndBomb or DefendAbilities.CreateAdditionDishOrBomb or DefendAbilities.CreateCrossDish
        or DefendAbilities.ShieldAttackRate or DefendAbilities.FillEnergyFoodEachStep or DefendAbilities.SkillCastCreateShield
        or DefendAbilities.SkillCastAttack or DefendAbilities.SkillCastFillCard1 or DefendAbilities.SkillCastFillCard1BySeries
        or DefendAbilities.SkillCastFillCardAll or DefendAbilities.SkillCastFillEnergyBall or DefendAbilities.SkillCastAddAttackAll
        or DefendAbilities.StickAttackTwice or DefendAbilities.AdditionalStickAttackPower or DefendAbilities.CounterAttack
        or DefendAbilities.HolyShield);

    /// <summary>
    /// Lists the same six names as the prefix filter for attack skills.
    /// </summary>
    public static bool CanDisplay(DefendSkillTypes skill) => skill is not
        (DefendSkillTypes.CreateWeapon or DefendSkillTypes.PickupFoodForEnergy or DefendSkillTypes.UseLastSkill or DefendSkillTypes.Heal
        or DefendSkillTypes.HealWithHolyShield or DefendSkillTypes.AbsorbAllFoodToEnergy);

    /// <summary>
    /// Heal gives false whatever the buff is, while CreateBuff with AddEnergy gives false only
    /// because of the buff.
    /// </summary>
    public static bool CanDisplay(DefendSkillTypes skill, DefendAbilities buff) =>
        skill == DefendSkillTypes.CreateBuff ? CanDisplay(buff) : CanDisplay(skill);

    public static bool CanDisplayDefendSkill(PetInfo pet) => CanDisplay(pet.DefendSkill, pet.DefendBuff);
}

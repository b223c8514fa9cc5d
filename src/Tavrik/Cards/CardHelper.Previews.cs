/*
 * Produces the short texts for a pet's next level and the highlighted values of single abilities.
 * GetSkillLevelUpPreview reads the skill's figures at level offset 1 and sends them through the
 * brief formats, or through the stick's description for a weapon. GetAbilityValueName works apart
 * from this: it takes a ready value, passes it through Golden and inserts the coloured string into
 * the brief format.
 */
namespace Tavrik.Helpers;

// Describes in a few words what a pet gains with its next level.
partial class CardHelper
{
    /// <summary>
    /// None is not handled in these helpers; GetSkillLevelUpPreview sorts out a skill of None
    /// before it calls them.
    /// </summary>
    public static string GetSkillPreview(AttackSkillTypes skill, int value, int power) => skill.GetBriefFormat(value, power);
    public static string GetSkillPreview(DefendSkillTypes skill, int value, int power) => skill.GetBriefFormat(value, power);
    public static string GetAbilityPreview(AttackAbilities ability, float value) => ability.GetBriefFormat(value);
    /// <summary>
    /// The value is converted by Shown, so a ProtectGold of 0.1 is previewed as 10.
    /// </summary>
    public static string GetAbilityPreview(DefendAbilities ability, float value) => ability.GetBriefFormat(Shown(ability, value));

    public static string GetSkillLevelUpPreview(PlayerPetItem pet, PlayerSides side)
    {
        if (pet.GetPetObject() is not { } info) return "";
        // Offset 1 asks for the level after the current one. Skills use value and power, buffs use
        // duration and value.
        var (value, power, duration) = (pet.GetSkillValue(side, 1), pet.GetSkillPower(side, 1), pet.GetBuffDuration(side, 1));
        var isAttack = side == PlayerSides.MySide;
        // A weapon returns early, so its text is the full description with the longer-term level's
        // length and carries no LevelUpPreview heading.
        if (isAttack ? info.AttackSkill == AttackSkillTypes.CreateWeapon : info.DefendSkill == DefendSkillTypes.CreateWeapon)
            return GetStickDescription(pet, info, side, 1);
        var preview = isAttack ? info.AttackSkill switch
        {
            AttackSkillTypes.None => "",
            AttackSkillTypes.CreateBuff =>
                info.AttackSkill.GetDescriptionFormat(duration, value) + GetAbilityPreview(info.AttackBuff, value),
            var skill => GetSkillPreview(skill, value, power),
        } : info.DefendSkill switch
        {
            DefendSkillTypes.None => "",
            DefendSkillTypes.CreateBuff =>
                info.DefendSkill.GetDescriptionFormat(duration, value) + GetAbilityPreview(info.DefendBuff, value),
            var skill => GetSkillPreview(skill, value, power),
        };
        // An empty preview stays empty, so that callers do not show a heading with nothing behind
        // it.
        return preview == "" ? "" : ClientText.AdditionBox_LevelUpPreview + preview;
    }

    /// <summary>
    /// Returns a few words about an ability, with its value in a golden colour. They are empty for abilities without a number.
    /// </summary>
    public static string GetAbilityValueName(AttackAbilities ability, float value) => ability switch
    {
        AttackAbilities.AddGoldRate => ability.GetBriefFormat(Golden(value)),
        AttackAbilities.AddEnergy or AttackAbilities.AddDishLength or AttackAbilities.AddEnergyForHigherOne
            or AttackAbilities.DefeatedDishLength or AttackAbilities.InitialEnergy or AttackAbilities.DefeatedAddEnergy
            or AttackAbilities.DamagedAddEnergy or AttackAbilities.AddStickLength or AttackAbilities.StickMatchPopBoard
            or AttackAbilities.DefeatedFoodCount or AttackAbilities.AdditionalRainbowBonus or AttackAbilities.CreateDishEachStep
            or AttackAbilities.AddSteps => ability.GetBriefFormat(Golden((int)value)),
        _ => "",
    };

    /// <summary>
    /// The cast to int cuts off the fraction, so 3.9 appears as 3. No ability in this list keeps
    /// its decimals, whereas AddGoldRate in the attack version does. Abilities that are not listed
    /// give an empty string.
    /// </summary>
    public static string GetAbilityValueName(DefendAbilities ability, float value) => ability switch
    {
        DefendAbilities.AddEnergy or DefendAbilities.AddDishLength or DefendAbilities.AddEnergyForHigherOne or DefendAbilities.InitialEnergy
            or DefendAbilities.DefeatedAddEnergy or DefendAbilities.DamagedAddEnergy or DefendAbilities.StickOverflowAddEnergy
            or DefendAbilities.StoveMakeGarbageAddEnergy or DefendAbilities.DefeatedMakeGarbage or DefendAbilities.DefeatedMakeGarbageBottom
            or DefendAbilities.DefeatedMakeGarbageBomb or DefendAbilities.DefeatedMakeBubble or DefendAbilities.StickOverflowGarbage
            or DefendAbilities.CreateAdditionDishOrBomb or DefendAbilities.AddBubbleEachStep or DefendAbilities.CreateDishEachStep
            or DefendAbilities.ReduceStep => ability.GetBriefFormat(Golden((int)value)),
        _ => "",
    };

    /// <summary>
    /// Shows at most two decimals and no trailing zeros: 2 stays "2", 1.5 stays "1.5" and 0.256
    /// becomes "0.26". The decimal separator follows the current culture.
    /// </summary>
    static string Golden(float value) => StringHelper.StringGold($"{value:0.##}");
}

/*
 * Computes a pet's battle statistics by handing Level plus an offset to the PetInfo, which holds
 * the data for the kind. Callers pass 0 for the current level and 1 to preview the next one, and
 * the increments are the difference of these two. The score rate also depends on whether the pet
 * has been strengthened.
 */
namespace Tavrik.Model;

// The pet's statistics at its level or, with an offset, at another one. They are 0 for an unknown kind of pet.
partial class PlayerPetItem
{
    /// <summary>
    /// The sum of Level and offset is passed on without a limit, so a preview at the highest level
    /// asks PetInfo for a level beyond it.
    /// </summary>
    public int GetSkillEnergy(PlayerSides side, int levelOffset) => GetPetObject()?.GetSkillEnergy(Level + levelOffset, side) ?? 0;
    public int GetSkillValue(PlayerSides side, int levelOffset) => GetPetObject()?.GetSkillValue(Level + levelOffset, side) ?? 0;
    public int GetSkillPower(PlayerSides side, int levelOffset) => GetPetObject()?.GetSkillPower(Level + levelOffset, side) ?? 0;
    public int GetBuffDuration(PlayerSides side, int levelOffset) => GetPetObject()?.GetBuffDuration(Level + levelOffset, side) ?? 0;
    public int GetAttack(PlayerSides side, int levelOffset) => GetPetObject()?.GetAttack(Level + levelOffset, side) ?? 0;
    public int GetStickLength(PlayerSides side, int levelOffset) => GetPetObject()?.GetStickLength(Level + levelOffset, side) ?? 0;
    public int GetGroupAttack(PlayerSides side, int levelOffset) => GetPetObject()?.GetGroupAttack(Level + levelOffset, side) ?? 0;
    public int GetMultiple(PlayerSides side, int levelOffset) => GetPetObject()?.GetMultiple(Level + levelOffset, side) ?? 0;

    // Without a side, these methods return the higher value of both.
    public int GetBuffDuration(int levelOffset) => GetPetObject()?.GetBuffDuration(Level + levelOffset) ?? 0;
    public int GetAttack(int levelOffset) => GetPetObject()?.GetAttack(Level + levelOffset) ?? 0;
    public int GetStickLength(int levelOffset) => GetPetObject()?.GetStickLength(Level + levelOffset) ?? 0;
    public int GetGroupAttack(int levelOffset) => GetPetObject()?.GetGroupAttack(Level + levelOffset) ?? 0;
    public int GetMultiple(int levelOffset) => GetPetObject()?.GetMultiple(Level + levelOffset) ?? 0;

    // The increase that the next level brings.
    public int GetLevelUpIncrement_SkillEnergy(PlayerSides side) => GetSkillEnergy(side, 1) - GetSkillEnergy(side, 0);
    /// <summary>
    /// If the value is 40 at the current level and 46 at the next, this returns 6. An unknown kind
    /// gives 0 - 0 = 0.
    /// </summary>
    public int GetLevelUpIncrement_SkillValue(PlayerSides side) => GetSkillValue(side, 1) - GetSkillValue(side, 0);
    public int GetLevelUpIncrement_SkillPower(PlayerSides side) => GetSkillPower(side, 1) - GetSkillPower(side, 0);
    public int GetLevelUpIncrement_BuffDuration(PlayerSides side) => GetBuffDuration(side, 1) - GetBuffDuration(side, 0);
    public int GetLevelUpIncrement_Attack(PlayerSides side) => GetAttack(side, 1) - GetAttack(side, 0);
    public int GetLevelUpIncrement_StickLength(PlayerSides side) => GetStickLength(side, 1) - GetStickLength(side, 0);

    /// <summary>
    /// Only whether the pet was ever strengthened matters, not how often: 1 and 5 strengthenings
    /// give the same rate. GameDataCache adds the rates of several pets to 1, so 0.2 and 0.3 make a
    /// factor of 1.5.
    /// </summary>
    public float GetScoreRate() => GetScoreRate(Strengthen > 0);
    public float GetScoreRate(bool strengthen) => GetPetObject()?.GetScoreRate(Level, strengthen) ?? 0;

    /// <summary>Returns the factor for the damage that the pet does to shields.</summary>
    public float GetShieldAttackRate(PlayerSides side)
    {
        // Sides other than MySide use the defending ability. Passing false leaves a static
        // ShieldAttackRate out of the sum.
        var rate = side == PlayerSides.MySide
            ? GetAbilityAndBuffValue(AttackAbilities.ShieldAttackRate, false)
            : GetAbilityAndBuffValue(DefendAbilities.ShieldAttackRate, false);
        // A sum of 0 means that nothing changes the damage, so it becomes the neutral factor 1,
        // also for an unknown kind. Other sums are the factor itself: 1.5 stays 1.5, whereas
        // GameDataCache.GetAbilityRateValue would add 1.
        return rate == 0 ? 1 : rate;
    }
}

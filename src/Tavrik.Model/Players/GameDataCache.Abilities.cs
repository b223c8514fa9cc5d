/*
 * Computes totals from the pets and buffs that the caller passes in, without reading the player's
 * record. The overloads for attack and defend abilities differ only in the enum, and both give Sum
 * the two lookups it needs. GetAbilityRateValue turns such a sum into a factor, while HasAbility
 * asks the same sources only whether the ability is present.
 */
namespace Tavrik.Model;

// What the pets in a game add up to: pets give their static abilities, buffs their buff and the others.
partial class GameDataCache
{
    public static float GetAbilitySumValue(AttackAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        Sum(pets, buffs, (pet, staticMode) => pet.GetAbilityValue(ability, staticMode), pet => pet.GetBuffValue(ability));

    public static float GetAbilitySumValue(DefendAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        Sum(pets, buffs, (pet, staticMode) => pet.GetAbilityValue(ability, staticMode), pet => pet.GetBuffValue(ability));

    /// <summary>A factor; 1 changes nothing.</summary>
    public static float GetAbilityRateValue(AttackAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        GetAbilitySumValue(ability, pets, buffs) + 1;

    /// <summary>
    /// A pet with 0.2 and a buff with 0.05 give the sum 0.25 and so the factor 1.25.
    /// </summary>
    public static float GetAbilityRateValue(DefendAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        GetAbilitySumValue(ability, pets, buffs) + 1;

    /// <summary>
    /// Stops at the first match. Without buffs the second part is null, which the comparison turns
    /// into false.
    /// </summary>
    public static bool HasAbility(AttackAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        pets.Any(pet => pet.HasPetAbility(ability, true)) || buffs?.Any(buff => buff.HasPetBuff(ability) || buff.HasPetAbility(ability, false)) == true;

    public static bool HasAbility(DefendAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        pets.Any(pet => pet.HasPetAbility(ability, true)) || buffs?.Any(buff => buff.HasPetBuff(ability) || buff.HasPetAbility(ability, false)) == true;

    /// <summary>
    /// Adds the pets' rates to 1 instead of multiplying them: 0.1 and 0.2 give 1.3. Null entries
    /// are skipped, and no pets give 1.
    /// </summary>
    public static float GetScoreRate(IEnumerable<PlayerPetItem?> pets)
    {
        var rate = 1f;
        foreach (var pet in pets)
            if (pet != null) rate += pet.GetScoreRate();
        return rate;
    }

    /// <summary>
    /// The flag passed to getAbility is the static mode, true for pets and false for buffs. A
    /// lookup that returns null adds 0.
    /// </summary>
    static float Sum(IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs,
        Func<PlayerPetItem, bool, float?> getAbility, Func<PlayerPetItem, float?> getBuff)
    {
        var sum = 0f;
        foreach (var pet in pets) sum += getAbility(pet, true) ?? 0;
        foreach (var buff in buffs ?? [])
        {
            // One buff can count twice, by its buff and by its ability that isn't static: 0.1 and
            // 0.2 add 0.3.
            sum += getBuff(buff) ?? 0;
            sum += getAbility(buff, false) ?? 0;
        }
        return sum;
    }
}

namespace Tavrik.Model;

// Adds up the abilities of the pets in a game. Pets contribute their static abilities, and buffs all others.
partial class GameDataCache
{
    public static float GetAbilitySumValue(AttackAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        Sum(pets, buffs, (pet, staticMode) => pet.GetAbilityValue(ability, staticMode), pet => pet.GetBuffValue(ability));

    public static float GetAbilitySumValue(DefendAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        Sum(pets, buffs, (pet, staticMode) => pet.GetAbilityValue(ability, staticMode), pet => pet.GetBuffValue(ability));

    /// <summary>Returns the factor that results from an ability. It is 1 if no pet has the ability.</summary>
    public static float GetAbilityRateValue(AttackAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        GetAbilitySumValue(ability, pets, buffs) + 1;

    public static float GetAbilityRateValue(DefendAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        GetAbilitySumValue(ability, pets, buffs) + 1;

    public static bool HasAbility(AttackAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        pets.Any(pet => pet.HasPetAbility(ability, true))
            || buffs?.Any(buff => buff.HasPetBuff(ability) || buff.HasPetAbility(ability, false)) == true;

    public static bool HasAbility(DefendAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        pets.Any(pet => pet.HasPetAbility(ability, true))
            || buffs?.Any(buff => buff.HasPetBuff(ability) || buff.HasPetAbility(ability, false)) == true;

    public static float GetScoreRate(IEnumerable<PlayerPetItem?> pets)
    {
        var rate = 1f;
        foreach (var pet in pets)
            if (pet != null) rate += pet.GetScoreRate();
        return rate;
    }

    // The next methods use the pets in the player's own decks. Only the first pets of a deck contribute abilities, but
    // all add to the score.
    IEnumerable<PlayerPetItem> GetPetsOf(BattleSides side) => side == BattleSides.Attack ? GetAttackPets() : GetDefendPets();
    IEnumerable<PlayerPetItem> GetPetsWithAbilities(BattleSides side) => GetPetsOf(side).Take(MaxEquipPetSlot);

    public float GetAbilitySumValue(AttackAbilities ability, BattleSides side) =>
        GetAbilitySumValue(ability, GetPetsWithAbilities(side), null);
    public float GetAbilitySumValue(DefendAbilities ability, BattleSides side) =>
        GetAbilitySumValue(ability, GetPetsWithAbilities(side), null);
    public float GetAbilityRateValue(AttackAbilities ability, BattleSides side) =>
        GetAbilityRateValue(ability, GetPetsWithAbilities(side), null);
    public float GetAbilityRateValue(DefendAbilities ability, BattleSides side) =>
        GetAbilityRateValue(ability, GetPetsWithAbilities(side), null);
    public bool HasAbility(AttackAbilities ability, BattleSides side, bool staticMode) =>
        GetPetsWithAbilities(side).Any(pet => pet.HasPetAbility(ability, staticMode));
    public bool HasAbility(DefendAbilities ability, BattleSides side, bool staticMode) =>
        GetPetsWithAbilities(side).Any(pet => pet.HasPetAbility(ability, staticMode));
    public float GetAbilityGoldRate(BattleSides side) => GetAbilityRateValue(AttackAbilities.AddGoldRate, side);
    public float GetScoreRate(BattleSides side) => GetScoreRate(GetPetsOf(side));
    public float GetScoreRate(BattleSides side, int petCount) => GetScoreRate(GetPetsOf(side).Take(petCount));

    /// <summary>
    /// Returns the score that an attacker has to beat. Without a high score, it depends on the level and the defending pets.
    /// </summary>
    public int GetDefendScore(PlayerHighScoreData? highScore) =>
        highScore == null ? 0 : highScore.Score > 0 ? highScore.Score : (int)(GetScoreRate(BattleSides.Defend) * highScore.ScoreBase);

    static float Sum(IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs,
        Func<PlayerPetItem, bool, float?> getAbility, Func<PlayerPetItem, float?> getBuff)
    {
        var sum = 0f;
        foreach (var pet in pets) sum += getAbility(pet, true) ?? 0;
        foreach (var buff in buffs ?? [])
        {
            sum += getBuff(buff) ?? 0;
            sum += getAbility(buff, false) ?? 0;
        }
        return sum;
    }
}

namespace Tavrik.Model;

// The sum of abilities of the pets in a game: pets have their static abilities, buffs also those of buffs.
partial class GameDataCache
{
    public static float GetAbilitySumValue(AttackAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        Sum(pets, buffs, (pet, staticMode) => pet.GetAbilityValue(ability, staticMode), pet => pet.GetBuffValue(ability));

    public static float GetAbilitySumValue(DefendAbilities ability, IEnumerable<PlayerPetItem> pets, IEnumerable<PlayerPetItem>? buffs) =>
        Sum(pets, buffs, (pet, staticMode) => pet.GetAbilityValue(ability, staticMode), pet => pet.GetBuffValue(ability));

    /// <summary>A factor; 1 changes nothing.</summary>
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

    // The same for the player's own decks. Only the abilities of a deck's first pets count, but all of them score.
    IEnumerable<PlayerPetItem> DeckOf(BattleSides side) => side == BattleSides.Attack ? GetAttackPets() : GetDefendPets();
    IEnumerable<PlayerPetItem> PetsOf(BattleSides side) => DeckOf(side).Take(MaxEquipPetSlot);

    public float GetAbilitySumValue(AttackAbilities ability, BattleSides side) => GetAbilitySumValue(ability, PetsOf(side), null);
    public float GetAbilitySumValue(DefendAbilities ability, BattleSides side) => GetAbilitySumValue(ability, PetsOf(side), null);
    public float GetAbilityRateValue(AttackAbilities ability, BattleSides side) => GetAbilityRateValue(ability, PetsOf(side), null);
    public float GetAbilityRateValue(DefendAbilities ability, BattleSides side) => GetAbilityRateValue(ability, PetsOf(side), null);
    public bool HasAbility(AttackAbilities ability, BattleSides side, bool staticMode) =>
        PetsOf(side).Any(pet => pet.HasPetAbility(ability, staticMode));
    public bool HasAbility(DefendAbilities ability, BattleSides side, bool staticMode) =>
        PetsOf(side).Any(pet => pet.HasPetAbility(ability, staticMode));
    public float GetAbilityGoldRate(BattleSides side) => GetAbilityRateValue(AttackAbilities.AddGoldRate, side);
    public float GetScoreRate(BattleSides side) => GetScoreRate(DeckOf(side));
    public float GetScoreRate(BattleSides side, int petCount) => GetScoreRate(DeckOf(side).Take(petCount));

    /// <summary>The score that an attacker has to beat: the best so far, or what the level and the defending pets give.</summary>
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

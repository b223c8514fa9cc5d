namespace Tavrik.Model;

// Selects the defence that an attacker meets, and calculates how battles have worn the defending pets.
partial class PlayerBattleData
{
    /// <summary>Returns one of the defences with the most towers, or null if the player doesn't have enough defences yet.</summary>
    public PlayerDefenseInfo? GetRandomDefenseInfo(Random rnd)
    {
        var elected = MatchConfig.Default?.PlayerDefenseLevelCountElected ?? 0;
        return DefenseInfos == null || DefenseInfos.Count < elected ? null : ByTowers().Take(elected).ToList().GetRandomListItem(rnd);
    }

    /// <summary>Returns a random defence from the half with the most towers.</summary>
    public PlayerDefenseInfo? GetRandomDefenseInfoHigher(Random rnd)
    {
        var higher = ByTowers().Take(Math.Max(1, DefenseInfos.Count / 2)).ToList();
        return higher.Count == 1 ? higher[0] : higher.GetRandomListItem(rnd);
    }

    /// <summary>Returns the defence of a level that has the most towers.</summary>
    public PlayerDefenseInfo? GetDefenseInfo(string? level) =>
        string.IsNullOrEmpty(level) ? null : ByTowers().FirstOrDefault(info => info.Level == level);

    /// <summary>Counts how often each pet of a side was on the board or defeated. A pet that was both counts twice.</summary>
    public IEnumerable<(string Pet, int Count)> GetOnStagePetsInNotifyItems(BattleSides side) => NotifyItems
        .SelectMany(item => side switch
        {
            BattleSides.Attack => Listed(item?.OnStageAttackPets, item?.DefeatedAttackPets),
            BattleSides.Defend => Listed(item?.OnStageDefendPets, item?.DefeatedDefendPets),
            _ => [],
        })
        .GroupBy(pet => pet, (pet, listings) => (pet, listings.Count()));

    /// <summary>Recalculates the strengthening of all pets that have defended: their level, minus one for each battle.</summary>
    public List<PlayerPetItem> FixStrengthenPets()
    {
        var defences = GetOnStagePetsInNotifyItems(BattleSides.Defend).ToDictionary(pet => pet.Pet, pet => pet.Count);
        foreach (var pet in Pets)
            if (pet?.Pet != null && defences.TryGetValue(pet.Pet, out var count)) pet.Strengthen = Math.Max(0, pet.Level - count);
        return [.. Pets];
    }

    // Defences with the same number of towers keep their order.
    IOrderedEnumerable<PlayerDefenseInfo> ByTowers() => DefenseInfos.OrderByDescending(info => info.TowerCount);

    static IEnumerable<string> Listed(List<string>? onStage, List<string>? defeated) =>
        onStage == null || defeated == null ? [] : onStage.Concat(defeated).Where(pet => pet != null);
}

namespace Tavrik.Model;

// The set-ups that an attacker may meet, and the pets in them.
public partial class PlayerBattleData
{
    /// <summary>One of the best set-ups, once the player has enough of them.</summary>
    public PlayerDefenseInfo? GetRandomDefenseInfo(Random rnd)
    {
        var elected = MatchConfig.Default?.PlayerDefenseLevelCountElected ?? 0;
        return DefenseInfos == null || DefenseInfos.Count < elected ? null : ByTowers().Take(elected).ToList().GetRandomListItem(rnd);
    }

    /// <summary>One of the better half.</summary>
    public PlayerDefenseInfo? GetRandomDefenseInfoHigher(Random rnd)
    {
        var higher = ByTowers().Take(Math.Max(1, DefenseInfos.Count / 2)).ToList();
        return higher.Count == 1 ? higher[0] : higher.GetRandomListItem(rnd);
    }

    /// <summary>The best set-up of a level.</summary>
    public PlayerDefenseInfo? GetDefenseInfo(string? level) =>
        string.IsNullOrEmpty(level) ? null : ByTowers().FirstOrDefault(info => info.Level == level);

    /// <summary>How often each pet of a side was on the board or defeated; a pet that was both counts twice.</summary>
    public IEnumerable<(string Pet, int Count)> GetOnStagePetsInNotifyItems(BattleSides side) => NotifyItems
        .SelectMany(item => side switch
        {
            BattleSides.Attack => Listed(item?.OnStageAttackPets, item?.DefeatedAttackPets),
            BattleSides.Defend => Listed(item?.OnStageDefendPets, item?.DefeatedDefendPets),
            _ => [],
        })
        .GroupBy(pet => pet, (pet, listings) => (pet, listings.Count()));

    /// <summary>Gives the pets that defended the strengthenings that their battles have left them.</summary>
    public List<PlayerPetItem> FixStrengthenPets()
    {
        var defences = GetOnStagePetsInNotifyItems(BattleSides.Defend).ToDictionary(pet => pet.Pet, pet => pet.Count);
        foreach (var pet in Pets)
            if (pet?.Pet != null && defences.TryGetValue(pet.Pet, out var count)) pet.Strengthen = Math.Max(0, pet.Level - count);
        return [.. Pets];
    }

    // Equally many keep their order.
    IOrderedEnumerable<PlayerDefenseInfo> ByTowers() => DefenseInfos.OrderByDescending(info => info.TowerCount);

    static IEnumerable<string> Listed(List<string>? onStage, List<string>? defeated) =>
        onStage == null || defeated == null ? [] : onStage.Concat(defeated).Where(pet => pet != null);
}

/*
 * Keeps running counters about one player and offers two ways to raise them. AddFrom merges a
 * second record by going through the members by name, so a further long member joins the sum
 * unless its name is put in _kept. AddHotpot books a single hotpot in the total and in the counter
 * of its rarity together.
 */
namespace Tavrik.Model;

/// <summary>All statistics about a player.</summary>
[Record("bfa2af67-e4f1-48e1-8fae-48b66a743915")]
public partial class PlayerStatsInfo
{
    public long OnlineTimeSpan; // in seconds
    public long LoginTimes;
    public long ReLoginTimes;
    public long BattleRefreshTimes;
    public long BattleTimes;
    public long RevengeTimes;
    public long BattleCancelTimes;
    public long BattleDebugTimes;
    public long WinTimes;
    public long WinStar3Times;
    public long LoseTimes;
    public long ProtectedTimes;
    public long PerfectProtectedTimes;
    public long AttackGoldObtains;
    public long AttackRingObtains;
    public long DefendGoldLosts;
    public long DefendRingLosts;
    public long HotpotObtains;
    public long HotpotRareObtains;
    public long HotpotEpicObtains;
    public long HotpotLegendObtains;
    public long HotpotGrabs;
    public long HotpotRareGrabs;
    public long HotpotEpicGrabs;
    public long HotpotLegendGrabs;
    public long HotpotOpenTimes;
    public long HotpotLostTimes;
    public long HotpotProtectTimes;
    public long ExperienceIncrement;
    public long StarIncrement;
    public long RankUp;
    public long RankDown;
    public long DiamondIncome;
    public long DiamondConsume;
    public long GoldIncome;
    public long GoldConsume;
    public long RingIncome;
    public long RingConsume;
    public long PetEquipTimes;
    public long PetLevelUpTimes;
    public long PetStrengthenTimes;
    /// <summary>
    /// Stays as it is in AddFrom, which merges only long values.
    /// </summary>
    public List<string> CardUsedMost = [];
    public long HighestRank;
    public long ShopBuyCardTimes;
    public long ShopBuyStrengthenTimes;
    public long StrengthenForAttack;
    public long StrengthenForDefend;
    public long ChallengeNpcSuccessTimes;
    public long ChallengeNpcFailTimes;
    public long ShopOpenChestTimes;
    public long AdWatchTimes;
    public long CookingAds;
    public long VitalityAds;
    public long CookChestAds;
    public long SiteChestAds;
    public long StarChestAds;

    // The counters that AddFrom doesn't change.
    static readonly HashSet<string> _kept =
        [nameof(BattleDebugTimes), nameof(ChallengeNpcSuccessTimes), nameof(ChallengeNpcFailTimes), nameof(ShopOpenChestTimes)];

    /// <summary>Adds the counters of another record. Of both highest ranks, the higher one is kept.</summary>
    public void AddFrom(PlayerStatsInfo other)
    {
        ArgumentNullException.ThrowIfNull(other);
        // The names come from this record, and each is then read from both. Only this record is
        // written, so merging the same one twice counts it twice.
        foreach (var name in ObjectType.GetPropertyNames(this))
        {
            // Both values must be long. The list of cards fails this test and is skipped without
            // an error.
            if (_kept.Contains(name) || ObjectType.GetProperty(this, name) is not long own
                || ObjectType.GetProperty(other, name) is not long more) continue;
            // For example, a GoldIncome of 300 and 50 becomes 350, but a HighestRank of 12 and 9
            // stays 12.
            ObjectType.SetProperty(this, name, name == nameof(HighestRank) ? Math.Max(own, more) : own + more);
        }
    }

    /// <summary>
    /// Counts a hotpot that the player has received. <paramref name="grab"/> means that it was taken from another player.
    /// </summary>
    public void AddHotpot(string? hotpotKey, bool grab)
    {
        // If no hotpot is found, it counts as Normal, which raises the totals but no rarity
        // counter.
        var rare = DataStorage.GetObject<HotpotInfo>(hotpotKey)?.Rare ?? RareValue.Normal;
        HotpotObtains++;
        if (rare == RareValue.Rare) HotpotRareObtains++;
        if (rare == RareValue.Epic) HotpotEpicObtains++;
        if (rare == RareValue.Legend) HotpotLegendObtains++;

        // A grabbed hotpot is also an obtained one. Grabbing an Epic one raises HotpotObtains,
        // HotpotEpicObtains, HotpotGrabs and HotpotEpicGrabs by 1 each.
        if (!grab) return;
        HotpotGrabs++;
        if (rare == RareValue.Rare) HotpotRareGrabs++;
        if (rare == RareValue.Epic) HotpotEpicGrabs++;
        if (rare == RareValue.Legend) HotpotLegendGrabs++;
    }
}

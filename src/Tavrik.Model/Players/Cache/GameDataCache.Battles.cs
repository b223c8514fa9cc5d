using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The current opponent, the reports of past battles, and the protection from attacks.
partial class GameDataCache
{
    public readonly VuzEventHandle<RefreshBattleNotify> BattleRefreshed = new();
    public readonly VuzEventHandle<RefreshBattlePriceNotify> RefreshBattlePriceUpdated = new();
    public readonly VuzEventHandle<BattleNotify> BattleNotifyAdded = new();
    public readonly VuzEventHandle<RevengeStateNotify> RevengeStateUpdated = new();
    public readonly VuzEventHandle<BattleProtectEndTimeNotify> BattleProtectEndTimeUpdated = new();
    public readonly VuzEventHandle<AverageDefendTowerCountNotify> AverageDefendTowerCountUpdated = new();
    public readonly VuzEventHandle<DefenseUpdateNotify> DefenseUpdated = new();

    readonly List<BattleNotifyItem> _battleNotifyItemList = [];

    /// <summary>Returns the vitality that a level or a battle costs with the current deck.</summary>
    public int GetBattleVitiality() => GetAttackPets().Sum(pet => pet.GetSkillEnergy(PlayerSides.MySide, 0));

    /// <summary>Returns the vitality that a level costs. Some levels are free, and some developers never pay.</summary>
    public int GetLevelVitality(string level) =>
        DataStorage.GetObject<LevelBasicInfo>(level)?.VitaliltyDisabled == true || HasAuthority(DevAuthority.InfinityVitality)
            ? 0 : GetBattleVitiality();

    /// <summary>
    /// Returns the price of the next search for an opponent, in gold. It rises with each search and is reset after a while.
    /// </summary>
    public int GetRefreshBattlePrice(DateTime now)
    {
        if (Data is not { } data || MatchConfig.Default is not { } config) return 0;
        var isCounting = (now - data.RefreshBattleResetTime).TotalSeconds < config.RefreshBattleResetTimeSpan;
        return (int)(config.GetRefreshingBattlePricesObject()?.GetValue(isCounting ? data.RefreshBattleTimes : 0) ?? 0);
    }

    public void UpdateRefreshBattleTimes(int times, DateTime resetTime, int refreshGold) =>
        UpdateRefreshBattleTimes(new() { Times = times, ResetTime = resetTime, RefreshGold = refreshGold });

    public void UpdateRefreshBattleTimes(RefreshBattlePriceNotify notify)
    {
        if (Data is not { } data) return;
        (data.RefreshBattleTimes, data.RefreshBattleResetTime, data.RefreshBattleGold) =
            (notify.Times, notify.ResetTime, notify.RefreshGold);
        AnnounceChange(RefreshBattlePriceUpdated, notify, nameof(data.RefreshBattleGold),
            nameof(data.RefreshBattleResetTime), nameof(data.RefreshBattleTimes));
    }

    public void UpdateBattleMatch(BattleMatchInfo? match) => UpdateBattleMatch(new RefreshBattleNotify { Match = match! });

    public void UpdateBattleMatch(RefreshBattleNotify notify)
    {
        if (Data is not { } data) return;
        data.CurrentBattleMatch = notify.Match;
        AnnounceChange(BattleRefreshed, notify, nameof(data.CurrentBattleMatch));
    }

    public void ClearBattleMatch()
    {
        if (Data?.CurrentBattleMatch != null) UpdateBattleMatch(match: null);
    }

    /// <summary>Returns the reports of the player's attacks and defences, starting with the oldest.</summary>
    public IReadOnlyList<BattleNotifyItem> GetBattleNotifyItemsList() => _battleNotifyItemList;

    /// <summary>Replaces all reports, unless the new list is null.</summary>
    public void RebuildBattleNotifyItems(IEnumerable<BattleNotifyItem>? items)
    {
        if (items == null) return;
        _battleNotifyItemList.Clear();
        _battleNotifyItemList.AddRange(items.Where(item => item != null));
    }

    public void AddBattleNotify(BattleNotifyItem? item)
    {
        if (item == null) return;
        _battleNotifyItemList.Add(item);
        var surplus = _battleNotifyItemList.Count - (MatchConfig.Default?.NotifyItemMax ?? MaxListSize);
        if (surplus > 0) _battleNotifyItemList.RemoveRange(0, surplus);
        AnnounceChange(BattleNotifyAdded, new() { Notify = item }, nameof(Data.BattleNotifyItems));
    }

    public IEnumerable<BattleNotifyItem> FindBattleNotifyItems(long playerId, string? levelKey) => _battleNotifyItemList.Where(item =>
        item.BattleType == BattleNotifyTypes.Defend && item.Replay?.PlayerId == playerId && item.Level == levelKey);

    public BattleNotifyItem? FindBattleNotifyItem(long playerId, string? levelKey) =>
        FindBattleNotifyItems(playerId, levelKey).FirstOrDefault();

    /// <summary>Stores that a revenge has started. It counts for all attacks by this player on this level.</summary>
    public void UpdateRevengeState(long playerId, string levelKey, DateTime revengeEndTime) =>
        UpdateRevengeState(new() { PlayerId = playerId, Level = levelKey, RevengeStarted = true, RevengeEndTime = revengeEndTime });

    public void UpdateRevengeState(RevengeStateNotify notify)
    {
        foreach (var item in FindBattleNotifyItems(notify.PlayerId, notify.Level))
            (item.RevengeStarted, item.RevengeEndTime) = (notify.RevengeStarted, notify.RevengeEndTime);
        AnnounceChange(RevengeStateUpdated, notify, nameof(Data.BattleNotifyItems));
    }

    public void UpdateProtectionEndTime(DateTime endTime) => UpdateProtectionEndTime(new BattleProtectEndTimeNotify { EndTime = endTime });

    public void UpdateProtectionEndTime(BattleProtectEndTimeNotify notify)
    {
        if (Data is not { } data) return;
        data.BattleProtectEndTime = notify.EndTime;
        AnnounceChange(BattleProtectEndTimeUpdated, notify, nameof(data.BattleProtectEndTime));
    }

    public bool IsInBattleProtectingTime(DateTime now) => Data?.BattleProtectEndTime > now;

    public void UpdateAverageDefendTowerCount(int average, int min, int max) =>
        UpdateAverageDefendTowerCount(new() { Average = average, Min = min, Max = max });

    public void UpdateAverageDefendTowerCount(AverageDefendTowerCountNotify notify)
    {
        if (Data is not { } data) return;
        (data.AverageDefendTowerCount, data.DefendTowerMin, data.DefendTowerMax) = (notify.Average, notify.Min, notify.Max);
        AnnounceChange(AverageDefendTowerCountUpdated, notify, nameof(data.AverageDefendTowerCount),
            nameof(data.DefendTowerMin), nameof(data.DefendTowerMax));
    }

    /// <summary>Only notifies listeners, because the defences are stored on the server.</summary>
    public void UpdateDefense(DefenseUpdateNotify notify)
    {
        if (notify?.DefenseInfo != null) AnnounceChange(DefenseUpdated, notify);
    }
}

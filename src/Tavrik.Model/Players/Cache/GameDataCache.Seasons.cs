/*
 * Compares the player's season record and count of watched advertisements with the settings, and
 * replaces both when they change. The overloads that take plain values wrap them in a notification
 * and pass it to the overload that takes one, so both ways lead through the same code. That
 * overload changes the record first and then calls AnnounceChange, so handlers already find the
 * new values in Data. Before the login it does nothing and raises no event.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's progress in the season, and the advertisements that the player can watch each day.
partial class GameDataCache
{
    public readonly VuzEventHandle<SeasonDataNotify> SeasonDataUpdated = new();
    public readonly VuzEventHandle<AdViewTimesNotify> AdViewTimesUpdated = new();

    public bool CanClaimSeasonLevelReward() => CanClaimSeasonLevel(Data?.SeasonData?.ClaimedLevel);
    public bool CanClaimSeasonLevelRewardEx() => CanClaimSeasonLevel(Data?.SeasonData?.ClaimedLevelEx);

    /// <summary>
    /// A comparison with null is false, so nothing can be claimed before the login, without season
    /// data or without settings. The claimed level must be below both the level reached and the
    /// number of rewards: with level 5 and 4 rewards, 3 passes, but 4 doesn't.
    /// </summary>
    bool CanClaimSeasonLevel(int? claimed) => claimed < Data?.SeasonData?.Level && claimed < SeasonConfig.Default?.ExpRewards.Count;

    public bool CanClaimSeasonChestReward() =>
        Data != null && SeasonConfig.Default is { } config && GetInventoryItemCount(config.ChestInventoryItem) >= config.ChestItemCount;

    public void UpdateSeasonData(PlayerSeasonData data) => UpdateSeasonData(new SeasonDataNotify { Data = data });

    public void UpdateSeasonData(SeasonDataNotify notify)
    {
        if (Data is not { } data) return;
        // A notification without data resets the season to an empty record instead of null.
        data.SeasonData = notify.Data ?? new();
        AnnounceChange(SeasonDataUpdated, notify, nameof(data.SeasonData));
    }

    int MaxAdViewTimes => GetAdsConfig()?.MaxAdsViewTimesDaily ?? 0;

    /// <summary>
    /// Whether the player can watch another advertisement today. This allows one more than
    /// <see cref="RestAdViewTimes"/> says.
    /// </summary>
    public bool CanViewAds => Data?.AdViewTimesDaily <= MaxAdViewTimes;
    public int RestAdViewTimes => Math.Max(MaxAdViewTimes - (Data?.AdViewTimesDaily ?? 0), 0);

    /// <summary>
    /// Passes on the new total and not the increase, so applying the same notification twice leaves
    /// the count unchanged.
    /// </summary>
    public void AddAdViewTimes() => UpdateAdViewTimes((Data?.AdViewTimesDaily ?? 0) + 1);
    public void UpdateAdViewTimes(int viewTimes) => UpdateAdViewTimes(new AdViewTimesNotify { ViewTimes = viewTimes });

    public void UpdateAdViewTimes(AdViewTimesNotify notify)
    {
        if (Data is not { } data) return;
        data.AdViewTimesDaily = notify.ViewTimes;
        AnnounceChange(AdViewTimesUpdated, notify, nameof(data.AdViewTimesDaily));
    }
}

namespace Tavrik.Server;

partial class Player
{
    /// <summary>The settings of all rewards for advertisements, or null if there is no network that shows any.</summary>
    public AdsConfig? Ads => GetSocialConfig() is { Platform: not AdsPlatforms.None } ? GetAdsConfig() : null;

    /// <summary>
    /// Counts an advertisement that the player has watched, or refuses the request. Nothing proves that they really have
    /// watched it, so each reward has to count one.
    /// </summary>
    /// <param name="isOffered">Whether the game offers an advertisement for this reward.</param>
    /// <param name="isLimited">Whether the reward is refused after the last advertisement of the day.</param>
    public void CountAd(bool isOffered, bool isLimited = false)
    {
        if (!isOffered) throw new TavrikException(TavrikStatusCode.RequireAds);
        if (isLimited && !CanViewAds) throw new TavrikException(TavrikStatusCode.MaxAdsViewTimesReach);
        AddAdViewTimes();
        Stats.AdWatchTimes++;
    }
}

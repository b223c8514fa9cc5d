/*
 * Holds the switches and amounts of the rewards for advertisements, and names the networks and the
 * occasions. Most rewards pair an Enabled flag with a rate, count or index. The flags are false
 * unless set.
 */
namespace Tavrik.Model;

/// <summary>The settings of all rewards for watching advertisements.</summary>
[Record("9e9c271d-7d5c-492f-82a1-a9ee449aaa83"), Singleton]
public partial class AdsConfig
{
    public int MaxAdsViewTimesDaily;
    public bool VitalityRecoverEnabled;
    public int VitalityRecoverCount;
    public bool LevelAdditionEnabled;
    public float LevelAdditionRate;
    public bool RespawnEnabled;
    public bool AdShopChestEnabled;
    public bool AdShopPromotionVisible;
    public bool SiteChestAdditionEnabled;
    public float SiteChestAdditionRate;
    public bool StarChestAdditionEnabled;
    public int StarChestAdditionIndex;
    public bool CookingSpeedUpEnabled;
    public int CookingSpeedUpM;
    public float CookChestAdditionRate;
    public bool CookChestAdditionEnabled;
    public bool SeasonRewardExEnabled;
}

/// <summary>The networks that provide advertisements.</summary>
[Record("e5985dd9-d5e5-4a5f-8d7c-6e63ec36cff8")]
public enum AdsPlatforms
{
    /// <summary>
    /// SocialConfig returns the network of the player's language if it has an entry, even if that
    /// entry says None. Only a missing entry falls back to the general one.
    /// </summary>
    None, ChuanShanJia, IronSource, AdTiming, Custom,
}

/// <summary>The reason for watching an advertisement.</summary>
[Record("f4b7b3be-7c7b-461b-b0e0-cc8ea66a2e7f")]
public enum WatchAdIntent
{
    /// <summary>
    /// There is no None here, so an unset value reads as ViewAdCookingSpeedUp.
    /// </summary>
    ViewAdCookingSpeedUp, ViewAdStarChest, ViewAdSeasonLevelRewardEx, ViewAdVitalityRecover, ViewAdRespawn,
    ViewAdOpenShopChest, ViewAdSiteChestAddition, ViewAdMainLevelAddition, ViewAdQuestAddition,
}

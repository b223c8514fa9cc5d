/*
 * Holds the identifiers under which the game's advertisements are known to two networks.
 * TouTiaoConfig has three texts for each occasion: a name, a code and a separate code with the
 * suffix _IOS. Whether an occasion is switched on is not kept here but in AdsConfig, and
 * SocialConfig picks the network.
 */
namespace Tavrik.Model;

/// <summary>The names and codes of the game's advertisements in one network.</summary>
[Record("935a7596-3007-4508-b742-b70194144dfc"), Singleton]
public partial class TouTiaoConfig
{
    public string VitalityRecoverName;
    public string VitalityRecoverCodeId;
    public string VitalityRecoverCodeId_IOS;
    public string CookingSpeedUpName;
    public string CookingSpeedUpCodeId;
    public string CookingSpeedUpCodeId_IOS;
    public string CookChestAdditionName;
    public string CookChestAdditionCodeId;
    public string CookChestAdditionCodeId_IOS;
    public string SiteChestAdditionName;
    public string SiteChestAdditionCodeId;
    public string SiteChestAdditionCodeId_IOS;
    public string StarChestAdditionName;
    public string StarChestAdditionCodeId;
    public string StarChestAdditionCodeId_IOS;
    public string AdShopChestName;
    public string AdShopChestCodeId;
    public string AdShopChestCodeId_IOS;
    public string RespawnName;
    public string RespawnCodeId;
    public string RespawnCodeId_IOS;
    public string SeasonRewadExName;
    public string SeasonRewardExCodeId;
    public string SeasonRewardExCodeId_IOS;
    /// <summary>
    /// Unlike the occasions above, this one has no Enabled switch in AdsConfig.
    /// </summary>
    public string InterstitialName;
    public string InterstitialCodeId;
    public string InterstitialCodeId_IOS;
}

/// <summary>The game's key in another network.</summary>
[Record("90cefa29-ad7a-45fd-bf11-eaf239b51b0e"), Singleton]
public partial class IronSourceConfig
{
    /// <summary>
    /// One key serves the whole network here, without names or codes for single occasions.
    /// </summary>
    public string AppKey;
}

using System.Globalization;

namespace Tavrik.Model;

/// <summary>The settings for sharing, invitations and the network that provides advertisements.</summary>
[Record("e64eb28d-96ba-4616-b790-65d945910ce8"), Singleton]
public partial class SocialConfig
{
    public AdsPlatforms Platform;
    public List<LanguageAdsConfig> LanguageAds = [];
    public bool SocialShareEnabled;
    public List<string> SocialShareNewCardUrlPatterns = [];
    public string InvitationAppUrl;
    public string InvitaionPrefix;
    public string InvitaionSuffix;
    public RewardInfo BeginnerGiftReward;

    public AdsPlatforms GetAdsPlatform(LanguageCodes language) =>
        LanguageAds.Find(ads => ads?.LanguageCode == language)?.Platform ?? Platform;

    public AdsPlatforms GetAdsPlatform(string? language) =>
        Enum.TryParse<LanguageCodes>(language, out var code) ? GetAdsPlatform(code) : Platform;

    /// <summary>Returns the address that players share to show a new card, or null without a valid pattern.</summary>
    public string? GetSocialShareNewCardUrl(string cardKey, Random rnd)
    {
        var pattern = SocialShareNewCardUrlPatterns.GetRandomListItem(rnd);
        if (string.IsNullOrEmpty(pattern)) return null;
        try
        {
            return string.Format(CultureInfo.InvariantCulture, pattern, cardKey);
        }
        catch (FormatException)
        {
            Logs.LogWarning("Malformed address pattern: " + pattern);
            return null;
        }
    }
}

/// <summary>The network that provides advertisements for one language.</summary>
[Record("41ccfca6-ea08-49b7-a272-a0ccac187603")]
public partial class LanguageAdsConfig
{
    public LanguageCodes LanguageCode;
    public string Category;
    public AdsPlatforms Platform;
}

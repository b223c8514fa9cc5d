using System.Globalization;

namespace Tavrik.Model;

/// <summary>Sharing, invitations, and which advertisements are shown.</summary>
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

    /// <summary>The address of the card's picture; null without a valid pattern.</summary>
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

/// <summary>The advertisements shown in one language.</summary>
[Record("41ccfca6-ea08-49b7-a272-a0ccac187603")]
public partial class LanguageAdsConfig
{
    public LanguageCodes LanguageCode;
    public string Category;
    public AdsPlatforms Platform;
}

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
}

/// <summary>The advertisements shown in one language.</summary>
[Record("41ccfca6-ea08-49b7-a272-a0ccac187603")]
public partial class LanguageAdsConfig
{
    public LanguageCodes LanguageCode;
    public string Category;
    public AdsPlatforms Platform;
}

namespace Tavrik.Model;

/// <summary>Everything that is counted about a player.</summary>
[Record("bfa2af67-e4f1-48e1-8fae-48b66a743915")]
public partial class PlayerStatsInfo
{
    public long OnlineTimeSpan;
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
}

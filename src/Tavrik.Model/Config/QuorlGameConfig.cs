namespace Tavrik.Model;

/// <summary>The settings of the whole game.</summary>
[Record("55b4f5b4-b8b2-4eb5-b727-9e44c777df64"), Singleton]
public partial class QuorlGameConfig
{
    [Key<ValueLevelUpInfo>] public string CoreRate;
    [Key<ValueLevelUpInfo>] public string OpenEquipPetSlotLevel;
    [Key<ValueLevelUpInfo>] public string OpenEquipPetSlotPrices;
    [Key<ValueLevelUpInfo>] public string HotpotSlotOpenLevels;
    [Key<ValueLevelUpInfo>] public string HotpotSlotOpenPrices;
    [Key<ValueLevelUpInfo>] public string CookingSlotOpenLevels;
    [Key<ValueLevelUpInfo>] public string CookingSlotOpenPrices;
    [Key<CardLevelUpInfo>] public string CardLevelUpNormal;
    [Key<CardLevelUpInfo>] public string CardLevelUpRare;
    [Key<CardLevelUpInfo>] public string CardLevelUpEpic;
    [Key<CardLevelUpInfo>] public string CardLevelUpLegend;
    public int MaxLegendCard;
    public List<int> GoldBuyingChestPrices = [];
    public int ChallengeChestStar;
    public int TimerChestHours;
    [Key<RewardPool>] public string ChallengeChestReward;
    [Key<RewardPool>] public string TimerChestReward;
    [Key<RewardPool>] public string GoldChestReward;
    [Key<RewardPool>] public string LevelChestReward;
    public List<string> RingChestRewards = [];
    public int GoldClearLostHotpot;
    public float HotpotGoldRate;
    public List<int> HotpotLostRemainGold = [];
    public int TVRefreshTimeSpan;
    public int TVRefreshLookBackTimeSpan;
    public int TVItemMax;
    [Key<StickInfo>] public string DefaultStick;
    [Key<StickInfo>] public string Lv0BranchStick;
    public float DebugTimeScale;
    public bool DebugUnlimitedVitality;
    public int AchievementRefreshHours;
    public int MagicItemCardNum;
    public int MainLevelMax;
    public List<ShopCardStrengthenPrice> MyCardStrengthen = [];
    public bool EnableTutorial;
}

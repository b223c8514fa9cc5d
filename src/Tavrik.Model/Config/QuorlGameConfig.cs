/*
 * Gathers the game-wide settings in one singleton record and answers lookups on them. Fields with
 * a Key attribute hold ids, which the Get…Object methods turn into records that may be null.
 * Lookups by rarity go through GetCardLevelUpInfo or GetCardStrengthenPrices, and the small
 * getters on top of these replace a missing record with 0. Timer durations are divided by
 * TimeScale, so one setting speeds them up together.
 */
namespace Tavrik.Model;

/// <summary>The settings of the whole game.</summary>
[Record("55b4f5b4-b8b2-4eb5-b727-9e44c777df64"), Singleton]
public partial class QuorlGameConfig
{
    public const bool Option_CookingBattleMode = false;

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
    /// <summary>
    /// The position in this list is the numeric value of the rarity, so the entries must keep the
    /// order of RareValue.
    /// </summary>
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

    /// <summary>
    /// A rarity without a case gives null, which the three getters below turn into 0, so their
    /// callers can't tell a missing record from a setting of 0.
    /// </summary>
    public CardLevelUpInfo? GetCardLevelUpInfo(RareValue rare) => rare switch
    {
        RareValue.Normal => GetCardLevelUpNormalObject(),
        RareValue.Rare => GetCardLevelUpRareObject(),
        RareValue.Epic => GetCardLevelUpEpicObject(),
        RareValue.Legend => GetCardLevelUpLegendObject(),
        _ => null,
    };

    public int GetHotpotPeriodic(RareValue rare) => GetCardLevelUpInfo(rare)?.HotpotPeriodic ?? 0;
    public int GetCardPeriodic(RareValue rare) => GetCardLevelUpInfo(rare)?.CardPeriodic ?? 0;
    public int GetCardHotpotPoints(RareValue rare) => GetCardLevelUpInfo(rare)?.CardHotpotPoints ?? 0;

    /// <summary>Returns the character level that a pet slot requires.</summary>
    public int GetOpenEquipPetSlotLevel(int openIndex) => (int)(GetOpenEquipPetSlotLevelObject()?.GetValue(openIndex) ?? 0);

    /// <summary>Returns the total price of several pet slots, in gold.</summary>
    public int GetOpenEquipPetSlotPrice(int openIdx, int count)
    {
        var prices = GetOpenEquipPetSlotPricesObject();
        var sum = 0f;
        // Slots from openIdx on are added, so openIdx 2 and count 3 read the entries 2, 3 and 4.
        // Without a table, or with a count of 0 or less, the price stays 0.
        for (var i = 0; prices != null && i < count; i++) sum += prices.GetValue(openIdx + i);
        // Only the total is cut to a whole number, so two prices of 10.5 cost 21, not 20.
        return (int)sum;
    }

    /// <summary>
    /// The first entry of a rarity wins, so a later duplicate has no effect. Null entries are
    /// skipped.
    /// </summary>
    public ShopCardStrengthenPrice? GetCardStrengthenPrices(RareValue rare) => MyCardStrengthen.Find(price => price?.Rare == rare);

    public int GetStrengthenRing(RareValue rare, int cardLv) => GetCardStrengthenPrices(rare)?.GetPrice(cardLv) ?? 0;

    /// <summary>Returns the cooldown after a strengthening, in seconds.</summary>
    public int GetStrengthenCD(RareValue rare) => GetCardStrengthenPrices(rare)?.CoolDown ?? 0;

    /// <summary>Returns the gold that the player gets in place of a stolen hotpot.</summary>
    public int GetHotpotLostRemainGold(RareValue rare) =>
        Enum.IsDefined(rare) ? HotpotLostRemainGold.GetListItemMinMax((int)rare) : GoldClearLostHotpot;

    /// <summary>
    /// Levels count from 1 but the list from 0, so level 1 takes the first entry, and levels beyond
    /// the list take the last.
    /// </summary>
    public RewardPoolEx? GetRingChestRewardPool(int charLevel) =>
        DataStorage.GetObject<RewardPoolEx>(RingChestRewards.GetListItemMinMax(charLevel - 1));

    /// <summary>The speed of all timers, which tests can raise. Without a valid setting, it is 1.</summary>
    public float TimeScale => DebugTimeScale > 0 ? DebugTimeScale : 1;

    /// <summary>Returns the real duration of a timer. If timers run at another speed, it is rounded down to whole seconds.</summary>
    public TimeSpan GetTimeSpan(TimeSpan timeSpan) =>
        TimeScale == 1 ? timeSpan : TimeSpan.FromSeconds((int)(timeSpan.TotalSeconds / TimeScale));

    /// <summary>
    /// Keeps fractions, unlike the overload above: at speed 4, 10 seconds become 2.5 here but 2
    /// there.
    /// </summary>
    public float GetTimeSpan(float seconds) => seconds / TimeScale;

    /// <summary>
    /// At speed 1 the value skips the division, as a float can't hold every large int exactly.
    /// </summary>
    public int GetWholeSeconds(int seconds) => TimeScale == 1 ? seconds : (int)(seconds / TimeScale);
}

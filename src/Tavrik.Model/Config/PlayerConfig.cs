namespace Tavrik.Model;

/// <summary>The settings of all players, such as their first data, their character levels and their limits.</summary>
[Record("5146cb40-db25-423a-aabe-e0d47c4f0013"), Singleton]
public partial class PlayerConfig
{
    public ulong PlayerIdBegin;
    [Key<GameData>] public string GameInitData;
    public List<CharacterLevelConfig> CharacterLevelConfigs = [];
    public List<CardProfession> CardDeckProfessions = [];
    [Key<NewCardRateConfig>] public string DefaultNewCardConfig;
    public int MaxNewCardDaily;
    public List<string> TutorialChallangeLevels = [];
    public List<HotpotSlotItem> TutorialHotpots = [];
    public int VitalityRecoverTime;
    public int VitalityRecoverNum;
    public int BattleVitality;
    public int MaxMailCount;
    public int MaxCardCeckCount;
    public int ProtectionCatCdHour;
    public int GoldCatStorageMaxTimes;
    public int RingCatStorageMaxTimes;
    public int CurrencyBankingMax;
    public int CurrencyBankingStorageMax;
    public List<ChallengeCatConfig> ChallengeCatConfigs = [];

    public int CharacterLevelMax => CharacterLevelConfigs.Count;

    /// <summary>Returns the settings of a character level, or null if there is no such level.</summary>
    public CharacterLevelConfig? GetCharLevelConfig(int level) => CharacterLevelConfigs.GetListItemSafe(level - 1);

    /// <summary>Returns the settings of a character level, or of the nearest one if there is no such level.</summary>
    public CharacterLevelConfig? GetCharLevelConfigMinMax(int level) => CharacterLevelConfigs.GetListItemMinMax(level - 1);

    public int GetPlayerGameStepLimit(int level) => GetCharLevelConfigMinMax(level)?.GameStep ?? 10;
    public int GetPlayerGameStepShield(int level) => GetCharLevelConfigMinMax(level)?.StepShield ?? 10;

    public bool ContainsTutorialChallengeLevel(string? key) => !string.IsNullOrEmpty(key) && TutorialChallangeLevels.Contains(key);
}

/// <summary>One stage of the challenge chest, with its requirements and its diamonds.</summary>
[Record("2dda74c6-9ad5-4e67-830b-0e5b58bff759")]
public partial class ChallengeCatConfig
{
    public int CharacterLevel;
    public int Star;
    public int DiamondMin;
    public int DiamondMax;
}

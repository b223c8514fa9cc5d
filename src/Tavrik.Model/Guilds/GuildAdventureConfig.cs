using Tavrik.Model;

namespace Tavrik.GuildModel;

/// <summary>The settings of guild adventures, such as their times, difficulties and rewards.</summary>
[Record("a3fe8b09-ec76-47c7-a804-588ec23c9094"), Singleton]
public partial class GuildAdventureConfig
{
    public int AdventureDurationH;
    public int GameStartDurationH;
    public int OneActionDurationS;
    public int OneActionEndDurationS;
    public GuildAdventureDifficultyConfig ConfigEasy;
    public GuildAdventureDifficultyConfig ConfigNormal;
    public GuildAdventureDifficultyConfig ConfigHard;
    public GuildAdventureDifficultyConfig ConfigVeryHard;
    [Key<ValueLevelUpInfo>] public string RewardAmountByRanking;
    [Key<ValueLevelUpInfo>] public string GoldRewardRate;

    public GuildAdventureDifficultyConfig? GetDifficultyConfig(LevelDifficulty difficulty) => difficulty switch
    {
        LevelDifficulty.Easy => ConfigEasy,
        LevelDifficulty.Normal => ConfigNormal,
        LevelDifficulty.Hard => ConfigHard,
        LevelDifficulty.VeryHard => ConfigVeryHard,
        _ => null,
    };

    /// <summary>Returns the reward of a player. It depends on their place in the ranking.</summary>
    public RewardPoolEx? GetReward(GameDataCache cache, int playRanking, LevelDifficulty difficulty) =>
        GetDifficultyConfig(difficulty)?.GetReward(cache, playRanking, GetRewardAmountByRankingObject(), GetGoldRewardRateObject());
}

/// <summary>The defence and the rewards of guild adventures with one difficulty.</summary>
[Record("1ce03dee-359f-4a4b-b649-6d8e571bf7c4")]
public partial class GuildAdventureDifficultyConfig
{
    public int MaxTowerStack;
    public int CardLevel;
    public int GoldReward;
    public int DiamondReward;
    public int RingReward;
    public int CardNormalReward;
    public int CardRareReward;
    public int CardEpicReward;

    /// <summary>
    /// Returns the reward for a place in the ranking. The gold also depends on the character level. Without the tables,
    /// the amounts aren't scaled.
    /// </summary>
    public RewardPoolEx GetReward(GameDataCache cache, int playRanking, ValueLevelUpInfo? rankingLevelUp, ValueLevelUpInfo? goldLevelUp)
    {
        var rate = rankingLevelUp?.GetValue(playRanking) ?? 1;
        var goldRate = goldLevelUp?.GetValue((cache.Data?.CharacterLevel ?? 1) - 1) ?? 1;
        int Scale(int amount) => (int)(rate * amount);

        var gold = (int)(goldRate * (rate * GoldReward));
        var item = new RewardPoolExItem
        {
            GoldMin = gold, GoldMax = gold,
            DiamondMin = Scale(DiamondReward), DiamondMax = Scale(DiamondReward),
            RingMin = Scale(RingReward), RingMax = Scale(RingReward),
            PetCardCount = Scale(CardNormalReward + CardRareReward + CardEpicReward),
            PetCardMinR = Scale(CardRareReward),
            PetCardMinSR = Scale(CardEpicReward),
            PetCardTypeMax = new[] { CardNormalReward, CardRareReward, CardEpicReward }.Count(cards => cards >= 1),
        };
        return new RewardPoolEx
        {
            Rare = RareValue.Epic, PoolItems = [item], PoolSegmentBy = SegmentalBasis.ByCharacterLevel,
            NewCardConfig = PlayerConfig.Default?.DefaultNewCardConfig!,
        };
    }
}

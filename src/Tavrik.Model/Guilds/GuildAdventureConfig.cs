using Tavrik.Model;

namespace Tavrik.GuildModel;

/// <summary>How long the adventures of guilds take and what they give.</summary>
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

    /// <summary>What a player gets for his place in the ranking.</summary>
    public RewardPoolEx? GetReward(GameDataCache cache, int playRanking, LevelDifficulty difficulty) =>
        GetDifficultyConfig(difficulty)?.GetReward(cache, playRanking, GetRewardAmountByRankingObject(), GetGoldRewardRateObject());
}

/// <summary>What one difficulty means.</summary>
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
    /// The rewards, scaled by the place in the ranking and the gold by the character level too; without a table not at all.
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

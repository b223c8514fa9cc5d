namespace Tavrik.Server;

// The season rises with the character's experience.
partial class Player
{
    /// <summary>Adds what the season's chest is opened with.</summary>
    public void DrawSeasonItems(RewardInfo reward, ValueRangeInfo? range)
    {
        if (range?.GetRandomValue(Random) is > 0 and var count) reward.AddInventoryItem(SeasonConfig.Default!.ChestInventoryItem, count);
    }

    void GiveSeasonExperience(int amount)
    {
        var (season, levels) = (Data.SeasonData, SeasonConfig.Default!.ExpRewards);
        var experience = (long)season.Experience + amount;
        while (season.Level < levels.Count && experience >= levels[season.Level].Experience)
            experience -= levels[season.Level++].Experience;
        season.Experience = int.CreateSaturating(experience);
        UpdateSeasonData(season);
    }

    /// <summary>Claims go from level to level: one that lacks such a reward counts as claimed, or nothing after it ever could be.</summary>
    public void SkipSeasonLevels()
    {
        var (season, levels) = (Data.SeasonData, SeasonConfig.Default!.ExpRewards);
        while (season.ClaimedLevel < levels.Count && levels[season.ClaimedLevel].Reward == null) season.ClaimedLevel++;
        while (season.ClaimedLevelEx < levels.Count && levels[season.ClaimedLevelEx].RewardEx == null) season.ClaimedLevelEx++;
    }
}

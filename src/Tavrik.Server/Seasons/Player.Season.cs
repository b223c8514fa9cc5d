namespace Tavrik.Server;

// The season's level rises with the same experience as the player's.
partial class Player
{
    /// <summary>Adds some of the items that open the season's chest.</summary>
    public void DrawSeasonItems(RewardInfo reward, ValueRangeInfo? range)
    {
        if (range?.GetRandomValue(Random) is > 0 and var count)
            reward.AddInventoryItem(SeasonConfig.Default!.ChestInventoryItem, count);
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

    /// <summary>
    /// Marks levels without a reward as claimed. Rewards must be claimed in order, so these levels would block all later ones.
    /// </summary>
    public void SkipSeasonLevels()
    {
        var (season, levels) = (Data.SeasonData, SeasonConfig.Default!.ExpRewards);
        // A damaged file can contain negative levels. With them, the player could never log in again.
        season.Level = Math.Max(season.Level, 0);
        season.ClaimedLevel = Math.Max(season.ClaimedLevel, 0);
        season.ClaimedLevelEx = Math.Max(season.ClaimedLevelEx, 0);
        while (season.ClaimedLevel < levels.Count && levels[season.ClaimedLevel].Reward == null) season.ClaimedLevel++;
        while (season.ClaimedLevelEx < levels.Count && levels[season.ClaimedLevelEx].RewardEx == null) season.ClaimedLevelEx++;
    }
}

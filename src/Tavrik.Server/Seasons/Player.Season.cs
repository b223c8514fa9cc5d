namespace Tavrik.Server;

partial class Player
{
    /// <summary>Adds what the season's chest is opened with.</summary>
    public void DrawSeasonItems(RewardInfo reward, ValueRangeInfo? range)
    {
        if (range?.GetRandomValue(Random) is > 0 and var count) reward.AddInventoryItem(SeasonConfig.Default!.ChestInventoryItem, count);
    }
}

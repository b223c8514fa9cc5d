namespace Tavrik;

// The player's data, and rewards from a game that the home page still has to show.
partial class Rexes
{
    /// <summary>The player's data. Its listeners are notified after each login and when a scene opens.</summary>
    public static readonly VuzPropertyCached<GameData?> GameData = new(VuzTree.Global, GameDataCache.Vuz_GameData);

    public static readonly VuzPropertyCached<RewardInfo?> DelayRewards = new(VuzTree.Global, "Delay.Rewards");
    public static readonly VuzPropertyCached<int> DelayStar = new(VuzTree.Global, "Delay.Star");
    public static readonly VuzPropertyCached<int> DelayRank = new(VuzTree.Global, "Delay.Rank");
}

namespace Tavrik;

// Statistics and advertisements.
partial class Rexes
{
    public static readonly VuzAction<string, Dictionary<string, object>?> AddStat = new(VuzTree.Global, "Stat.AddStat");
    public static readonly VuzAction<string, string, Dictionary<string, object>?> AddCustomStat = new(VuzTree.Global, "Stat.AddCustomStat");
    public static readonly VuzAction<PlayerPetItem> OnCardUpgraded = new(VuzTree.Global, "Stat.OnCardUpgraded");
    public static readonly VuzAction<GameResults, int> OnPvpResult = new(VuzTree.Global, "Stat.OnPvpResult");
    public static readonly VuzAction<GameResults> OnStageResult = new(VuzTree.Global, "Stat.OnStageResult");

    /// <summary>
    /// Offers the player to continue a lost game after an advertisement. The callback receives whether they have
    /// watched it to the end.
    /// </summary>
    public static readonly VuzAction<Action<bool>> HandleAdRespawn = new(VuzTree.Global, "Ads.HandleAdRespawn");
}

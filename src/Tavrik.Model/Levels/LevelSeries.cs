namespace Tavrik.Model;

/// <summary>A series of levels: an island of the main line, or a row of side levels.</summary>
[Record("c6f4441f-f830-40e0-ae6e-cf637e73e8fe")]
public partial class LevelSeries
{
    public string Icon;
    public RewardInfo FixedReward;
    [Key<RewardPool>] public string ExtraReward;
    public ChestQuality ChestQuality;
    public List<RareRate> NewCardRates = [];

    /// <summary>The keys of the levels that name this series, in their order of play.</summary>
    [NotInRecord] public List<string> LevelCaches = [];

    public static void CreateCache()
    {
        foreach (var series in DataStorage.GetObjects<LevelSeries>()) series.LevelCaches.Clear();
        foreach (var (id, level) in CurrentRecords.Of<LevelBasicInfo>()) level.GetSeriesObject()?.LevelCaches.Add(id);
    }
}

using Tavrik.Model;

namespace Tavrik.GuildModel;

/// <summary>The additional settings of a level that is used for guild adventures.</summary>
[Record("2ec1d202-18f2-4888-bb1b-d49c302a4106")]
public partial class GuildAdventureLevelInfo
{
    public int TowerCount;

    static readonly ResettableValue<ILookup<LevelDifficulty, string>> _levels = new();

    public static void CreateCache() => _levels.Value = CurrentRecords.Of<GuildAdventureLevelInfo>()
        .Select(entry => (entry.Id, Level: DataStorage.GetObject<LevelBasicInfo>(entry.Id)))
        .Where(entry => entry.Level != null)
        .ToLookup(entry => entry.Level!.Diffculty, entry => entry.Id);

    /// <summary>Returns a random level with the given difficulty.</summary>
    public static string? GetRandomLevel(LevelDifficulty difficulty, Random rnd) =>
        _levels.Value?[difficulty].ToList().GetRandomListItem(rnd);
}

using System.Text.Json.Nodes;
using System.Xml.Linq;

namespace Tavrik.Data;

public static partial class ContentSources
{
    // Each level's full score is defined with its board; the share that a star needs is the same for all levels.
    static void FillStarScores(JsonObject document, XElement board)
    {
        var records = document["DataCollection"]!.AsArray().SelectMany(table => table!["Data"]!.AsArray())
            .SelectMany(entry => entry!["Component"]!.AsArray().Select(record => (Key: (string)entry["Key"]!, Record: record!.AsObject())))
                .ToLookup(entry => (string)entry.Record[TypeName]!);
        var stars = records[typeof(BattleConfig).FullName!].First().Record;
        var fullScores = board.Elements("Level").Elements()
            .ToDictionary(level => (string)level.Element("Key")!, level => (int?)level.Element("WinStarThree") ?? 0);

        foreach (var (key, level) in records[typeof(LevelBasicInfo).FullName!])
            for (var star = 1; star <= 3; star++)
                level.TryAdd($"ScoreStar{star}",
                    (int)((float)stars[$"Star{star}Config"]!["ScoreRate"]! * fullScores.GetValueOrDefault(key)));
    }
}

using System.Text.Json.Nodes;
using System.Xml.Linq;
using Halvex.Json;

namespace Tavrik.Data;

partial class ContentSources
{
    // Each level's full score is defined with its board; the share that a star needs is the same for all levels.
    static void FillStarScores(JsonObject document, XElement board)
    {
        var records = document["DataCollection"]!.AsArray().SelectMany(table => table!["Data"]!.AsArray())
            .SelectMany(entry => entry!["Component"]!.AsArray().Select(record => (Key: (string)entry["Key"]!, Record: record!.AsObject())))
                .ToLookup(entry => (string)entry.Record[TypeName]!);
        var battles = ObjectType.Read<BattleConfig>(new JsonDataReader(records[typeof(BattleConfig).FullName!].FirstOrDefault().Record));
        var levels = ConfigFormatter.ReadArray<LevelInfo>(board.Element("Level")).ToLookup(level => level?.Key);

        foreach (var (key, record) in records[typeof(LevelBasicInfo).FullName!])
            for (var star = 1; star <= 3; star++)
                record.TryAdd($"ScoreStar{star}", battles?.GetScoreByScoreStar(star, levels[key].FirstOrDefault()?.WinStarThree ?? 0) ?? 0);
    }
}

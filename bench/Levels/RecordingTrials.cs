/*
 * Checks that recorded games can be repeated, and prints one row for each main level. Play has
 * NeighbourGame play a level with a given seed and stores the record, score and outcome in a
 * PlayerReplayItem. The won items then go through Repeat, which runs the record again and yields a
 * score to compare with the stored one.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.Tests;

namespace Bench.Levels;

/// <summary>Lets a neighbour play all main levels, as when a player starts them, and compares each win with its replay.</summary>
static class RecordingTrials
{
    public const string All = "recordings";

    const int ChefLevel = 7;

    public static void Print(int games)
    {
        _ = Content.Game;
        Console.WriteLine("level         won  same score again  actions: most");
        foreach (var level in DataStorage.GetCollection("MainLevel")!.DataIds.OfType<string>())
        {
            var wins = Enumerable.Range(0, games).Select(seed => Play(level, seed)).Where(static win => win.Cleared).ToArray();
            // Repeat gives null for a replay that isn't won, and null never equals a score, so
            // such a win counts as different.
            var same = wins.Count(win => Repeat(win) == win.Score);
            // Without a win, the sequence is empty and Max would throw, so DefaultIfEmpty supplies
            // a 0.
            var actions = wins.Select(static win => win.Record.Steps.Count).DefaultIfEmpty().Max();
            Console.WriteLine($"{level,-12} {wins.Length,4}  {same,16}  {actions,13}");
        }
    }

    static PlayerReplayItem Play(string level, int seed)
    {
        var neighbour = DataStorage.GetObjects<PlayerBattleData>().First(static neighbour => neighbour.CharacterLevel == ChefLevel);
        // The level's own cards only apply if it sets MyCardOverride. Otherwise this is null, and
        // both fallbacks below pick the neighbour's values.
        var own = DataStorage.GetObject<LevelPetSetupInfo>(level) is { MyCardOverride: true } cards ? cards : null;
        var replay = new PlayerReplayItem
        {
            PlayerCharLevel = ChefLevel,
            PlayerPets = own?.MyCards ?? neighbour.Pets,
            PlayerProfession = own?.MyProfession ?? neighbour.Profession,
            ScoreMax = DataStorage.GetObject<LevelBasicInfo>(level)!.ScoreStar3,
        };
        var result = NeighbourGame.Play(new() { Level = level, Replay = replay }, seed);
        (replay.Record, replay.Score, replay.Cleared) = (result.Record, result.Score, result.IsWon);
        return replay;
    }

    /// <summary>Returns the score of the replay, or null if it doesn't lead to a win.</summary>
    static int? Repeat(PlayerReplayItem win) => NeighbourGame.Replay(win) is { IsWon: true } again ? again.Score : null;
}

/*
 * Plays the configured solo adventure and black-iron levels with players at several points of
 * their progress, and prints one line per level, progress and play style. The public method pairs
 * levels with progress and passes on a factory that turns a seed into a game setup. The private
 * one loads the progress, has LevelTrials play one game per seed, and condenses the results.
 * Loading has to come first, because a night setup reads the player's rank level while it is being
 * created.
 */
using Halvex;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.Tests;

namespace Bench.Levels;

/// <summary>
/// Measures how often beginners, casual and skilled players win night adventures and the black-iron kitchen, both when these
/// are unlocked and some weeks later.
/// </summary>
static class ActivityTrials
{
    public const string All = "activities";

    static readonly PlayerProgress[] _nights =
    [
        new("day 2", Chef: 5, Rank: 0, PetLevel: 4, "Pet_Rabbit", "Pet_Duck", "Pet_Pig", "Pet_Otter"),
        new("day 5", Chef: 7, Rank: 60, PetLevel: 5, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat"),
        new("week 2", Chef: 8, Rank: 150, PetLevel: 6, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat"),
        new("week 3", Chef: 9, Rank: 250, PetLevel: 7, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Panda", "Pet_Cat"),
        new("week 5", Chef: 10, Rank: 400, PetLevel: 8, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Panda", "Pet_Cat"),
        new("month 2", Chef: 11, Rank: 600, PetLevel: 9, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Panda", "Pet_Cat"),
    ];

    static readonly PlayerProgress[] _blackIron =
    [
        new("day 5", Chef: 7, Rank: 60, PetLevel: 5, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat"),
        new("week 3", Chef: 9, Rank: 250, PetLevel: 7, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Panda", "Pet_Cat"),
    ];

    public static void Print(int games)
    {
        var game = Content.Game;
        Console.WriteLine("level        player             won  steps left  1/2/3 stars   longest show: median  worst");
        foreach (var level in SoloAdventureConfig.Default!.Levels)
            foreach (var progress in _nights) Print(game, level, progress, games, seed => new Night(level, seed));
        foreach (var level in BlackIronConfig.Default!.Levels)
            foreach (var progress in _blackIron) Print(game, level, progress, games, seed => new BlackIron(level, seed));
    }

    static void Print(HeadlessGame game, string level, PlayerProgress progress, int games, Func<int, QuorlGameSetup> setUp)
    {
        progress.Load();
        foreach (var style in (ReadOnlySpan<PlayStyle>)[PlayStyle.Beginner, PlayStyle.Casual, PlayStyle.Skilled])
        {
            // The array makes the games run here, one after another on the shared game. The
            // results are read several times below, and a lazy query would play the games again
            // each time.
            var trials = Enumerable.Range(0, games).Select(seed => LevelTrials.Play(game, setUp(seed), seed, style)).ToArray();
            var won = trials.Where(static trial => trial.IsWon).ToArray();
            // Shares of the won games, not of all games. Integer division rounds down, so 2 of 7
            // wins give 28 and the three numbers can add up to less than 100. The divisor of at
            // least 1 gives 0/0/0 when nothing was won.
            var stars = Enumerable.Range(1, 3).Select(star => 100 * won.Count(trial => trial.Stars == star) / Math.Max(won.Length, 1));
            // Only the longest wait of each game counts. After sorting, the middle entry is the
            // median (the sixth of ten games) and the last one is the worst.
            var waits = trials.Select(static trial => trial.WaitingTimes.Max()).Order().ToArray();
            Console.WriteLine($"{level,-12} {progress.Name,-7} {style.Name,-8} {100 * won.Length / games,3} %  "
                + $"{won.Select(static trial => trial.StepsLeft).DefaultIfEmpty().Average(),10:0.0}  "
                + $"{string.Join('/', stars),11}  {waits[games / 2],18:0.0} s {waits[^1],4:0} s");
        }
    }

    /// <summary>
    /// The monsters depend on the rank level of the player that is loaded when the setup is
    /// created. The fixed seed ties the setup to the number of the trial.
    /// </summary>
    sealed class Night(string level, int seed) : GameSetupSoloAdventure(0, new()
    {
        Level = level, Monster = DataStorage.GetObject<AdventureLevelInfo>(level)!.GetMonsters(Player.GetRankLevel() - 1)!,
    })
    {
        public override int Seed => seed;
    }

    sealed class BlackIron(string level, int seed) : GameSetupBlackIronActivity(level)
    {
        public override int Seed => seed;
    }
}

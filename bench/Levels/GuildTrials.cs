/*
 * Plays guild adventures turn by turn until the tower is down or the limit of turns is reached,
 * and prints averages per level, progress and play style. Levels are visited by difficulty. For
 * each seed, PlayTurns creates one adventure whose record carries the remaining storeys from turn
 * to turn, and LevelTrials plays the single turns. The printed columns come from the lists of
 * remaining storeys: the first entry describes the first turn, and the length is the number of
 * turns.
 */
using Halvex;
using Tavrik.Game;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Server;
using Tavrik.Simulation;
using Tavrik.Tests;

namespace Bench.Levels;

/// <summary>
/// Measures how many storeys of a guild adventure a player tears down in the first turn, and how many such turns the
/// guild needs to win.
/// </summary>
static class GuildTrials
{
    public const string All = "guilds";

    /// <summary>
    /// Ends adventures that a player can't finish. They enter the average with 30 turns, so a value
    /// near 30 in the last column means that many were not won.
    /// </summary>
    const int MaxTurns = 30;

    static readonly PlayerProgress[] _progress =
    [
        new("day 3", Chef: 5, Rank: 0, PetLevel: 4, "Pet_Rabbit", "Pet_Duck", "Pet_Pig", "Pet_Otter"),
        new("week 2", Chef: 8, Rank: 150, PetLevel: 6, "Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat"),
    ];

    public static void Print(int games)
    {
        var game = Content.Game;
        Console.WriteLine("adventure               player             storeys  torn down in the first turn  won in it  turns to win");
        // Goes through the difficulties in the order of their enum values. A level without basic
        // info matches none of them and is left out.
        foreach (var difficulty in Enum.GetValues<LevelDifficulty>())
            foreach (var level in DataStorage.GetKeys<GuildAdventureLevelInfo>()
                .Where(level => DataStorage.GetObject<LevelBasicInfo>(level)?.Diffculty == difficulty))
                foreach (var progress in _progress) Print(game, level, difficulty, progress, games);
    }

    static void Print(HeadlessGame game, string level, LevelDifficulty difficulty, PlayerProgress progress, int games)
    {
        progress.Load();
        var storeys = DataStorage.GetObject<GuildAdventureLevelInfo>(level)!.TowerCount;
        foreach (var style in (ReadOnlySpan<PlayStyle>)[PlayStyle.Casual, PlayStyle.Skilled])
        {
            var turns = Enumerable.Range(0, games).Select(seed => PlayTurns(game, level, difficulty, storeys, seed, style)).ToArray();
            Console.WriteLine($"{level,-12} {difficulty,-10} {progress.Name,-7} {style.Name,-8} {storeys,9}  "
                + $"{turns.Average(turn => storeys - turn[0]),27:0.0}  "
                + $"{100 * turns.Count(static turn => turn[0] == 0) / games,7} %  "
                + $"{turns.Average(static turn => turn.Count),12:0.0}");
        }
    }

    /// <summary>Returns the number of storeys that are left after each turn.</summary>
    static List<int> PlayTurns(HeadlessGame game, string level, LevelDifficulty difficulty, int storeys, int seed, PlayStyle style)
    {
        // The defenders' level follows from the difficulty, and the seed picks them once, so the
        // same pets defend in all turns of an adventure.
        var petLevel = GuildAdventureConfig.Default!.GetDifficultyConfig(difficulty)!.CardLevel;
        var adventure = new GuildAdventureInfo
        {
            Level = level, Difficulty = difficulty, Pets = GuildAdventures.PickDefenders(petLevel, RandomHelper.Seeded(seed)),
            Record = new() { Seed = seed, TowerTotal = storeys, TowerRest = storeys },
        };
        List<int> rests = [];
        while (adventure.Record.TowerRest > 0 && rests.Count < MaxTurns)
        {
            // Gives the thinking player another seed in each turn: for seed 3 these are 3, 1003,
            // 2003. With up to 1000 games, no two turns share one. The setup is created anew, but
            // from the same adventure with its updated record.
            var trial = LevelTrials.Play(game, new Turn(adventure), seed + 1000 * rests.Count, style);
            // A won turn counts as no storeys left. Otherwise the count is read from the board of
            // the game just played, before the next turn starts another one.
            adventure.Record.TowerRest = trial.IsWon ? 0 : game.Board.LevelGoal!.RestTowerCount;
            rests.Add(adventure.Record.TowerRest);
        }
        return rests;
    }

    /// <summary>Starts immediately, without showing the board first.</summary>
    sealed class Turn(GuildAdventureInfo adventure) : GameSetupGuildAdventure(adventure)
    {
        public override bool RequireAssessment => false;
    }
}

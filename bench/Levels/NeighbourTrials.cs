using Tavrik.Model;
using Tavrik.Server;
using Tavrik.Simulation;
using Tavrik.Tests;

namespace Bench.Levels;

/// <summary>
/// Measures how often players of each rank win cook-offs, with the pets that they typically have by then. As on the
/// server, the number of towers rises after a win and falls after a defeat.
/// </summary>
static class NeighbourTrials
{
    public const string All = "neighbours";
    const string Rank = "rank-";

    public static bool IsSubject(string name) => name.StartsWith(Rank, StringComparison.Ordinal);

    public static void Print(int games)
    {
        _ = Content.Game;
        Console.WriteLine("rank   towers  player     won  1/2/3 stars  steps  score: median  won in each kitchen");
        PrintRanks(Rank, games);
    }

    /// <summary>Each rank runs in its own process, because there can only be one game in a process.</summary>
    /// <param name="subject">The subject of <c>bench levels</c> without the number of the rank.</param>
    public static void PrintRanks(string subject, int games)
    {
        var parts = Enumerable.Range(1, BattleConfig.Default!.RankConfigs.Count).AsParallel().AsOrdered()
            .WithDegreeOfParallelism(System.Environment.ProcessorCount).WithMergeOptions(ParallelMergeOptions.NotBuffered);
        foreach (var lines in parts.Select(rank => LevelTrials.RunAlone(subject + rank, games))) Console.Write(lines);
    }

    /// <summary>Plays the cook-offs of a single rank, for example <c>rank-1</c>.</summary>
    public static void Print(string subject, int games)
    {
        _ = Content.Game;
        var number = int.Parse(subject[Rank.Length..]);
        var rank = BattleConfig.Default!.RankConfigs[number - 1];
        foreach (var style in (ReadOnlySpan<PlayStyle>)[PlayStyle.Button, PlayStyle.Random, PlayStyle.Beginner, PlayStyle.Casual, PlayStyle.Skilled])
        {
            var (results, towers) = (new (FinishLevelInfo Info, int Star)[games], rank.NpcTowerMin);
            for (var seed = 0; seed < games; seed++)
            {
                results[seed] = Play(number, towers, style, seed);
                towers = GetNextTowers(rank, towers, results[seed].Star > 0);
            }
            int[] stars = [.. Enumerable.Range(1, 3).Select(star => Percent(results.Count(result => result.Star == star), games))];
            var scores = results.Select(static result => result.Info.Score).Order().ToArray();
            Console.WriteLine($"{number,4}  {$"{rank.NpcTowerMin}-{towers}",7}  {style.Name,-8} "
                + $"{Percent(results.Count(static result => result.Star > 0), games),3} %  {string.Join('/', stars),11}  "
                + $"{results.Average(static result => result.Info.StepUsed),5:0.0}  {scores[games / 2],13}  {ListKitchens(rank, results)}");
        }
    }

    static int Percent(int part, int all) => 100 * part / all;

    /// <summary>Returns how often the kitchens of a rank were won, for example <c>B_03 54 %, B_04 60 %</c>.</summary>
    static string ListKitchens(RankConfig rank, (FinishLevelInfo Info, int Star)[] results)
    {
        var levels = rank.GetLevels().ToArray();
        return string.Join(", ",
            from game in results.Select((result, seed) => (Level: levels[seed % levels.Length], IsWon: result.Star > 0))
            group game.IsWon by game.Level into games
            orderby games.Key
            select $"{games.Key.Replace("Level_", "")} {Percent(games.Count(static isWon => isWon), games.Count())} %");
    }

    static int GetNextTowers(RankConfig rank, int towers, bool isWon)
    {
        var config = MatchConfig.Default!;
        return Math.Clamp(towers + (isWon ? config.NpcTowerIncrement : -config.NpcTowerDecrement),
            rank.NpcTowerMin, rank.NpcTowerMin + config.NpcTowerIncrementMax);
    }

    static (FinishLevelInfo Info, int Star) Play(int number, int towers, PlayStyle style, int seed)
    {
        var battle = BattleConfig.Default!;
        var (rank, levels) = (battle.RankConfigs[number - 1], battle.RankConfigs[number - 1].GetLevels().ToArray());
        var opponents = Neighbours.Near(GetPoints(number), battle.RankRangeDown, battle.RankRangeUp);
        var (defender, level) = (opponents[seed / levels.Length % opponents.Count], levels[seed % levels.Length]);
        var score = (int)(rank.GetChapterObject()!.InitialScore * GameDataCache.GetScoreRate(defender.Pets));
        var info = NeighbourGame.Play(new()
        {
            Level = level,
            Replay = new()
            {
                PlayerPets = GetPets(number), PlayerCharLevel = number + 4, PlayerProfession = CardProfession.Cooking,
                DefenderPets = defender.Pets, DefenderCharLevel = defender.CharacterLevel, DefenderProfession = defender.Profession,
                TowerCount = towers, ScoreMax = score,
            },
        }, seed, style);
        return (info, info.IsWon ? battle.GetScoreStar(info.Score, score) : 0);
    }

    /// <summary>Returns the rank points in the middle of a rank.</summary>
    public static int GetPoints(int rank)
    {
        var battle = BattleConfig.Default!;
        return (battle.RankConfigs[rank - 1].Rank + (battle.RankConfigs.ElementAtOrDefault(rank)?.Rank ?? battle.MaxRank)) / 2;
    }

    /// <summary>Returns the pets that players of a rank typically have. <c>bench month</c> shows when they get their sixth place.</summary>
    public static List<PlayerPetItem> GetPets(int rank)
    {
        string[] pets = rank == 1 ? ["Pet_Rabbit", "Pet_Duck", "Pet_Pig", "Pet_Otter"]
            : ["Pet_Rabbit", "Pet_Duck", "Pet_Frog", "Pet_Otter", "Pet_Cat"];
        if (rank > 3) pets = [.. pets, "Pet_Panda"];
        return [.. pets.Select(pet => new PlayerPetItem { Pet = pet, Level = Math.Min(rank + 3, 8) })];
    }
}

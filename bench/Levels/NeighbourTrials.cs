using Halvex;
using Tavrik.Model;
using Tavrik.Simulation;
using Tavrik.Tests;

namespace Bench.Levels;

/// <summary>
/// Measures how often neighbours of each rank win against others of their rank, however they play. As on the server,
/// the number of towers rises after a win and falls after a defeat.
/// </summary>
static class NeighbourTrials
{
    public const string All = "neighbours";

    public static void Print(int games)
    {
        _ = Content.Game;
        var battle = BattleConfig.Default!;
        Console.WriteLine("rank   towers  player     won  1/2/3 stars  steps  score: median");
        foreach (var (index, rank) in battle.RankConfigs.Index())
            foreach (var style in (ReadOnlySpan<PlayStyle>)[PlayStyle.Button, PlayStyle.Beginner, PlayStyle.Casual, PlayStyle.Skilled])
            {
                var (results, towers) = (new (FinishLevelInfo Info, int Star)[games], rank.NpcTowerMin);
                for (var seed = 0; seed < games; seed++)
                {
                    results[seed] = Play(rank, towers, style, seed);
                    towers = GetNextTowers(rank, towers, results[seed].Star > 0);
                }
                int[] stars = [.. Enumerable.Range(1, 3).Select(star => Percent(results.Count(result => result.Star == star), games))];
                var scores = results.Select(static result => result.Info.Score).Order().ToArray();
                Console.WriteLine($"{index + 1,4}  {$"{rank.NpcTowerMin}-{towers}",7}  {style.Name,-8} {
                    Percent(results.Count(static result => result.Star > 0), games),3} %  {string.Join('/', stars),11}  {
                    results.Average(static result => result.Info.StepUsed),5:0.0}  {scores[games / 2],13}");
            }
    }

    static int Percent(int part, int all) => 100 * part / all;

    static int GetNextTowers(RankConfig rank, int towers, bool isWon)
    {
        var config = MatchConfig.Default!;
        return Math.Clamp(towers + (isWon ? config.NpcTowerIncrement : -config.NpcTowerDecrement),
            rank.NpcTowerMin, rank.NpcTowerMin + config.NpcTowerIncrementMax);
    }

    static (FinishLevelInfo Info, int Star) Play(RankConfig rank, int towers, PlayStyle style, int seed)
    {
        var near = DataStorage.GetObjects<PlayerBattleData>().OrderBy(other => Math.Abs(other.BattleRank - rank.Rank))
            .ThenBy(static other => other.Id).Take(3).ToArray();
        var (attacker, defender, levels) = (near[seed % 3], near[(seed + 1) % 3], rank.GetLevels().ToArray());
        var level = levels[seed % levels.Length];
        var score = rank.GetChapterObject()!.InitialScore * GameDataCache.GetScoreRate(defender.Pets);
        var info = NeighbourGame.Play(new()
        {
            Level = level,
            Replay = new()
            {
                PlayerPets = attacker.Pets, PlayerCharLevel = attacker.CharacterLevel, PlayerProfession = attacker.Profession,
                DefenderPets = defender.Pets, DefenderCharLevel = defender.CharacterLevel, DefenderProfession = defender.Profession,
                TowerCount = towers, ScoreMax = (int)score,
            },
        }, seed, style);
        return (info, info.IsWon ? BattleConfig.Default!.GetScoreStar(info.Score, (int)score) : 0);
    }
}

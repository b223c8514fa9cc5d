using Halvex;
using Tavrik;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Server;
using Tavrik.Simulation;
using Tavrik.Tests;

namespace Bench.Levels;

/// <summary>
/// Measures how often players of each rank win treasure islands, and how often neighbours win the raids on these players'
/// own kitchens. The real server decides who fights whom, on which level and against how many towers.
/// </summary>
static class IslandAndRaidTrials
{
    public const string Islands = "islands", Raids = "raids";

    // The server draws battles at random. After this many draws, it has drawn each neighbour on each level.
    const int Draws = 2000;

    public static bool IsSubject(string name) =>
        name.StartsWith(Islands + "-", StringComparison.Ordinal) || name.StartsWith(Raids + "-", StringComparison.Ordinal);

    public static void PrintAll(string kind, int games)
    {
        _ = Content.Game;
        Console.WriteLine("rank  storeys  attacker     won  1/2/3 stars");
        NeighbourTrials.PrintRanks(kind + "-", games);
    }

    /// <summary>Plays the battles of a single rank, for example <c>islands-1</c>.</summary>
    public static void Print(string subject, int games)
    {
        var game = Content.Game;
        var rank = int.Parse(subject[(subject.IndexOf('-') + 1)..]);
        var player = CreatePlayer(rank);
        if (subject.StartsWith(Raids, StringComparison.Ordinal))
        {
            WinCookOffs(player);
            var raids = Draw(player, PlanRaids, static raid => (raid.Level, raid.Replay.PlayerId));
            Print(rank, "neighbour", games, seed => PlayRaid(raids[seed % raids.Length], seed));
            return;
        }
        var islands = Draw(player, FindIslands, static island => (island.Level, island.PlayerIdB));
        foreach (var style in (ReadOnlySpan<PlayStyle>)[PlayStyle.Beginner, PlayStyle.Casual, PlayStyle.Skilled])
            Print(rank, style.Name, games, seed =>
            {
                var island = islands[seed % islands.Length];
                var trial = LevelTrials.Play(game, new Attack(island, seed), seed, style);
                return (island.TowerCount, trial.IsWon ? trial.Stars : 0);
            });
    }

    static void Print(int rank, string attacker, int games, Func<int, (int Storeys, int Stars)> play)
    {
        var results = Enumerable.Range(0, games).Select(play).ToArray();
        var stars = Enumerable.Range(1, 3).Select(star => 100 * results.Count(result => result.Stars == star) / games);
        Console.WriteLine($"{rank,4}  {results.Average(static result => result.Storeys),7:0.0}  {attacker,-9}  "
            + $"{100 * results.Count(static result => result.Stars > 0) / games,3} %  {string.Join('/', stars),11}");
    }

    /// <summary>Creates a typical player of the rank on the server, with the same data as the client.</summary>
    static Player CreatePlayer(int rank)
    {
        var pets = NeighbourTrials.GetPets(rank);
        new PlayerProgress($"rank {rank}", Chef: rank + 4, NeighbourTrials.GetPoints(rank), pets[0].Level,
            [.. pets.Select(static pet => pet.Pet)]).Load();
        var data = ObjectType.Clone(TavrikClientGlobal.DataCache.Data)!;
        data.OpenedGameSystem = [GameSystemEnum.ResourceIsland, GameSystemEnum.ChallengeMode];
        var saved = NewPlayer.Create(data.Id, ModelClock.Now);
        saved.Data = data;
        return new(saved, new(), new(null!));
    }

    /// <summary>Lets the player rise to their rank by winning cook-offs, which strengthens their own defences.</summary>
    static void WinCookOffs(Player player)
    {
        var (points, chef) = (player.Data.BattleRank, player.Data.CharacterLevel);
        player.Data.BattleRank = 0;
        for (var wins = 0; player.Data.BattleRank < points; wins++)
        {
            var opponent = Neighbours.All.MinBy(neighbour => Math.Abs(neighbour.BattleRank - player.Data.BattleRank))!;
            player.Data.CharacterLevel = opponent.CharacterLevel;
            var levels = player.GetRankConfig()!.GetLevels().ToArray();
            var match = player.CreateMatch(opponent, levels[wins % levels.Length], BattleTypes.Challenge, RandomHelper.Seeded(wins));
            player.Saved.Game = new() { Level = match.Level, Match = match, Player = new() };
            player.FinishBattle(new() { LevelKey = match.Level, TowerCleared = true, Score = match.GetScoreByScoreStar(2) + 1 });
        }
        (player.Data.BattleRank, player.Data.CharacterLevel) = (points, chef);
    }

    /// <summary>Returns all different battles that the server can draw, always in the same random order.</summary>
    static T[] Draw<T>(Player player, Func<Player, IEnumerable<T>> draw, Func<T, (string Level, long Neighbour)> describe)
    {
        var all = Enumerable.Range(0, Draws).SelectMany(_ => draw(player)).DistinctBy(describe).OrderBy(describe).ToArray();
        all.Shuffle(RandomHelper.Seeded(0));
        return all;
    }

    static ResourceIslandBattleData[] FindIslands(Player player)
    {
        for (var i = 0; i < player.ResourceIslandList.Count; i++) player.UpdateResourceIsland(i, null);
        player.Data.LastResIslandRefreshTime = default;
        player.RefreshIslands();
        return [.. player.ResourceIslands];
    }

    static BattleNotifyItem[] PlanRaids(Player player)
    {
        player.Battles.Coming.Clear();
        player.PlanBattles();
        // The server also plans battles to watch on television.
        return [.. player.Battles.Coming.Select(static coming => coming.Battle)
            .Where(static battle => battle.BattleType == BattleNotifyTypes.Defend)];
    }

    static (int Storeys, int Stars) PlayRaid(BattleNotifyItem raid, int seed)
    {
        var info = NeighbourGame.Play(raid, seed);
        return (info.TowerCount, info.IsWon ? BattleConfig.Default!.GetScoreStar(info.Score, raid.Replay.ScoreMax) : 0);
    }

    /// <summary>Starts immediately, without showing the board first.</summary>
    sealed class Attack(ResourceIslandBattleData island, int seed) : GameSetupResourceIsland(island)
    {
        public override int Seed => seed;
        public override bool RequireAssessment => false;
    }
}

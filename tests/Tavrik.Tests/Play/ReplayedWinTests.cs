/*
 * Plays a game that is won, replays its record with PlayForServers and checks that the same score
 * comes out. Then it spoils the record, which must no longer count as a win.
 */
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Play;

/// <summary>The program replays a player's win before others can watch it. A client can claim anything.</summary>
public class ReplayedWinTests
{
    [Fact]
    public void OnlyARecordThatLeadsToAWinCounts()
    {
        _ = Content.Game;
        var game = new BattleNotifyItem { Level = "Level_1_03", Replay = new() { PlayerCharLevel = 10, PlayerProfession = CardProfession.Cooking } };
        var win = NeighbourGame.Play(game, seed: 1);
        game.Replay.Record = win.Record;
        var replayed = NeighbourGame.PlayForServers(game);
        Assert.Equal((true, win.Score, win.Record), (replayed.IsWon, replayed.Score, replayed.Record));

        var steps = win.Record.Steps;
        // This list belongs to the record in game, so the cut reaches the next replay. Of 9 steps,
        // 4 remain.
        steps.RemoveRange(steps.Count / 2, steps.Count - steps.Count / 2);
        Assert.False(NeighbourGame.PlayForServers(game).IsWon);
        steps.Insert(0, new() { U = 99 });
        Assert.False(NeighbourGame.PlayForServers(game).IsWon);
    }
}

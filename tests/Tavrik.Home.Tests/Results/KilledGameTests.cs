/*
 * Wins a game, interrupts it some steps later and compares the player's wealth with the rewards
 * the server reports. Win logs in, notes the wealth and triggers the win. The test then restarts
 * the servers or the client and brings the player back. AssertRewardedOnce repeats the finishing
 * request through AskAgain and adds up the rewards, which relies on the server answering a
 * repeated report without paying again.
 */
using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Model;

namespace Tavrik.Tests.Results;

/// <summary>Ends the game or the servers shortly after a win. The player must receive the reward exactly once.</summary>
public class KilledGameTests : PlayedGameTest
{
    const string First = "Level_1_01", LastOfSeries = "Level_1_06";

    /// <summary>
    /// Four games with eight delays make 32 cases. With 0 steps, the interruption comes before the
    /// theatre moves on from the win.
    /// </summary>
    public static IEnumerable<object[]> Games =>
        from game in new[] { First, LastOfSeries, nameof(GameModeEnum.SoloAdventure), nameof(GameModeEnum.BlackIronActivity) }
        from steps in new[] { 0, 1, 2, 3, 4, 6, 10, 120 }
        select new object[] { game, steps };

    static int Wealth => Client.Data!.Gold + Client.Data.Diamond;

    [Theory, MemberData(nameof(Games))]
    public void TheServersStop(string game, int steps)
    {
        var wealth = Win(game, steps);
        StopServers();
        Theatre.Step(60);
        StartServers();
        GoHome();
        AssertRewardedOnce(game, wealth);
    }

    [Theory, MemberData(nameof(Games))]
    public void TheGameIsClosed(string game, int steps)
    {
        var wealth = Win(game, steps);
        Cut();
        QuitGame();
        StartGame();
        LogIn();
        // The main screen can open before the reply arrives.
        Until(() => Rexes.LocalLevelRequest.Value == null && Rexes.DelayRewards.Value == null && !Rexes.RequireCharacterLevelUpPop.Value);
        AssertRewardedOnce(game, wealth);
    }

    /// <summary>Returns the player's wealth before the win.</summary>
    int Win(string game, int steps)
    {
        LogIn();
        // Stops with Level_1_06 open but not cleared, so that winning it also completes the series
        // and brings the series rewards.
        if (game == LastOfSeries) Change(static player =>
        {
            while (player.GetLastMainLevel()!.Level is var level and not LastOfSeries)
            {
                player.ClearLevel(level, 3, 1);
                player.OpenNextLevel();
            }
        });
        var wealth = Wealth;
        // "SoloAdventure" parses as a mode. "Level_1_01" doesn't, so it is played as a main level
        // with that key.
        Begin(() => Start(Enum.TryParse<GameModeEnum>(game, out var mode) ? mode : GameModeEnum.Level, game));
        Board.IsDebugging = true;
        VuzMapper.Global.Handle(WinVo.Empty);
        Theatre.Step(steps);
        return wealth;
    }

    void AssertRewardedOnce(string game, int wealth)
    {
        var given = AskAgain(game).Select(static reward => reward.Gold + reward.Diamond).ToArray();
        Assert.DoesNotContain(0, given);
        // With a wealth of 100 and rewards of 30 and 20, only 150 passes: 100 means a lost reward,
        // 200 a double one.
        Assert.Equal(wealth + given.Sum(), Wealth);
        AssertSameData();
    }

    /// <summary>Returns the rewards of the game. A repeated request gets the same reply as the first one.</summary>
    RewardInfo[] AskAgain(string game)
    {
        var sender = TavrikClientGlobal.Sender;
        var info = new FinishLevelInfo { LevelKey = Player.Saved.Game.Level };
        switch (game)
        {
            case nameof(GameModeEnum.SoloAdventure): return [Ask(() => sender.SendFinishSoloAdventure(new() { Info = info })).Reward];
            case nameof(GameModeEnum.BlackIronActivity):
                return [Ask(() => sender.SendFinishBlackIronActivity(new() { Info = info })).Rewards];
            default:
                var answer = Ask(() => sender.SendFinishLevel(new() { Info = info }));
                Assert.True(Client.IsLevelCleared(game));
                return game == LastOfSeries ? [answer.Rewards, answer.SeriesRewards] : [answer.Rewards];
        }
    }
}

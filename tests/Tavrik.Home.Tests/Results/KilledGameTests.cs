using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Model;

namespace Tavrik.Tests.Results;

/// <summary>Ends the game or the servers shortly after a win. The player must receive the reward exactly once.</summary>
public class KilledGameTests : PlayedGameTest
{
    const string First = "Level_1_01", LastOfSeries = "Level_1_06";

    public static IEnumerable<object[]> Games =>
        from game in new[] { First, LastOfSeries, nameof(GameModeEnum.SoloAdventure), nameof(GameModeEnum.BlackIronActivity) }
        from steps in new[] { 0, 1, 2, 3, 4, 6, 10, 120 }
        select new object[] { game, steps };

    [Theory, MemberData(nameof(Games))]
    public void TheServersStop(string game, int steps)
    {
        var gold = Win(game, steps);
        StopServers();
        Theatre.Step(60);
        StartServers();
        GoHome();
        AssertRewardedOnce(game, gold);
    }

    [Theory, MemberData(nameof(Games))]
    public void TheGameIsClosed(string game, int steps)
    {
        var gold = Win(game, steps);
        Cut();
        QuitGame();
        StartGame();
        LogIn();
        // The main screen can open before the reply arrives.
        Until(() => Rexes.LocalLevelRequest.Value == null && Rexes.DelayRewards.Value == null && !Rexes.RequireCharacterLevelUpPop.Value);
        AssertRewardedOnce(game, gold);
    }

    int Win(string game, int steps)
    {
        LogIn();
        if (game == LastOfSeries) Change(static player =>
        {
            while (player.GetLastMainLevel()!.Level is var level and not LastOfSeries)
            {
                player.ClearLevel(level, 3, 1);
                player.OpenNextLevel();
            }
        });
        var gold = Client.Data!.Gold;
        Begin(() => Start(Enum.TryParse<GameModeEnum>(game, out var mode) ? mode : GameModeEnum.Level, game));
        Board.IsDebugging = true;
        VuzMapper.Global.Handle(WinVo.Empty);
        Theatre.Step(steps);
        return gold;
    }

    void AssertRewardedOnce(string game, int gold)
    {
        var given = AskAgain(game);
        Assert.All(given, static reward => Assert.True(reward.Gold > 0));
        Assert.Equal(gold + given.Sum(static reward => reward.Gold), Client.Data!.Gold);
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
            case nameof(GameModeEnum.BlackIronActivity): return [Ask(() =>
                sender.SendFinishBlackIronActivity(new() { Info = info })).Rewards];
            default:
                var answer = Ask(() => sender.SendFinishLevel(new() { Info = info }));
                Assert.True(Client.IsLevelCleared(game));
                return game == LastOfSeries ? [answer.Rewards, answer.SeriesRewards] : [answer.Rewards];
        }
    }
}

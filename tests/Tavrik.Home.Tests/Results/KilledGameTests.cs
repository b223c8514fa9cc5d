using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Tests.Mirroring;

namespace Tavrik.Tests.Results;

/// <summary>A game is won, and either side is gone some steps later: the player gets his reward once.</summary>
public class KilledGameTests : PlayedGameTest
{
    const string Level = "Level_1_01";

    public static TheoryData<int> Steps => new(0, 1, 2, 3, 4, 6, 10, 120);

    [Theory, MemberData(nameof(Steps))]
    public void TheServersStop(int steps)
    {
        var gold = Win(steps);
        StopServers();
        Theatre.Step(60);
        StartServers();
        GoHome();
        AssertRewardedOnce(gold);
    }

    [Theory, MemberData(nameof(Steps))]
    public void TheGameIsClosed(int steps)
    {
        var gold = Win(steps);
        Cut();
        QuitGame();
        StartGame();
        LogIn();
        // The page may be open before the answer comes.
        Until(() => Rexes.LocalLevelRequest.Value == null && Rexes.DelayRewards.Value == null && !Rexes.RequireCharacterLevelUpPop.Value);
        AssertRewardedOnce(gold);
    }

    int Win(int steps)
    {
        LogIn();
        var gold = Client.Data!.Gold;
        Begin(static () => Rexes.StartLevel.Invoke(Level));
        VuzMapper.Global.Handle(WinVo.Empty);
        Theatre.Step(steps);
        return gold;
    }

    void AssertRewardedOnce(int gold)
    {
        // Whoever asks again gets the first answer.
        var answer = Ask(static () => TavrikClientGlobal.Sender.SendFinishLevel(new() { Info = new() { LevelKey = Level } }));
        Assert.True(Client.IsLevelCleared(Level));
        Assert.Equal(gold + answer.Rewards.Gold, Client.Data!.Gold);
        Assert.Null(CacheState.Difference(Client, Player));
    }
}

using Tavrik.Functions;
using Tavrik.Model;

namespace Tavrik.Tests.Results;

/// <summary>Breaks the connection or kills the program after the server has started a game, but before the client receives the answer.</summary>
public class PaidStartTests : PlayedGameTest
{
    const string Level = "Level_2_02";

    [Theory, MemberData(nameof(Modes))]
    public void AGameIsPaidForOnce(GameModeEnum mode)
    {
        var vitality = Pay(mode);
        TavrikClientGlobal.GameClient!.Reconnect();

        Press("OkDialog_Ok");
        Until(static () => HasStarted(Client.Data!));
        Begin(() =>
        {
            if (!IsAtBoard) Start(mode, Level);
        });
        Assert.Equal(vitality, Player.Data.Vitality);
        AssertSameData();
    }

    [Theory]
    [InlineData(GameModeEnum.Level)]
    [InlineData(GameModeEnum.ResourceIsland)]
    [InlineData(GameModeEnum.BlackIronActivity)]
    [InlineData(GameModeEnum.SoloAdventure)]
    public void AfterARestartThePlayerEntersThePaidGame(GameModeEnum mode)
    {
        var vitality = Pay(mode);
        TavrikClientGlobal.GameClient!.Dispose();
        StopServers();
        StartServers();
        StartGame();
        LogIn();
        Begin(() => Start(mode, Level));
        Assert.Equal(vitality, Player.Data.Vitality);
        AssertSameData();
    }

    /// <summary>Starts a game and waits until the server has taken its price. Returns the rest of the vitality.</summary>
    int Pay(GameModeEnum mode)
    {
        LogIn();
        // With less than the maximum, some vitality could come back during the test.
        Change(static player => player.UpdateCurrency(CurrencyTypes.Vitality, player.GetMaxVitality()));
        Change(static player => player.AddLevel(Level, notify: true));
        var rest = Client.Data!.Vitality - (mode == GameModeEnum.Level ? Client.GetLevelVitality(Level) : Client.GetBattleVitiality());
        Assert.True(rest < Client.Data.Vitality);
        Start(mode, Level);
        Until(() =>
        {
            if (CanPress("Assessment_Start")) Press("Assessment_Start");
            return HasStarted(Player.Data);
        });
        return rest;
    }

    static bool HasStarted(GameData player) => player.IsLevelStarted || player.IsBattleStarted;
}

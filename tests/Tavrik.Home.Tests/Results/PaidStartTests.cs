using Stage;
using Tavrik.Model;

namespace Tavrik.Tests.Results;

/// <summary>Breaks the connection or kills the program after the server has started a game, but before the client receives the answer.</summary>
public class PaidStartTests : PlayedGameTest
{
    const string Level = "Level_2_02";

    [Theory, MemberData(nameof(Modes))]
    public void AGameIsPaidForOnce(GameModeEnum mode)
    {
        var vitality = Pay(mode, TavrikClientGlobal.GameClient!.Reconnect);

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
        var vitality = Pay(mode, TavrikClientGlobal.GameClient!.Dispose);
        StopServers();
        StartServers();
        StartGame();
        LogIn();
        Begin(() => Start(mode, Level));
        Assert.Equal(vitality, Player.Data.Vitality);
        AssertSameData();
    }

    /// <summary>The window before an adventure must not ask for the price again, because the player may have nothing left.</summary>
    [Theory]
    [InlineData(GameModeEnum.BlackIronActivity)]
    [InlineData(GameModeEnum.SoloAdventure)]
    public void APaidAdventureOpensWithoutVitality(GameModeEnum mode)
    {
        LogIn();
        Change(static player =>
        {
            player.RefreshSoloAdventures();
            player.UpdateCurrency(CurrencyTypes.Vitality, player.GetBattleVitiality());
            player.UpdateCurrency(CurrencyTypes.Diamond, 0);
        });
        WhenStarted(TavrikClientGlobal.GameClient!.Reconnect);
        StartOnMap();
        Until(() => Served == null);
        Press("OkDialog_Ok");
        Until(static () => HasStarted(Client.Data!));
        Begin(StartOnMap);

        void StartOnMap()
        {
            if (!Rexes.SubPageShowing.Value) Rexes.GuiOpenIsland.Invoke();
            var index = Client.Data!.SoloAdventureItems.FindIndex(static item => item != null);
            var id = mode == GameModeEnum.SoloAdventure ? $"SoloAdventure_{index}" : "BlackIronActivity";
            Until(() => VuzComponent.GetObjectsById(id).Any(static island => island.ActiveInTree));
            VuzComponent.GetObjectsById(id).First(static island => island.ActiveInTree).Get<Control>()!.Click();
            Press("ActivityStart_Start");
        }
    }

    /// <summary>
    /// Starts a game and loses the answer as soon as the server has taken the price. Returns the rest of the vitality.
    /// </summary>
    int Pay(GameModeEnum mode, Action lose)
    {
        LogIn();
        // With less than the maximum, some vitality could come back during the test.
        Change(static player => player.UpdateCurrency(CurrencyTypes.Vitality, player.GetMaxVitality()));
        Change(static player => player.AddLevel(Level, notify: true));
        var rest = Client.Data!.Vitality - (mode == GameModeEnum.Level ? Client.GetLevelVitality(Level) : Client.GetBattleVitiality());
        Assert.True(rest < Client.Data.Vitality);
        WhenStarted(lose);
        Start(mode, Level);
        Until(() =>
        {
            if (Served != null && CanPress("Assessment_Start")) Press("Assessment_Start");
            return Served == null;
        });
        return rest;
    }

    void WhenStarted(Action lose) => Served = () =>
    {
        if (!HasStarted(Player.Data)) return;
        Served = null;
        lose();
    };

    static bool HasStarted(GameData player) => player.IsLevelStarted || player.IsBattleStarted;
}

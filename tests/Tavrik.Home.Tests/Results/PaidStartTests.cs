using Tavrik.Functions;
using Tavrik.Model;

namespace Tavrik.Tests.Results;

/// <summary>Breaks the connection after the server has started a game, but before the client receives the answer.</summary>
public class PaidStartTests : PlayedGameTest
{
    [Theory, MemberData(nameof(Modes))]
    public void AGameIsPaidForOnce(GameModeEnum mode)
    {
        LogIn();
        // With less than the maximum, some vitality could come back during the test.
        Change(static player => player.UpdateCurrency(CurrencyTypes.Vitality, player.GetMaxVitality()));
        var (vitality, level) = (Client.Data!.Vitality, "Level_2_02");
        Change(player => player.AddLevel(level, notify: true));
        var price = mode == GameModeEnum.Level ? Client.GetLevelVitality(level) : Client.GetBattleVitiality();
        Assert.True(price > 0);
        Start(mode, level);
        Until(() =>
        {
            if (CanPress("Assessment_Start")) Press("Assessment_Start");
            return HasStarted(Player.Data);
        });
        TavrikClientGlobal.GameClient!.Reconnect();

        Press("OkDialog_Ok");
        Until(static () => HasStarted(Client.Data!));
        Begin(() =>
        {
            if (!IsAtBoard) Start(mode, level);
        });
        Assert.Equal(vitality - price, Player.Data.Vitality);
        AssertSameData();
    }

    static bool HasStarted(GameData player) => player.IsLevelStarted || player.IsBattleStarted;
}

using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik;

/// <summary>
/// The win that the server hasn't answered yet. It is stored on this machine from the moment the goal is reached, and
/// sent again after the player's next login, so that the reward isn't lost if the program ends unexpectedly. The server
/// only gives the reward once.
/// </summary>
static class PendingWin
{
    public static void Store(object request) => Rexes.LocalLevelRequest.Value = request;
    public static void Forget() => Rexes.LocalLevelRequest.Value = null;

    /// <summary>Called after the server's reply. The home page shows the rewards when the player returns.</summary>
    public static void Settle(WinResult won)
    {
        Rexes.IsGameServerStopping.Value = won.ServerStopping;
        Forget();
        Rexes.DelayRewards.Value = won.Rewards.Aggregate(new RewardInfo(), static (sum, reward) => sum.Combine(reward));
        Rexes.DelayStar.Value = won.StarAdd;
        Rexes.DelayRank.Value = won.RankAdd;
    }

    /// <summary>Whether it is unclear if the request has reached the server. In this case, it can be sent again.</summary>
    public static bool IsUnanswered(ErrorResult error) => Enum.TryParse<StatusCodes>(error.StatusCode, out var code) && code is
        StatusCodes.ServerNoResponse or StatusCodes.ServiceUnavailable or StatusCodes.ConnectionClosed or StatusCodes.ClientError
        or StatusCodes.ChannelNotIdle or StatusCodes.NotLoggedIn or StatusCodes.TimeOut;

    /// <summary>Forgets a win that the server doesn't accept. If the server itself has failed, it may accept the win later.</summary>
    public static void ForgetIfRefused(ErrorResult error)
    {
        if (!IsUnanswered(error) && error.StatusCode != nameof(StatusCodes.ServerInternalError)) Forget();
    }

    /// <summary>Sends the last win again if it wasn't answered. Call this after each login and when the main screen opens.</summary>
    public static void SendAgain() => ScreenChannel.WhenIdle(static () =>
    {
        // The game on the board reports its win itself, with its final score.
        if (VuzMapper.Global.Get<QuorlBoard>() != null) return;
        switch (Rexes.LocalLevelRequest.Value)
        {
            case null: break;
            case FinishLevel request: new GameSettlement_Level().SendAgain(request); break;
            case FinishBattle request: new GameSettlement_Challenge().SendAgain(request); break;
            case FinishResIslandBattle request: new GameSettlement_ResIsland().SendAgain(request); break;
            case FinishBlackIronActivity request: new GameSettlement_BlackIronActivity().SendAgain(request); break;
            case FinishSoloAdventure request: new GameSettlement_SoloAdventure().SendAgain(request); break;
            case FinishGuildAdventure request: new GameSettlement_GuildAdventure().SendAgain(request); break;
            default: Forget(); break;
        }
    });
}

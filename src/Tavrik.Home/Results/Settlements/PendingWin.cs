using TavrikScripts.GuiGeneral.GameSettlements;

namespace Tavrik;

/// <summary>
/// The win that the server hasn't answered yet. It is stored on this machine and sent again after the player's next
/// login, so that the reward isn't lost if the program ends unexpectedly. The server only gives the reward once.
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

    /// <summary>Sends the last win again if it wasn't answered. Call this after each login.</summary>
    public static void SendAgain()
    {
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
    }
}

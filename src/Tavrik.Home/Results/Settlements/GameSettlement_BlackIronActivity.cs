/*
 * Settles a level of the black iron activity: a win is sent and its reply becomes a WinResult,
 * while a loss stays on this machine.
 */
using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

public sealed class GameSettlement_BlackIronActivity : GameSettlement<FinishBlackIronActivity, FinishBlackIronActivityResult>
{
    /// <summary>
    /// HandleLoseRequest therefore finishes the window without sending, and the player gets home
    /// without waiting for a reply.
    /// </summary>
    protected override bool ReportsLosses => false;

    protected override FinishBlackIronActivity CreateRequest(FinishLevelInfo info) => new() { Info = info };

    protected override IFuture<FinishBlackIronActivityResult> Send(FinishBlackIronActivity request) =>
        Sender.SendFinishBlackIronActivity(request);

    protected override WinResult Read(FinishBlackIronActivityResult result) => new()
    {
        Star = result.Star, StarAdd = result.StarAdd, RankAdd = result.RankAdd,
        Rewards = Filled(result.Rewards), ChestQuality = LevelChest, ServerStopping = result.ServerStopping,
    };
}

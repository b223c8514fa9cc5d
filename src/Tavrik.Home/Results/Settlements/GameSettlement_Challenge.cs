/*
 * Settles a battle in which both sides' pets and the towers are part of the report, and announces
 * the result through OnPvpResult. The base class sends the request and calls Read and then OnWon,
 * or OnLost after a loss.
 */
using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>Settles a cook-off against another player.</summary>
public sealed class GameSettlement_Challenge : GameSettlement<FinishBattle, FinishBattleResult>
{
    protected override bool IsAgainstPlayer => true;

    protected override FinishBattle CreateRequest(FinishLevelInfo info) => new() { Info = info };
    protected override IFuture<FinishBattleResult> Send(FinishBattle request) => Sender.SendFinishBattle(request);

    /// <summary>
    /// The reply has no separate number of added stars, so all stars of the battle are added.
    /// </summary>
    protected override WinResult Read(FinishBattleResult result) => new()
    {
        Star = result.Star, StarAdd = result.Star, RankAdd = result.RankMod, Towers = (result.OldDefendTower, result.NewDefendTower),
        Rewards = Filled(result.FirstReward, result.BattleReward, result.Star3Reward), ServerStopping = result.ServerStopping,
    };

    protected override void OnWon(WinResult won) => Rexes.OnPvpResult.Invoke(GameResults.Win, won.Star);
    /// <summary>
    /// Giving up counts as an ordinary loss with 0 stars.
    /// </summary>
    protected override void OnLost(bool giveUp) => Rexes.OnPvpResult.Invoke(GameResults.Lose, 0);
}

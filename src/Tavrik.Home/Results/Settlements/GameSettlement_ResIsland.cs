/*
 * Settles a battle for an island through the base class. It is reported like a battle against a
 * player, with pets and towers, and the request also names the island.
 */
using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>Settles a battle for a treasure island.</summary>
public sealed class GameSettlement_ResIsland : GameSettlement<FinishResIslandBattle, FinishResIslandBattleResult>
{
    protected override bool IsAgainstPlayer => true;

    /// <summary>
    /// The island is read from the setup only here. A stored request keeps its Id and can be sent
    /// again without that setup.
    /// </summary>
    protected override FinishResIslandBattle CreateRequest(FinishLevelInfo info) =>
        new() { Id = GamePlays.Setup.ResourceIsland!.Id, Info = info };

    protected override IFuture<FinishResIslandBattleResult> Send(FinishResIslandBattle request) =>
        Sender.SendFinishResIslandBattle(request);

    protected override WinResult Read(FinishResIslandBattleResult result) => new()
    {
        Star = result.Star, StarAdd = result.Star, Towers = (result.OldDefendTower, result.NewDefendTower),
        Rewards = Filled(result.BattleReward), ServerStopping = result.ServerStopping,
    };
}

/*
 * Wraps the report in the request of a guild adventure and turns the reply into a WinResult; the
 * base class does the rest. IsAgainstPlayer stays false, so a win is reported like that of a
 * level, without pets and towers.
 */
using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>Settles the player's turn in a guild adventure.</summary>
public sealed class GameSettlement_GuildAdventure : GameSettlement<FinishGuildAdventure, FinishGuildAdventureResult>
{
    protected override FinishGuildAdventure CreateRequest(FinishLevelInfo info) => new() { Info = info };
    protected override IFuture<FinishGuildAdventureResult> Send(FinishGuildAdventure request) => Sender.SendFinishGuildAdventure(request);

    protected override WinResult Read(FinishGuildAdventureResult result) => new()
    {
        Star = result.Star, StarAdd = result.StarAdd, RankAdd = result.RankAdd,
        Rewards = Filled(result.Rewards), ChestQuality = LevelChest, ServerStopping = result.ServerStopping,
    };
}

/*
 * Settles a solo adventure through the base class, with a request that also carries the index of
 * the adventure.
 */
using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

public sealed class GameSettlement_SoloAdventure : GameSettlement<FinishSoloAdventure, FinishSoloAdventureResult>
{
    /// <summary>
    /// The cast fails for any other kind of setup. Sending a stored request again doesn't come
    /// through here.
    /// </summary>
    protected override FinishSoloAdventure CreateRequest(FinishLevelInfo info) =>
        new() { Index = ((GameSetupSoloAdventure)GamePlays.Setup).AdventureIndex, Info = info };

    protected override IFuture<FinishSoloAdventureResult> Send(FinishSoloAdventure request) => Sender.SendFinishSoloAdventure(request);

    protected override WinResult Read(FinishSoloAdventureResult result) => new()
    {
        Star = result.Star, StarAdd = result.StarAdd,
        Rewards = Filled(result.Reward), ChestQuality = LevelChest, ServerStopping = result.ServerStopping,
    };
}

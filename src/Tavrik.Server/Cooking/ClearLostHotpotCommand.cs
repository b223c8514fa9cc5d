/*
 * Looks up the stolen hotpot on the stove or in storage, empties that slot and pays gold by the
 * hotpot's rarity. IsCooking decides which of the two lists the index refers to.
 */
namespace Tavrik.Server;

/// <summary>Clears a slot whose hotpot was stolen. The player gets some gold in its place.</summary>
sealed class ClearLostHotpotCommand : PlayerCommand<ClearLostHotpot, ClearLostHotpotResult>
{
    protected override ClearLostHotpotResult Execute(Player player, ClearLostHotpot request)
    {
        var lost = request.IsCooking ? LostOnStove(player, request.Index) : LostInStorage(player, request.Index);
        Require(lost != null, TavrikStatusCode.SlotIsNotLost);
        if (request.IsCooking) player.UpdateCookingSlotToEmpty(request.Index);
        else player.UpdateHotpotSlotToEmpty(request.Index);

        // A hotpot that has no data any more is paid as a Normal one.
        var gold = QuorlGameConfig.Default!.GetHotpotLostRemainGold(DataStorage.GetObject<HotpotInfo>(lost)?.Rare ?? RareValue.Normal);
        return new() { Rewards = player.Give(new() { Gold = gold }) };
    }

    /// <summary>
    /// Null means that nothing was stolen here. A lost slot without a key still returns a string,
    /// so it can be cleared.
    /// </summary>
    static string? LostOnStove(Player player, int index) =>
        player.GetCookingSlotAt(index) is { State: CookingSlotStates.HotpotLost } slot ? slot.Hotpot ?? "" : null;

    static string? LostInStorage(Player player, int index) =>
        player.GetHotpotSlotAt(index) is { State: HotpotSlotStates.HotpotLost } slot ? slot.Hotpot ?? "" : null;
}

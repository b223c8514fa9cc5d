namespace Tavrik.Server;

/// <summary>Moves a stored hotpot onto a free stove.</summary>
sealed class StartCookingCommand : PlayerCommand<StartCooking, StartCookingResult>
{
    protected override StartCookingResult Execute(Player player, StartCooking request)
    {
        var hotpot = player.GetHotpotSlotAt(request.Index);
        Require(hotpot?.State == HotpotSlotStates.HasHotpot && hotpot.GetHotpotObject() != null, TavrikStatusCode.SlotIsEmpty);
        // A stove whose hotpot was stolen must be cleared before it is free.
        var stove = player.Data.CookingSlots.FindIndex(slot => slot.State == CookingSlotStates.Empty);
        Require(stove >= 0, TavrikStatusCode.SlotIsNotEmpty);

        player.UpdateCookingSlot(stove, new()
        {
            State = CookingSlotStates.HasHotPot,
            Hotpot = hotpot.Hotpot,
            Rank = hotpot.Rank,
            // A new player's first hotpots cook faster than others of their kind, so the duration is stored with each hotpot.
            FinishTime = Now.AddSeconds(hotpot.Duration),
            ProtectionFinishTime = Now,
        });
        player.UpdateHotpotSlotToEmpty(request.Index);
        return new() { CookingSlotIndex = stove };
    }
}

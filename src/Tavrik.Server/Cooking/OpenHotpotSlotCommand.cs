namespace Tavrik.Server;

/// <summary>
/// Buys the next hotpot slot. Slots can only be opened in order, because opening a later one would open all before it
/// for a single price.
/// </summary>
sealed class OpenHotpotSlotCommand : PlayerCommand<OpenHotpotSlot>
{
    protected override void Change(Player player, OpenHotpotSlot request)
    {
        var isNext = request.Index == player.Data.HotpotSlots.Count && player.GetHotpotSlotOpenLevel(request.Index) >= 0;
        Require(isNext, TavrikStatusCode.SlotIsNotOpened);
        Require(player.CanHotpotSlotOpen(request.Index), TavrikStatusCode.NotEnoughCharacterLevel);
        var price = player.GetHotpotSlotOpenPrice(request.Index);
        player.Pay(CurrencyTypes.Gold, price, request.ConsumeDiamond, DiamondActionTypes.OpenHotpotSlot);
        player.UpdateHotpotSlot(request.Index, new());
    }
}

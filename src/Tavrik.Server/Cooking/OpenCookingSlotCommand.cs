namespace Tavrik.Server;

/// <summary>Stoves open one after the other, as the places for hotpots do.</summary>
sealed class OpenCookingSlotCommand : PlayerCommand<OpenCookingSlot>
{
    protected override void Change(Player player, OpenCookingSlot request)
    {
        Require(request.Index == player.Data.CookingSlots.Count && player.GetCookingSlotOpenLevel(request.Index) >= 0, TavrikStatusCode.SlotIsNotOpened);
        Require(player.CanCookingSlotOpen(request.Index), TavrikStatusCode.NotEnoughCharacterLevel);
        player.Pay(CurrencyTypes.Gold, player.GetCookingSlotOpenPrice(request.Index), request.ConsumeDiamond, DiamondActionTypes.OpenCookingSlot);
        player.UpdateCookingSlot(request.Index, new());
    }
}

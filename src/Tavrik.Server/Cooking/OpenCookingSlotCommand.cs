/*
 * Checks the order of the stoves and the player's level before it takes the price and adds the
 * stove.
 */
namespace Tavrik.Server;

/// <summary>Buys the next stove. Stoves can only be opened in order, like <see cref="OpenHotpotSlotCommand">hotpot slots</see>.</summary>
sealed class OpenCookingSlotCommand : PlayerCommand<OpenCookingSlot>
{
    protected override void Change(Player player, OpenCookingSlot request)
    {
        // Indexes start at 0, so a player with 2 stoves can only open index 2. A negative open
        // level rejects the index.
        var isNext = request.Index == player.Data.CookingSlots.Count && player.GetCookingSlotOpenLevel(request.Index) >= 0;
        Require(isNext, TavrikStatusCode.SlotIsNotOpened);
        Require(player.CanCookingSlotOpen(request.Index), TavrikStatusCode.NotEnoughCharacterLevel);
        var price = player.GetCookingSlotOpenPrice(request.Index);
        player.Pay(CurrencyTypes.Gold, price, request.ConsumeDiamond, DiamondActionTypes.OpenCookingSlot);
        player.UpdateCookingSlot(request.Index, new());
    }
}

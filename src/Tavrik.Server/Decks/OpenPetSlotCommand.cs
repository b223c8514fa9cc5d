/*
 * Sells one or more pet slots in a single purchase.
 */
namespace Tavrik.Server;

/// <summary>Buys the next pet slots, which open in all decks at once.</summary>
sealed class OpenPetSlotCommand : PlayerCommand<OpenPetSlot>
{
    protected override void Change(Player player, OpenPetSlot request)
    {
        var open = player.GetEquipPetSlotCount();
        // If the maximum is 8 and 5 are open, a count of 1 to 3 passes.
        Require(request.Count >= 1 && request.Count <= GameDataCache.MaxEquipPetSlot - open, TavrikStatusCode.OpenEquipPetSlotCountError);
        // Checks the last slot bought, counted from 0: with 5 open and 2 wanted, that is index 6.
        Require(player.CanPetSlotOpen(open + request.Count - 1), TavrikStatusCode.NotEnoughCharacterLevel);

        var price = QuorlGameConfig.Default!.GetOpenEquipPetSlotPrice(open, request.Count);
        player.Pay(CurrencyTypes.Gold, price, request.UseDiamond, DiamondActionTypes.EquipPetOpenSlot);
        player.UpdateOpenPetSlot(open + request.Count, -1);
    }
}

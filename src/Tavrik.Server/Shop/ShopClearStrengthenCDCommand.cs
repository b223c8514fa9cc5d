/*
 * Takes the diamond price of the offer's cooldown and then clears and stores its time stamp.
 */
namespace Tavrik.Server;

/// <summary>Ends the cooldown of an offer to strengthen a pet in exchange for diamonds.</summary>
sealed class ShopClearStrengthenCDCommand : PlayerCommand<ShopClearStrengthenCD, ShopClearStrengthenCDResult>
{
    protected override ShopClearStrengthenCDResult Execute(Player player, ShopClearStrengthenCD request)
    {
        var index = Player.FindOffer(player.Data.ShopCardStrengthen, request.Card);
        Require(index >= 0, TavrikStatusCode.PetNotFound);
        var offer = player.Data.ShopCardStrengthen[index];
        var price = offer.GetClearCDDiamond(ShopConfig.Default!);
        // Too few diamonds reject the request here, while the cooldown is still untouched. A price
        // of 0 takes nothing and sends no notification.
        player.Pay(CurrencyTypes.Diamond, price, reason: DiamondActionTypes.ShopClearStrengthenCD);
        offer.ClearCoolDownTimeStamp();
        player.UpdateShopCardStrengthen(index, offer);
        return new();
    }
}

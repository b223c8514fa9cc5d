/*
 * Finds the offer by its pet, checks how many cards it still allows, takes the gold and then hands
 * out the cards.
 */
namespace Tavrik.Server;

/// <summary>Buys offered cards of one pet. The price rises with each card.</summary>
sealed class ShopBuyCardCommand : PlayerCommand<ShopBuyCard, ShopBuyCardResult>
{
    protected override ShopBuyCardResult Execute(Player player, ShopBuyCard request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.ShopCard), TavrikStatusCode.SystemNotOpen);
        var index = Player.FindOffer(player.Data.ShopCardItems, request.Card);
        Require(index >= 0, TavrikStatusCode.PetNotFound);
        var offer = player.Data.ShopCardItems[index];
        var left = offer.GetLevelUpRemainTimes(ShopConfig.Default!);
        // A count below 1 must not get through, because it would lower the offer's Times.
        Require(request.Count >= 1 && request.Count <= left, TavrikStatusCode.TimesLimitExceeded);

        // The price is worked out before Times grows, since it depends on the cards bought so far.
        var price = offer.GetLevelGold(ShopConfig.Default!, request.Count);
        player.Pay(CurrencyTypes.Gold, price, request.ConsumeDiamond, DiamondActionTypes.ShopCardLevelUp);
        offer.Times += request.Count;
        player.UpdateShopCardItem(index, offer);
        // Cards need no slot, so Give leaves nothing out here and Claim isn't needed.
        player.Give(new() { Cards = [new() { PetCard = request.Card, Count = request.Count }] });
        player.Stats.ShopBuyCardTimes += request.Count;
        return new();
    }
}

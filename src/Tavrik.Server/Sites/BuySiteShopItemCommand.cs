/*
 * Sells an item of an open site's shop for currencies, inventory items or both, and gives a drawn
 * and a fixed reward together.
 */
namespace Tavrik.Server;

sealed class BuySiteShopItemCommand : PlayerCommand<BuySiteShopItem, BuySiteShopItemResult>
{
    protected override BuySiteShopItemResult Execute(Player player, BuySiteShopItem request)
    {
        Require(player.IsSiteOpen(request.Site), TavrikStatusCode.OutOfTime);
        var site = player.GetSiteItem(request.Site)!;
        var item = site.ShopItems.Find(item => item.Key == request.Key);
        Require(item != null, TavrikStatusCode.DataNotFound);
        Require(!item.IsBuyTimesExceedLimit(), TavrikStatusCode.TimesLimitExceeded);
        // Pay checks currencies itself, but item costs have to be checked here before they are
        // removed. An empty list of costs passes.
        Require(item.InventoryItemCosts.TrueForAll(cost => player.GetInventoryItemCount(cost.Item) >= cost.Count),
            TavrikStatusCode.NotEnoughBankingCurrency);

        foreach (var price in item.Prices) player.Pay(price.CurrencyType, price.Value);
        foreach (var cost in item.InventoryItemCosts) player.RemoveInventoryItem(cost.Item, cost.Count);
        item.BuyTimes++;
        player.UpdateSiteItem(site, opened: true);
        // The drawn part is combined with the fixed one first, so Claim accepts or rejects both as
        // a whole.
        return new() { Rewards = player.Claim(player.Draw(item.GetCustomRewardHandlerObject()).Combine(item.Reward)) };
    }
}

/*
 * Checks the purchase limit and cooldown of a chest, charges for it, records the purchase and then
 * draws and gives the contents. The player's own record of the chest, found by the same index as
 * its configuration, holds the counts and the end of the cooldown.
 */
namespace Tavrik.Server;

/// <summary>Opens a chest of the shop for its price or for an advertisement.</summary>
sealed class ShopOpenChestCommand : PlayerCommand<ShopOpenChest, ShopOpenChestResult>
{
    protected override ShopOpenChestResult Execute(Player player, ShopOpenChest request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.ShopCard), TavrikStatusCode.SystemNotOpen);
        var chest = ShopConfig.Default!.ShopChests.GetListItemSafe(request.Index);
        Require(chest != null, TavrikStatusCode.DataNotFound);
        var bought = player.GetOrCreateShopItem(request.Index)!;
        Require(!bought.IsTimesLimitExceeded(chest), TavrikStatusCode.TimesLimitExceeded);
        Require(!bought.IsInCD(Now), TavrikStatusCode.IsInCD);

        // Diamonds can only replace missing gold, not another currency.
        var diamondsHelpOut = request.ConsumeDiamond && chest.Currency == CurrencyTypes.Gold;
        // A chest that still accepts advertisements is never charged: the advertisement takes the
        // place of the price.
        if (!bought.GetAdDisabled(chest)) player.CountAd(player.Ads is { AdShopChestEnabled: true });
        else player.Pay(chest.Currency, chest.Value, diamondsHelpOut, RareHelper.GetDiamondActionType(chest.Rare));
        bought.BuyCount++;
        bought.BuyCountTotal++;
        bought.CoolDownEndTime = Now + QuorlGameConfig.Default!.GetTimeSpan(TimeSpan.FromMinutes(chest.CoolDownM));
        player.UpdateShopChest(request.Index, bought);
        player.Stats.ShopOpenChestTimes++;
        // Claim rejects the request if a drawn hotpot finds no free slot, so the player doesn't
        // lose part of the contents.
        return new() { Rewards = player.Claim(player.Draw(chest.GetRewardObject())) };
    }
}

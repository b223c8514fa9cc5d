/*
 * Charges the amount that belongs to the chosen currency, draws the chest by the site's strategy
 * and multiplies the result if an advertisement was watched.
 */
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>
/// Opens a site's chest for one of the two currencies that the site accepts. An advertisement increases the reward.
/// </summary>
sealed class OpenSiteChestCommand : PlayerCommand<OpenSiteChest, OpenSiteChestResult>
{
    protected override OpenSiteChestResult Execute(Player player, OpenSiteChest request)
    {
        if (request.Ads)
        {
            player.CountAd(player.Ads is { SiteChestAdditionEnabled: true }, isLimited: true);
            player.Stats.SiteChestAds++;
        }
        Require(player.IsSiteOpen(request.Site), TavrikStatusCode.OutOfTime);
        var site = DataStorage.GetObject<SiteInfo>(request.Site)!;
        var isCollected = request.Currency == site.BankingCurrency1 || request.Currency == site.BankingCurrency2;
        // None is ruled out separately: it would match a site that leaves one of its currencies
        // unset, and Pay takes nothing for None.
        Require(request.Currency != CurrencyTypes.None && isCollected, TavrikStatusCode.RequestIsInvalid);

        player.Pay(request.Currency, request.Currency == site.BankingCurrency1 ? site.BankingAmount1 : site.BankingAmount2);
        var reward = player.Draw(site.GetCustomChestStrategyObject());
        // The reward is multiplied after the draw, so an advertisement changes the amounts but not
        // which cards are picked.
        if (request.Ads) reward.Multiply(player.Ads!.SiteChestAdditionRate);
        reward.Type = RewardTypes.Chest;
        return new() { Rewards = player.Claim(reward) };
    }
}

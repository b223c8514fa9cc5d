using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>Opens a site's chest for one of the two currencies that the site accepts.</summary>
sealed class OpenSiteChestCommand : PlayerCommand<OpenSiteChest, OpenSiteChestResult>
{
    protected override OpenSiteChestResult Execute(Player player, OpenSiteChest request)
    {
        Require(!request.Ads, TavrikStatusCode.RequireAds);
        Require(player.IsSiteOpen(request.Site), TavrikStatusCode.OutOfTime);
        var site = DataStorage.GetObject<SiteInfo>(request.Site)!;
        var isCollected = request.Currency == site.BankingCurrency1 || request.Currency == site.BankingCurrency2;
        Require(request.Currency != CurrencyTypes.None && isCollected, TavrikStatusCode.RequestIsInvalid);

        player.Pay(request.Currency, request.Currency == site.BankingCurrency1 ? site.BankingAmount1 : site.BankingAmount2);
        var reward = player.Draw(site.GetCustomChestStrategyObject());
        reward.Type = RewardTypes.Chest;
        return new() { Rewards = player.Claim(reward) };
    }
}

using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>Accepts an offered quest. The client removes it from its list of offers itself.</summary>
sealed class BuyTimeLimitedQuestCommand : PlayerCommand<BuyTimeLimitedQuest>
{
    protected override void Change(Player player, BuyTimeLimitedQuest request)
    {
        Require(player.TakeQuestOffer(request.Quest), TavrikStatusCode.DataNotFound);
        foreach (var price in DataStorage.GetObject<QuestInfo>(request.Quest)!.Prices) player.Pay(price.CurrencyType, price.Value);
        player.GiveQuest(request.Quest);
    }
}

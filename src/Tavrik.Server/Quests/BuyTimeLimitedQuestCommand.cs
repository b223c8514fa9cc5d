using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>Takes on a quest that is on offer. The client takes it off the offers by itself.</summary>
sealed class BuyTimeLimitedQuestCommand : PlayerCommand<BuyTimeLimitedQuest>
{
    protected override void Change(Player player, BuyTimeLimitedQuest request)
    {
        Require(player.TakeQuestOffer(request.Quest), TavrikStatusCode.DataNotFound);
        foreach (var price in DataStorage.GetObject<QuestInfo>(request.Quest)!.Prices) player.Pay(price.CurrencyType, price.Value);
        player.GiveQuest(request.Quest);
    }
}

using Tavrik.QuestModel;

namespace Tavrik.Server;

sealed class ClaimQuestRewardCommand : PlayerCommand<ClaimQuestReward, ClaimQuestRewardResult>
{
    protected override ClaimQuestRewardResult Execute(Player player, ClaimQuestReward request)
    {
        Require(!request.Ads, TavrikStatusCode.RequireAds);
        var quest = player.GetQuest(request.Quest);
        Require(quest != null, TavrikStatusCode.DataNotFound);
        Require(quest.GetIsCompleted() || Context.Options.Developer, TavrikStatusCode.ConditionInvalid);
        var (info, reward) = (quest.GetQuestObject()!, player.ClaimQuest(quest));
        if (info.IsOffer)
            GuildPoints.Add(Context.Guilds, player, new OfferClaimed(info.OwnerSite, info.Type == QuestTypes.WeeklyOffer));
        return new() { Rewards = reward };
    }
}

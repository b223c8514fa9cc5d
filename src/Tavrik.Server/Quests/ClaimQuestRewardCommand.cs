namespace Tavrik.Server;

sealed class ClaimQuestRewardCommand : PlayerCommand<ClaimQuestReward, ClaimQuestRewardResult>
{
    protected override ClaimQuestRewardResult Execute(Player player, ClaimQuestReward request)
    {
        Require(!request.Ads, TavrikStatusCode.RequireAds);
        var quest = player.GetQuest(request.Quest);
        Require(quest != null, TavrikStatusCode.DataNotFound);
        Require(quest.GetIsCompleted(), TavrikStatusCode.ConditionInvalid);
        return new() { Rewards = player.ClaimQuest(quest) };
    }
}

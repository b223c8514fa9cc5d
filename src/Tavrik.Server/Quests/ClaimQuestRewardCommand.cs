/*
 * Checks that the player has the quest and that it is completed, which the Developer option
 * waives, then lets Player.ClaimQuest remove it and give the reward.
 */
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>Claims the reward of a completed quest. An advertisement can increase it.</summary>
sealed class ClaimQuestRewardCommand : PlayerCommand<ClaimQuestReward, ClaimQuestRewardResult>
{
    protected override ClaimQuestRewardResult Execute(Player player, ClaimQuestReward request)
    {
        var quest = player.GetQuest(request.Quest);
        Require(quest != null, TavrikStatusCode.DataNotFound);
        Require(quest.GetIsCompleted() || Context.Options.Developer, TavrikStatusCode.ConditionInvalid);
        var info = quest.GetQuestObject()!;
        if (request.Ads) player.CountAd(player.Ads != null && info.AdsAdditionalReward > 1);
        // Without an advertisement the rate is 1, and ClaimQuest skips the multiplication.
        var reward = player.ClaimQuest(quest, request.Ads ? info.AdsAdditionalReward : 1);
        // ClaimQuest has already counted this claim for the player's remaining quests; here it
        // only counts towards guild points.
        if (info.IsOffer)
            GuildPoints.Add(Context.Guilds, player, new OfferClaimed(info.OwnerSite, info.Type == QuestTypes.WeeklyOffer));
        return new() { Rewards = reward };
    }
}

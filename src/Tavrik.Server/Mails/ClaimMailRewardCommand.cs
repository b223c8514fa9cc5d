namespace Tavrik.Server;

/// <summary>
/// Claims the reward of a mail. A mail to all players exists once for each language, so all copies are marked as claimed.
/// </summary>
sealed class ClaimMailRewardCommand : PlayerCommand<ClaimMailReward, ClaimMailRewardResult>
{
    protected override ClaimMailRewardResult Execute(Player player, ClaimMailReward request)
    {
        var mail = player.Data.Mails.GetListItemSafe(request.Index);
        Require(mail != null, TavrikStatusCode.MailNotFound);
        Require(!mail.RewardClaimed, TavrikStatusCode.RewardAlreadyClaimed);
        var reward = new RewardInfo { Gold = mail.RewardGolds, Diamond = mail.RewardDiamonds };
        Require(!reward.IsEmpty(), TavrikStatusCode.RewardNotFound);

        foreach (var (index, other) in player.Data.Mails.ToArray().Index())
            if (other == mail || IsCopy(other, mail)) player.UpdateMailState(index, mailChecked: true, rewardClaimed: true);
        return new() { Rewards = player.Claim(reward) };
    }

    static bool IsCopy(MailState a, MailState b) => a.Language != b.Language
        && (a.Type, a.Time, a.RewardGolds, a.RewardDiamonds) == (b.Type, b.Time, b.RewardGolds, b.RewardDiamonds);
}

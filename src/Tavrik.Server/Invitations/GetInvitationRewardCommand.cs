namespace Tavrik.Server;

/// <summary>Nobody has given out any code yet.</summary>
sealed class GetInvitationRewardCommand : PlayerCommand<GetInvitationReward, GetInvitationRewardResult>
{
    protected override GetInvitationRewardResult Execute(Player player, GetInvitationReward request) =>
        throw new TavrikException(TavrikStatusCode.InvitationNotExist);
}

namespace Tavrik.Server;

/// <summary>Always refuses, because there are no invitation codes yet.</summary>
sealed class GetInvitationRewardCommand : PlayerCommand<GetInvitationReward, GetInvitationRewardResult>
{
    protected override GetInvitationRewardResult Execute(Player player, GetInvitationReward request) =>
        throw new TavrikException(TavrikStatusCode.InvitationNotExist);
}

/*
 * Defines rewards for sharing cards and for invitations. A code is requested for a card or for the
 * guild, and both requests have the same reply type. Whoever enters the code sends it in
 * GetInvitationReward.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Claims the reward for showing a new card to friends.</summary>
[Record("beaa10d6-bd28-4982-adb5-1055fe577469"), Request<SocialShareNewCardResult>]
public partial class SocialShareNewCard
{
    [Key<PetInfo>] public string Card;
}

[Record("e487f9e5-a4cf-4de0-b166-8c90fd3e2667")]
public partial class SocialShareNewCardResult
{
    public RewardInfo Reward;
}

[Record("036adbc0-59e0-4296-9e6c-a44601baa53c"), Request<GetInvitationCodeResult>]
public partial class GetCardInvitationCode
{
    [Key<PetInfo>] public string Card;
}

[Record("7c22f614-b433-4db4-8ae0-c5a2d51bfab6"), Request<GetInvitationCodeResult>]
public partial class GetGuildInvitationCode;

[Record("ca08b7b0-12e3-426a-b4a0-aa8050233874")]
public partial class GetInvitationCodeResult
{
    public string Code;
}

[Record("5049d221-1c5f-4fbd-9fcf-ddf74f89583d"), Request<GetInvitationRewardResult>]
public partial class GetInvitationReward
{
    public string Code;
}

[Record("f167dcfd-a276-4789-b8b2-d27539140587")]
public partial class GetInvitationRewardResult
{
    /// <summary>
    /// Tells the client what the code was for, since the request holds only the text of the code.
    /// </summary>
    public InvitationCodeData Data;
    public RewardInfo Reward;
}

namespace Tavrik.Model;

/// <summary>An invitation from one player to another, for a pet or a guild.</summary>
[Record("39f12bdf-5b9e-4e37-846d-4042540f4677")]
public partial class InvitationCodeData
{
    public const int CodeLength = 16;

    public string Id; // the code
    public long Inviter;
    public long Invitee;
    [Key<PetInfo>] public string RequestPet;
    public string RequestGuildId;
    public bool InviterClaimed;
    public bool InviteeClaimed;
}

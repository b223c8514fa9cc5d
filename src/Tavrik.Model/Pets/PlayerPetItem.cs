namespace Tavrik.Model;

/// <summary>A pet that a player owns, with its level, its cards and its strengthening.</summary>
[Record("5bd09c9e-07f3-49f8-bedb-c1da38235f93")]
public partial class PlayerPetItem
{
    [Key<PetInfo>] public string Pet;
    public int Version;
    public int Level;
    public int CardNum;
    public int CardNumTotal;
    public bool IsNew;
    public bool SocialSharedNewCard;
    public bool SocialInvited;
    public int Strengthen;
    public DateTime CDStartTimeStamp;
    public DateTime CDEndTimeStamp;
}

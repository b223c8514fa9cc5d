/*
 * Holds one member's entry in GuildData.Members, which GuildData searches by Id and sorts by
 * Title, Rank and JoinTime.
 */
namespace Tavrik.GuildModel;

[Record("19972538-139c-45c7-a74b-d0ffc322ed62")]
public partial class GuildMemberInfo
{
    public long Id;
    public string PubId;
    public string PlayerName;
    public int CharacterLevel;
    public int Rank;
    public int Contribution;
    public GuildMemberTitle Title;
    public DateTime JoinTime;
}

/// <summary>The titles in ascending order.</summary>
[Record("0c070e77-9e8c-4bd2-b0f3-0b8d5af3c11d")]
public enum GuildMemberTitle
{
    /// <summary>
    /// GuildMemberHelper compares these values with &gt;, so their order decides who outranks whom.
    /// </summary>
    Member, Manager, ViceCaptain, Captain,
}

/*
 * Keeps a player's own copy of their guild's identity, next to a pair of points and a claimable
 * flag for each PlayerGuildRewardTypes value. GetIsClaimable and ResetPoint select the pair by
 * type, and Reset runs ResetPoint for all types when the membership ends.
 */
using Tavrik.GuildModel;

namespace Tavrik.Model;

/// <summary>A player's membership in a guild, and their points for its weekly rewards.</summary>
[Record("6bd3bf91-c827-487a-8573-60811fc0a8ce")]
public partial class PlayerGuildData
{
    public string GuildId;
    public string GuildName;
    public string GuildIconKey;
    public GuildMemberTitle GuildTitle;
    public int GuildContribution;
    public int ChallengePoint;
    public int ResIslandPoint;
    public int AdventurePoint;
    public int OfferQuestPoint;
    public bool ChallengeClaimable;
    public bool ResIslandClaimable;
    public bool AdventureClaimable;
    public bool OfferQuestClaimable;
    public DateTime RewardEndTime;
    public int TotalGuildContribution;

    /// <summary>Ends the membership. The player loses all rewards that they haven't claimed.</summary>
    public void Reset()
    {
        // Only the id is cleared. The name, icon, title and contributions keep their last values,
        // so they don't show whether the player is in a guild.
        GuildId = null!;
        // The loop picks up a new enum value by itself, but GetIsClaimable and ResetPoint each
        // need a case for it.
        foreach (var type in Enum.GetValues<PlayerGuildRewardTypes>()) ResetPoint(type);
    }

    public bool GetIsClaimable(PlayerGuildRewardTypes type) => type switch
    {
        PlayerGuildRewardTypes.Challenge => ChallengeClaimable,
        PlayerGuildRewardTypes.ResIsland => ResIslandClaimable,
        PlayerGuildRewardTypes.Adventure => AdventureClaimable,
        PlayerGuildRewardTypes.OfferQuest => OfferQuestClaimable,
        _ => false,
    };

    /// <summary>
    /// Points and flag are cleared together, so no claimable reward remains without its points. An
    /// unlisted type changes nothing.
    /// </summary>
    public void ResetPoint(PlayerGuildRewardTypes type)
    {
        if (type == PlayerGuildRewardTypes.Challenge) (ChallengePoint, ChallengeClaimable) = (0, false);
        if (type == PlayerGuildRewardTypes.ResIsland) (ResIslandPoint, ResIslandClaimable) = (0, false);
        if (type == PlayerGuildRewardTypes.Adventure) (AdventurePoint, AdventureClaimable) = (0, false);
        if (type == PlayerGuildRewardTypes.OfferQuest) (OfferQuestPoint, OfferQuestClaimable) = (0, false);
    }
}

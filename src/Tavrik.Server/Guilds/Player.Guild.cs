using Tavrik.GuildModel;

namespace Tavrik.Server;

// The player's own guild points, and the copy of the guild that the client knows. The guild itself is in ServerContext.Guilds.
partial class Player
{
    /// <summary>Updates the player's copy of the guild and notifies the client if anything has changed.</summary>
    /// <param name="guild">The player's guild, or null if they aren't in one.</param>
    public void UpdateGuildCopy(GuildData? guild)
    {
        if (guild == null)
        {
            if (Guild != null || !string.IsNullOrEmpty(Data.Guild.GuildId)) UpdateGuild(null);
            return;
        }
        if (!ObjectType.ObjectEquals(Guild, guild)) UpdateGuild(ObjectType.Clone(guild));
        Saved.GuildToldTime = Now;
        EndGuildWeekIfOver(guild);
        var (member, own) = (guild.GetMember(PlayerId)!, Data.Guild);
        if ((own.GuildName, own.GuildIconKey, own.GuildTitle, own.GuildContribution)
            == (guild.Name, guild.IconKey, member.Title, member.Contribution)) return;
        (own.GuildName, own.GuildIconKey, own.GuildTitle) = (guild.Name, guild.IconKey, member.Title);
        own.GuildContribution = member.Contribution;
        UpdatePlayerGuildData();
    }

    /// <summary>
    /// Ends the player's week when the guild's week has ended: rewards for full counters can be claimed, and all other
    /// counters are reset. If the guild's week ends earlier than the player's, the player has changed guilds or the
    /// clock was set back, so no week is over.
    /// </summary>
    public void EndGuildWeekIfOver(GuildData guild)
    {
        if (Data.Guild.RewardEndTime == guild.ContributionResetTime) return;
        var isOver = Data.Guild.RewardEndTime < guild.ContributionResetTime;
        Data.Guild.RewardEndTime = guild.ContributionResetTime;
        if (isOver) EndGuildWeek(Data.Guild, GuildConfig.Default!.MaxPoint);
        UpdatePlayerGuildData();
    }

    static void EndGuildWeek(PlayerGuildData own, int full)
    {
        if (own.ChallengePoint >= full) own.ChallengeClaimable = true;
        else own.ChallengePoint = 0;
        if (own.ResIslandPoint >= full) own.ResIslandClaimable = true;
        else own.ResIslandPoint = 0;
        if (own.AdventurePoint >= full) own.AdventureClaimable = true;
        else own.AdventurePoint = 0;
        if (own.OfferQuestPoint >= full) own.OfferQuestClaimable = true;
        else own.OfferQuestPoint = 0;
    }

    /// <summary>Adds points to one of the player's counters for the weekly chests.</summary>
    public void AddGuildPoints(PlayerGuildRewardTypes type, int points)
    {
        var own = Data.Guild;
        ref var counter = ref own.ChallengePoint;
        if (type == PlayerGuildRewardTypes.ResIsland) counter = ref own.ResIslandPoint;
        if (type == PlayerGuildRewardTypes.Adventure) counter = ref own.AdventurePoint;
        if (type == PlayerGuildRewardTypes.OfferQuest) counter = ref own.OfferQuestPoint;
        counter = Math.Min(counter + points, GuildConfig.Default!.MaxPoint);
        own.TotalGuildContribution += points;
        UpdatePlayerGuildData();
    }
}

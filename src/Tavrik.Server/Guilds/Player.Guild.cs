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
            Saved.GuildChests.Clear();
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
        if (isOver) EndGuildWeek();
        UpdatePlayerGuildData();
    }

    void EndGuildWeek()
    {
        var (own, full) = (Data.Guild, GuildConfig.Default!.MaxPoint);
        End(PlayerGuildRewardTypes.Challenge, ref own.ChallengePoint, ref own.ChallengeClaimable);
        End(PlayerGuildRewardTypes.ResIsland, ref own.ResIslandPoint, ref own.ResIslandClaimable);
        End(PlayerGuildRewardTypes.Adventure, ref own.AdventurePoint, ref own.AdventureClaimable);
        End(PlayerGuildRewardTypes.OfferQuest, ref own.OfferQuestPoint, ref own.OfferQuestClaimable);

        void End(PlayerGuildRewardTypes type, ref int points, ref bool isClaimable)
        {
            // If the chest of an earlier week hasn't been claimed, the counter can be full twice.
            if (points >= 2 * full) Saved.GuildChests.Add(type);
            isClaimable |= points >= full;
            points = isClaimable ? full : 0;
        }
    }

    /// <summary>
    /// Adds points to one of the player's counters for the weekly chests. While the last week's chest hasn't been claimed,
    /// the counter also contains the points for it.
    /// </summary>
    public void AddGuildPoints(PlayerGuildRewardTypes type, int points)
    {
        ref var counter = ref GetGuildPoints(type);
        var full = GuildConfig.Default!.MaxPoint;
        counter = Math.Min(counter + points, Data.Guild.GetIsClaimable(type) ? 2 * full : full);
        Data.Guild.TotalGuildContribution += points;
        UpdatePlayerGuildData();
    }

    /// <summary>Takes the points for a chest out of its counter, unless another chest is left. Those of the present week remain.</summary>
    public void UseGuildPoints(PlayerGuildRewardTypes type)
    {
        if (Saved.GuildChests.Remove(type)) return;
        var rest = GetGuildPoints(type) - GuildConfig.Default!.MaxPoint;
        Data.Guild.ResetPoint(type);
        GetGuildPoints(type) = Math.Max(rest, 0);
        UpdatePlayerGuildData();
    }

    ref int GetGuildPoints(PlayerGuildRewardTypes type)
    {
        if (type == PlayerGuildRewardTypes.ResIsland) return ref Data.Guild.ResIslandPoint;
        if (type == PlayerGuildRewardTypes.Adventure) return ref Data.Guild.AdventurePoint;
        if (type == PlayerGuildRewardTypes.OfferQuest) return ref Data.Guild.OfferQuestPoint;
        return ref Data.Guild.ChallengePoint;
    }
}

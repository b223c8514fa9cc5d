using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Creates the neighbours' guilds and finds neighbours who join those of players.</summary>
static class NeighbourGuilds
{
    /// <summary>Creates a guild from its definition in the content.</summary>
    public static GuildData Create(string id, DateTime now)
    {
        var guild = ObjectType.Clone(DataStorage.GetObject<GuildData>(id))!;
        (guild.Id, guild.CreateTime) = (id, now);
        foreach (var member in guild.Members)
            if (Neighbours.Find(member.Id) is { } neighbour) Fill(member, neighbour, now);
        GuildTime.Begin(guild, now);
        return guild;
    }

    /// <summary>Finds the lowest-ranked neighbour who can join the guild and isn't in one yet; null if there is none.</summary>
    public static GuildMemberInfo? FindNewMember(GuildData guild, DateTime time, Func<long, bool> isMember)
    {
        var free = Neighbours.All.Where(neighbour => !isMember(neighbour.Id) && neighbour.BattleRank >= guild.MinRank)
            .MinBy(neighbour => neighbour.BattleRank);
        if (free == null) return null;
        var member = new GuildMemberInfo();
        Fill(member, free, time);
        return member;
    }

    static void Fill(GuildMemberInfo member, PlayerBattleData neighbour, DateTime time)
    {
        (member.Id, member.PlayerName, member.JoinTime) = (neighbour.Id, neighbour.PlayerName, time);
        (member.CharacterLevel, member.Rank) = (neighbour.CharacterLevel, neighbour.BattleRank);
    }
}

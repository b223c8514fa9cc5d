using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>The neighbours as members of guilds.</summary>
static class NeighbourGuilds
{
    /// <summary>A guild of the content, as it begins.</summary>
    public static GuildData Create(string id, DateTime now)
    {
        var guild = ObjectType.Clone(DataStorage.GetObject<GuildData>(id))!;
        (guild.Id, guild.CreateTime) = (id, now);
        foreach (var member in guild.Members)
            if (Neighbours.Find(member.Id) is { } neighbour) Fill(member, neighbour, now);
        GuildTime.Begin(guild, now);
        return guild;
    }

    /// <summary>Who is in no guild and would join this one, beginners first.</summary>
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

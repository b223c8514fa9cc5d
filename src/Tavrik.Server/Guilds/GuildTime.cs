using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>
/// What time brings to a guild. The servers stand still while the game is closed, so it is worked out when somebody looks, and comes
/// out the same however often that is.
/// </summary>
static class GuildTime
{
    static readonly TimeSpan _week = TimeSpan.FromDays(7);

    /// <summary>When neighbours join a guild that a player has founded.</summary>
    static readonly TimeSpan[] _joining =
        [TimeSpan.FromMinutes(2), TimeSpan.FromHours(1), TimeSpan.FromHours(8), TimeSpan.FromDays(1), TimeSpan.FromDays(3)];

    public static void Begin(GuildData guild, DateTime now)
    {
        (guild.CreateTime, guild.UpdateTime, guild.ContributionResetTime) = (now, now, now + _week);
        guild.GuildAdventure = new()
        {
            Record = new() { Seed = guild.Id.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter)) },
            NextStartTime = now,
        };
    }

    /// <summary>Tells whether anything has happened. <see cref="GuildData.UpdateTime"/> is how far this has come.</summary>
    /// <param name="isMember">Whether somebody is in a guild already.</param>
    public static bool Pass(GuildData guild, DateTime now, Func<long, bool> isMember)
    {
        var hasChanged = SetBack(guild, now);
        while (guild.ContributionResetTime <= now)
        {
            guild.ContributionResetTime += _week;
            foreach (var member in guild.Members) member.Contribution = 0;
            hasChanged = true;
        }
        if (DataStorage.GetObject<GuildData>(guild.Id) == null)
            foreach (var time in _joining.Select(span => guild.CreateTime + span).Where(time => time > guild.UpdateTime && time <= now))
            {
                hasChanged = true;
                if (!guild.IsFull && NeighbourGuilds.FindNewMember(guild, time, isMember) is { } member) guild.Members.Add(member);
            }
        hasChanged |= GuildAdventures.Pass(guild, now);
        if (hasChanged) guild.UpdateTime = now;
        return hasChanged;
    }

    /// <summary>A clock that was set back stops neither the week nor the adventures.</summary>
    static bool SetBack(GuildData guild, DateTime now)
    {
        var (adventure, isWeekAhead) = (guild.GuildAdventure, guild.ContributionResetTime > now + _week);
        if (isWeekAhead) guild.ContributionResetTime = now + _week;
        var ahead = (adventure.Level == null ? adventure.NextStartTime : adventure.StartTime) - now;
        if (ahead <= TimeSpan.Zero) return isWeekAhead;
        adventure.NextStartTime -= ahead;
        adventure.CurrentPlayerId = 0;
        if (adventure.Level != null) (adventure.StartTime, adventure.EndTime) = (now, adventure.EndTime - ahead);
        return true;
    }
}

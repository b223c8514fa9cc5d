using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>
/// Brings guilds up to date. The servers don't run while the game is closed, so all changes since the last update are
/// calculated when a guild is used. The result doesn't depend on how often that happens.
/// </summary>
static class GuildTime
{
    static readonly TimeSpan _week = TimeSpan.FromDays(7), _century = TimeSpan.FromDays(36500);

    /// <summary>When neighbours join a guild that a player has founded, counted from its foundation.</summary>
    static readonly TimeSpan[] _joining =
        [TimeSpan.FromMinutes(2), TimeSpan.FromHours(1), TimeSpan.FromHours(8), TimeSpan.FromDays(1), TimeSpan.FromDays(3)];

    public static void Begin(GuildData guild, DateTime now)
    {
        (guild.CreateTime, guild.UpdateTime, guild.ContributionResetTime) = (now, now, now + _week);
        BeginAdventures(guild, now);
    }

    static void BeginAdventures(GuildData guild, DateTime now) => guild.GuildAdventure = new()
    {
        Record = new() { Seed = guild.Id.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter)) },
        NextStartTime = now,
    };

    /// <summary>Applies all changes since <see cref="GuildData.UpdateTime"/>. Returns whether anything has changed.</summary>
    /// <param name="isMember">Whether the player with this id is already in a guild.</param>
    public static bool Update(GuildData guild, DateTime now, Func<long, bool> isMember)
    {
        var isDamaged = !IsSound(guild.GuildAdventure, now);
        if (isDamaged) BeginAdventures(guild, now);
        var hasChanged = CorrectFutureDates(guild, now) || isDamaged;
        while (guild.ContributionResetTime <= now)
        {
            guild.ContributionResetTime += _week;
            foreach (var member in guild.Members) member.Contribution = 0;
            hasChanged = true;
        }
        if (IsFoundedByPlayer(guild))
            foreach (var time in _joining.Select(span => guild.CreateTime + span).Where(time => time > guild.UpdateTime && time <= now))
            {
                hasChanged = true;
                if (!guild.IsFull && NeighbourGuilds.FindNewMember(guild, time, isMember) is { } member)
                    guild.Members.Add(member);
            }
        hasChanged |= LetNeighboursContribute(guild, now);
        hasChanged |= GuildAdventures.Update(guild, now);
        if (hasChanged) guild.UpdateTime = now;
        return hasChanged;
    }

    /// <summary>Whether a player has founded the guild. All others are defined in the content.</summary>
    public static bool IsFoundedByPlayer(GuildData guild) => DataStorage.GetObject<GuildData>(guild.Id) == null;

    // Neighbours contribute something every day, some of them more than others.
    static bool LetNeighboursContribute(GuildData guild, DateTime now)
    {
        var weekStart = guild.ContributionResetTime - _week;
        var changed = guild.Members.FindAll(member => Neighbours.Find(member.Id) != null && member.Contribution != GetContribution(member));
        foreach (var member in changed) member.Contribution = GetContribution(member);
        return changed.Count > 0;

        int GetContribution(GuildMemberInfo member) =>
            (now - (member.JoinTime > weekStart ? member.JoinTime : weekStart)).Days * (3 + (int)(member.Id % 8));
    }

    // A damaged file can lack the adventure, or contain impossible numbers of towers or dates that are centuries away. With them,
    // the guild's members could never log in again, or only after all adventures since the year 1.
    static bool IsSound(GuildAdventureInfo? adventure, DateTime now)
    {
        return adventure is { Record: { TowerTotal: >= 0, TowerRest: >= 0 } record } && IsNear(adventure.NextStartTime)
            && (!GuildAdventures.HasLevel(adventure) || IsNear(adventure.StartTime) && (record.Win || record.TowerRest > 0));

        bool IsNear(DateTime time) => (time - now).Duration() < _century;
    }

    /// <summary>
    /// Corrects dates in the future if the clock was set back. Otherwise, the guild's week and adventure would last too
    /// long, and neighbours would neither join nor take their turns.
    /// </summary>
    static bool CorrectFutureDates(GuildData guild, DateTime now)
    {
        var (adventure, isWeekAhead) = (guild.GuildAdventure, guild.ContributionResetTime > now + _week);
        var hasLevel = GuildAdventures.HasLevel(adventure);
        if (isWeekAhead) guild.ContributionResetTime = now + _week;
        if (guild.CreateTime > now) guild.CreateTime = guild.UpdateTime = now;
        foreach (var member in guild.Members)
            if (member.JoinTime > now) member.JoinTime = now;
        // A new guild's first adventure can be as far away as the next one of its founder's former guild.
        var ahead = (hasLevel ? adventure.StartTime : adventure.NextStartTime - GuildAdventures.Cycle) - now;
        if (ahead <= TimeSpan.Zero) return isWeekAhead;
        adventure.NextStartTime -= ahead;
        adventure.CurrentPlayerId = 0;
        if (hasLevel) (adventure.StartTime, adventure.EndTime) = (now, adventure.EndTime - ahead);
        return true;
    }
}

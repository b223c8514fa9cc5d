using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>
/// All guilds on this machine, including the neighbours' guilds from the content. A guild's list of members decides who
/// belongs to it; players only store the copy that was last sent to their client.
/// </summary>
sealed class Guilds(Database database, Players players, Connections connections)
{
    readonly HashSet<string> _changed = [];
    Dictionary<string, GuildData>? _guilds;

    static DateTime Now => ModelClock.Now;
    Dictionary<string, GuildData> Loaded => _guilds ??= Load();

    /// <summary>All guilds, brought up to date.</summary>
    public IEnumerable<GuildData> All => Loaded.Values.ToArray().Select(BringUpToDate);

    public GuildData? Find(string? id) => id != null && Loaded.TryGetValue(id, out var guild) ? BringUpToDate(guild) : null;
    public GuildData? FindOf(long playerId) => Find(Loaded.Values.FirstOrDefault(guild => guild.ContainsPlayer(playerId))?.Id);

    /// <summary>Returns the player's guild. Throws if they aren't in one.</summary>
    public GuildData GetOf(long playerId) => FindOf(playerId) ?? throw new TavrikException(TavrikStatusCode.NotInGuild);

    public bool IsNameTaken(string name) => Loaded.Values.Any(guild => string.Equals(guild.Name, name, StringComparison.OrdinalIgnoreCase));

    public void Add(GuildData guild)
    {
        Loaded.Add(guild.Id, guild);
        Announce(guild);
    }

    /// <summary>Marks a guild as changed and notifies all members who are online.</summary>
    public void Announce(GuildData guild)
    {
        MarkChanged(guild);
        foreach (var member in guild.Members.Where(member => connections.IsOnline(member.Id)).ToArray())
            players.Get(member.Id).UpdateGuildCopy(guild);
    }

    /// <summary>Marks a guild as changed without notifying anyone. Members receive the change with one of their next heartbeats.</summary>
    public void MarkChanged(GuildData guild) => _changed.Add(guild.Id);

    /// <summary>Updates the player's entry in their guild and, from time to time, sends the guild to the client.</summary>
    public void Synchronise(Player player)
    {
        var guild = FindOf(player.PlayerId);
        if (guild?.GetMember(player.PlayerId) is { } member)
        {
            var shown = ObjectType.Clone(member);
            player.FillGuildMemberInfo(member);
            if (!ObjectType.ObjectEquals(shown, member)) MarkChanged(guild);
        }
        var span = TimeSpan.FromSeconds(GuildConfig.Default?.ClientReloadTimeSpanS ?? 0);
        if (guild == null || (Now - player.Saved.GuildToldTime).Duration() >= span) player.UpdateGuildCopy(guild);
    }

    /// <summary>Adds the player's guild and title to their public profile.</summary>
    public PlayerPublicInfo AddGuildTo(PlayerPublicInfo info)
    {
        if (FindOf(info.PlayerId) is not { } guild) return info;
        var member = guild.GetMember(info.PlayerId)!;
        (info.GuildId, info.GuildName, info.GuildFlagKey) = (guild.Id, guild.Name, guild.IconKey);
        (info.GuildTitle, info.GuildContribution) = (member.Title, member.Contribution);
        return info;
    }

    /// <summary>
    /// Changes a member's title. The next adventure can't start earlier than now, so that a neighbour who becomes an
    /// officer doesn't start one in the past.
    /// </summary>
    public static void SetTitle(GuildData guild, GuildMemberInfo member, GuildMemberTitle title)
    {
        member.Title = title;
        if (guild.GuildAdventure.CanGuildAdventureStart(Now)) guild.GuildAdventure.NextStartTime = Now;
    }

    /// <summary>
    /// Removes a member. If it was the captain, the member with the highest title takes over. If nobody is left, or no
    /// player in a guild that a player founded, the guild is deleted.
    /// </summary>
    public void RemoveMember(GuildData guild, long playerId)
    {
        guild.Members.RemoveAll(member => member.Id == playerId);
        if (HasEnded(guild))
        {
            Loaded.Remove(guild.Id);
            _changed.Add(guild.Id);
        }
        else
        {
            guild.Members.Sort(GuildData.GuildMemberSorter);
            if (guild.Members[0] is { Title: not GuildMemberTitle.Captain } first)
                SetTitle(guild, first, GuildMemberTitle.Captain);
            Announce(guild);
        }
        players.Find(playerId)?.UpdateGuildCopy(null);
    }

    /// <summary>Writes the changed guilds to the database after a successful request.</summary>
    public void Store()
    {
        foreach (var id in _changed)
            if (Loaded.TryGetValue(id, out var guild)) Write(guild);
            else database.Write("DELETE FROM guilds WHERE id = @0", id);
        _changed.Clear();
    }

    /// <summary>Discards all changes after a failed request. The guilds are loaded again when they are needed.</summary>
    public void Undo()
    {
        if (_changed.Count > 0) _guilds = null;
        _changed.Clear();
    }

    public void Forget() => _guilds = null;

    // A player's guild ends with its last player. Otherwise, its neighbours could never join another player's guild.
    bool HasEnded(GuildData guild) => guild.Members.Count == 0
        || GuildTime.IsFoundedByPlayer(guild) && !guild.Members.Exists(member => HasAccount(member.Id));

    // Neighbours have no account, nor do players who have lost their data and begun anew.
    bool HasAccount(long playerId) => database.Read("SELECT player FROM accounts WHERE player = @0", playerId) != null;

    GuildData BringUpToDate(GuildData guild)
    {
        if (GuildTime.Update(guild, Now, id => Loaded.Values.Any(other => other.ContainsPlayer(id)))) MarkChanged(guild);
        return guild;
    }

    void Write(GuildData guild) =>
        database.Write("INSERT OR REPLACE INTO guilds (id, data) VALUES (@0, @1)", guild.Id, StoredRecords.Write(guild));

    Dictionary<string, GuildData> Load()
    {
        var guilds = new Dictionary<string, GuildData>();
        foreach (var data in database.ReadAll("SELECT data FROM guilds"))
        {
            if (StoredRecords.TryRead<GuildData>(data) is not { Id: not null } guild) continue;
            // Earlier versions of the game kept guilds without players.
            if (HasEnded(guild)) _changed.Add(guild.Id);
            else guilds.TryAdd(guild.Id, guild);
        }
        foreach (var id in DataStorage.GetDataIds<GuildData>().Where(id => !guilds.ContainsKey(id)).ToArray())
        {
            guilds.Add(id, NeighbourGuilds.Create(id, Now));
            _changed.Add(id);
        }
        return guilds;
    }
}

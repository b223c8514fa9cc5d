using System.Security.Cryptography;

namespace Tavrik.Server;

/// <summary>Loads players on demand. All players that a request uses are stored if it succeeds and loaded again if it fails.</summary>
sealed class Players(Database database, Connections connections)
{
    sealed class Entry(Player player, byte[] stored)
    {
        public Player Player { get; } = player;
        public byte[] Stored { get; set; } = stored;
    }

    // Above this number, players who are offline are removed from memory.
    const int MaxLoaded = 100;

    readonly Dictionary<long, Entry> _players = [];
    readonly HashSet<long> _used = [];

    /// <summary>Returns the player with an id, or null if there is none.</summary>
    public Player? Find(long id)
    {
        if (!_players.TryGetValue(id, out var entry))
        {
            if (database.ReadRow("SELECT data, battles FROM players WHERE id = @0", id) is not [byte[] data, var battles])
                return null;
            // If the recent battles are damaged, the player only loses these.
            var saved = battles is DBNull ? null : StoredRecords.TryRead<SavedBattles>(battles);
            _players.Add(id, entry = new(new(StoredRecords.Read<SavedPlayer>(data), saved ?? new(), connections), data));
        }
        _used.Add(id);
        return entry.Player;
    }

    public Player? FindByPubId(string? pubId) => database.Read("SELECT id FROM players WHERE pubid = @0", pubId) is long id
        ? Find(id) : null;

    public Player Get(long id) => Find(id) ?? throw new TavrikException(TavrikStatusCode.NotHasUser);

    /// <summary>Whether the player's data is complete. The content needn't be loaded yet.</summary>
    public bool CanRead(long id) => database.Read("SELECT data FROM players WHERE id = @0", id) is { } stored
        && StoredRecords.TryRead<SavedPlayer>(stored) is { Data: { } data, Internal: { } secret }
        // A record is read as an empty one if the name of its field is damaged.
        && data.Id == id && secret.Id == id;

    /// <summary>Creates a player with the initial data from the settings.</summary>
    public Player Create(DateTime now)
    {
        var first = (long)PlayerConfig.Default!.PlayerIdBegin;
        var id = Math.Max(first, (long?)database.Read("SELECT max(id) FROM players") + 1 ?? first);
        var saved = NewPlayer.Create(id, now);
        saved.PubId = DrawCode(8);
        var data = StoredRecords.Write(saved);
        database.Write("INSERT INTO players (id, pubid, data) VALUES (@0, @1, @2)", id, saved.PubId, data);
        return Get(id);
    }

    /// <summary>Returns a code that nobody can guess. It contains no characters that look alike.</summary>
    public static string DrawCode(int length) => RandomNumberGenerator.GetString("23456789ABCDEFGHJKLMNPQRSTUVWXYZ", length);

    /// <summary>Whether a player other than the one with this id has the name.</summary>
    public bool IsNameTaken(string name, long id) => database.Read("SELECT id FROM players WHERE name = @0 AND id != @1", name, id) != null;

    /// <summary>Stores the players that a successful request has changed.</summary>
    public void Store()
    {
        foreach (var id in _used)
        {
            if (!_players.TryGetValue(id, out var entry)) continue;
            entry.Player.ApplyConsequences();
            if (entry.Player.SaveBattles() is { } battles)
                database.Write("UPDATE players SET battles = @1 WHERE id = @0", id, StoredRecords.Write(battles));
            var data = StoredRecords.Write(entry.Player.Save());
            if (data.AsSpan().SequenceEqual(entry.Stored)) continue;
            var name = entry.Player.PlayerName;
            database.Write("UPDATE players SET name = @1, data = @2 WHERE id = @0", id, name == "" ? null : name, data);
            entry.Stored = data;
        }
        _used.Clear();
        if (_players.Count <= MaxLoaded) return;
        foreach (var id in _players.Keys.Where(id => !connections.IsOnline(id)).ToArray()) _players.Remove(id);
    }

    /// <summary>Drops the players that a failed request may have changed, so that they are loaded again.</summary>
    public void Undo()
    {
        foreach (var id in _used) _players.Remove(id);
        _used.Clear();
    }

    /// <summary>Drops all players, because their last changes couldn't be stored.</summary>
    public void Forget() => _players.Clear();
}

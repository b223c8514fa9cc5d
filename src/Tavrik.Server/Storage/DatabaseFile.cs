using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tavrik.Server;

/// <summary>Opens or creates the database. A file that can't be used stays as it is.</summary>
static class DatabaseFile
{
    public const string Name = "players.db";
    const string Log = "-wal", Journal = "-journal";
    const int Error = 1, Busy = 5, Corrupt = 11, NoDatabase = 26;

    // The changes that each version has made to the tables.
    static readonly string[] _tables =
    [
        """
        CREATE TABLE players (id INTEGER PRIMARY KEY, pubid TEXT NOT NULL UNIQUE, name TEXT UNIQUE, data BLOB NOT NULL);
        CREATE TABLE accounts (operator TEXT, user TEXT, player INTEGER NOT NULL, proof BLOB NOT NULL,
            PRIMARY KEY (operator, user)) WITHOUT ROWID;
        CREATE TABLE tickets (hash BLOB PRIMARY KEY, player INTEGER NOT NULL, time INTEGER NOT NULL) WITHOUT ROWID;
        """,
        "CREATE TABLE guilds (id TEXT PRIMARY KEY, data BLOB NOT NULL) WITHOUT ROWID;",
        "ALTER TABLE players ADD COLUMN battles BLOB;",
        // Until somebody accepts the invitation, the invitee is 0. An invitation has either a pet or a guild. The last line
        // allows each player only one open invitation for each pet and one for guilds, so that nobody can fill the table.
        """
        CREATE TABLE invitations (code TEXT PRIMARY KEY, inviter INTEGER NOT NULL, invitee INTEGER NOT NULL DEFAULT 0,
            pet TEXT NOT NULL, guild TEXT NOT NULL, UNIQUE (inviter, invitee, pet)) WITHOUT ROWID;
        """,
        "CREATE TABLE replays (level TEXT PRIMARY KEY, data BLOB NOT NULL);",
    ];

    // Fails if the name of a table or column is damaged, which SQLite's own check doesn't notice. Add the columns of each new version.
    const string ReadNoRow = """
        SELECT p.id, pubid, name, p.data, battles, operator, user, a.player, proof, hash, t.player, time, g.id, g.data,
            code, inviter, invitee, pet, guild, level, r.data
        FROM players p, accounts a, tickets t, guilds g, invitations i, replays r LIMIT 0
        """;

    /// <param name="folder">The folder of the file. If it is null, the database is kept in memory.</param>
    public static Database Open(string? folder)
    {
        if (folder == null) return new(Connect(":memory:"));
        var path = Path.Combine(folder, Name);
        try
        {
            Directory.CreateDirectory(folder);
            if (IsEmptied(path)) throw new StorageException(StorageProblems.Damaged, path);
            if (!File.Exists(path)) Create(path);
            return new(Connect(path));
        }
        catch (SqliteException e)
        {
            var problem = e.SqliteErrorCode switch
            {
                Busy => StorageProblems.InUse,
                // Statements that worked in every other file are only wrong if the tables are.
                Corrupt or NoDatabase or Error => StorageProblems.Damaged,
                _ => StorageProblems.NotWritable,
            };
            throw new StorageException(problem, path, e);
        }
        catch (Exception e) when (e is IOException and not StorageException or UnauthorizedAccessException)
        {
            throw new StorageException(StorageProblems.NotWritable, path, e);
        }
    }

    /// <summary>
    /// Renames a damaged file, so that the next start creates a new one. Another process may have done this already. Its
    /// new file stays and counts as in use, because the caller doesn't know the login data that belongs to it.
    /// </summary>
    /// <exception cref="StorageException">The file isn't damaged.</exception>
    public static void SetAside(string folder)
    {
        try
        {
            Open(folder).Dispose();
            throw new StorageException(StorageProblems.InUse, Path.Combine(folder, Name));
        }
        catch (StorageException e) when (e.Problem == StorageProblems.Damaged)
        {
            // Nobody uses this file.
        }
        var path = Path.Combine(folder, Name);
        var target = path + LocalTime.UtcNow.ToString("'.damaged-'yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        foreach (var part in new[] { "", Log, "-shm" })
            if (File.Exists(path + part)) File.Move(path + part, target + part);
    }

    // The file gets its name when it is complete. Otherwise, it would look damaged if the program ended before, or if the disk was
    // full.
    static void Create(string path)
    {
        var draft = path + ".new";
        try
        {
            Connect(draft).Dispose();
        }
        catch (SqliteException) when (File.Exists(path))
        {
            // Another process was quicker and has renamed the draft, which SQLite reports as a fault of the disk.
            return;
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NoDatabase or Error)
        {
            // After a power failure, the file can consist of zeros. Nobody has ever played with it.
            foreach (var part in new[] { "", Log, "-shm", Journal }) File.Delete(draft + part);
            Connect(draft).Dispose();
        }
        try
        {
            File.Move(draft, path);
        }
        catch (IOException) when (File.Exists(path))
        {
            // Another process was quicker.
            File.Delete(draft);
        }
    }

    // SQLite would take an empty file for a new database, and delete the log with the latest changes. But with a journal, the
    // file has never contained anything: an earlier version of the program has created it and ended before the first change was
    // complete.
    static bool IsEmptied(string path) =>
        new FileInfo(path) is { Exists: true } file ? file.Length == 0 && !File.Exists(path + Journal) : File.Exists(path + Log);

    static SqliteConnection Connect(string path)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            connection.Open();
            if (File.Exists(path)) HideFromOthers(path);
            // No other process may change the file, because the servers keep players in memory.
            Run(connection, "PRAGMA locking_mode = EXCLUSIVE");
            Run(connection, "BEGIN EXCLUSIVE; COMMIT");
            var version = Convert.ToInt32(Run(connection, "PRAGMA user_version"), CultureInfo.InvariantCulture);
            if (version > _tables.Length) throw new StorageException(StorageProblems.Newer, path);
            if (version < 0) throw new StorageException(StorageProblems.Damaged, path);
            if (version > 0 && Run(connection, "PRAGMA quick_check(1)") is not "ok")
                throw new SqliteException("The check finds damage.", Corrupt);
            if (version < _tables.Length)
                Run(connection, $"BEGIN; {string.Concat(_tables[version..])} PRAGMA user_version = {_tables.Length}; COMMIT");
            Run(connection, ReadNoRow);
            // The log starts last. SQLite reports no error if it can't copy its log into the file while closing it, so on a full disk,
            // a new file would get its name without its tables.
            Run(connection, "PRAGMA journal_mode = WAL");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    // The file contains hashes of passwords. SQLite creates its log with the same access rights.
    static void HideFromOthers(string path)
    {
        if (OperatingSystem.IsWindows()) return;
        try
        {
            File.SetUnixFileMode(path, File.GetUnixFileMode(path) & (UnixFileMode.UserRead | UnixFileMode.UserWrite));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            e.LogError($"Other users can read {path}.");
        }
    }

    static object? Run(SqliteConnection connection, string sql)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }
}

using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Tavrik.Server;

/// <summary>
/// Opens or creates the database. A damaged file is renamed and replaced. A file that is in use or was written by a
/// newer version of the game stays as it is.
/// </summary>
static class DatabaseFile
{
    public const string Name = "players.db";
    const int Busy = 5, Corrupt = 11, NoDatabase = 26;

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
    ];

    /// <param name="folder">The folder of the file. If it is null, the database is kept in memory.</param>
    /// <param name="damaged">Where a damaged file was moved to, or null.</param>
    public static Database Open(string? folder, out string? damaged)
    {
        damaged = null;
        if (folder == null) return new(Open(":memory:"));
        Directory.CreateDirectory(folder);
        var path = Path.Combine(folder, Name);
        try
        {
            return new(Open(path));
        }
        catch (SqliteException e) when (e.SqliteErrorCode == Busy)
        {
            throw new StorageException(StorageProblems.InUse, path, e);
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NoDatabase)
        {
            e.LogError($"{path} is damaged.");
            damaged = SetAside(path);
            return new(Open(path));
        }
    }

    static SqliteConnection Open(string path)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            connection.Open();
            // No other process may change the file, because the servers keep players in memory.
            Run(connection, "PRAGMA locking_mode = EXCLUSIVE");
            Run(connection, "BEGIN EXCLUSIVE; COMMIT");
            var version = Convert.ToInt32(Run(connection, "PRAGMA user_version"), CultureInfo.InvariantCulture);
            if (version > _tables.Length) throw new StorageException(StorageProblems.Newer, path);
            Run(connection, "PRAGMA journal_mode = WAL");
            if (version > 0 && Run(connection, "PRAGMA quick_check(1)") is not "ok")
                throw new SqliteException("The check finds damage.", Corrupt);
            if (version < _tables.Length)
                Run(connection, $"BEGIN; {string.Concat(_tables[version..])} PRAGMA user_version = {_tables.Length}; COMMIT");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    static string SetAside(string path)
    {
        var target = path + LocalTime.UtcNow.ToString("'.damaged-'yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
        foreach (var part in new[] { "", "-wal", "-shm" })
            if (File.Exists(path + part)) File.Move(path + part, target + part, overwrite: true);
        return target;
    }

    static object? Run(SqliteConnection connection, string sql)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }
}

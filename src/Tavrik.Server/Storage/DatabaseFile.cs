using Microsoft.Data.Sqlite;

namespace Tavrik.Server;

/// <summary>Opens the file, or a new one.</summary>
static class DatabaseFile
{
    public const string Name = "players.db";
    const int Version = 1;

    const string Tables = """
        CREATE TABLE players (id INTEGER PRIMARY KEY, pubid TEXT NOT NULL UNIQUE, name TEXT UNIQUE, data BLOB NOT NULL);
        CREATE TABLE accounts (operator TEXT, user TEXT, player INTEGER NOT NULL, proof BLOB, PRIMARY KEY (operator, user)) WITHOUT ROWID;
        CREATE TABLE tickets (hash BLOB PRIMARY KEY, player INTEGER NOT NULL, time INTEGER NOT NULL) WITHOUT ROWID;
        """;

    /// <param name="folder">Without one everything stays in memory.</param>
    public static Database Open(string? folder)
    {
        if (folder != null) Directory.CreateDirectory(folder);
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder
        {
            DataSource = folder == null ? ":memory:" : Path.Combine(folder, Name),
            Pooling = false,
            DefaultTimeout = 1,
        }.ToString());
        connection.Open();
        Run(connection, "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;");
        if (Convert.ToInt32(Run(connection, "PRAGMA user_version")) == 0)
            Run(connection, $"BEGIN; {Tables} PRAGMA user_version = {Version}; COMMIT;");
        return new(connection);
    }

    static object? Run(SqliteConnection connection, string sql)
    {
        using var command = connection.CreateCommand();
        command.CommandText = sql;
        return command.ExecuteScalar();
    }
}

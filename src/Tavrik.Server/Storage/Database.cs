using Microsoft.Data.Sqlite;

namespace Tavrik.Server;

/// <summary>
/// The file in which everything is stored. What a request writes is undone when it fails, and what several requests have
/// written reaches the disk together, on a thread beside the game's.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
sealed class Database : IDisposable
{
    readonly SqliteConnection _connection;
    readonly Dictionary<string, SqliteCommand> _commands = [];
    bool _isWriting;

    internal Database(SqliteConnection connection) => _connection = connection;

    /// <summary>Whether anything waits for <see cref="Commit"/>.</summary>
    public bool HasChanges { get; private set; }

    /// <summary>Reads one value of the first row; none without a row. Parameters are @0, @1 and so on.</summary>
    public object? Read(string sql, params ReadOnlySpan<object?> values) =>
        Prepare(sql, values).ExecuteScalar() is { } value and not DBNull ? value : null;

    /// <summary>Reads the first row; none if there is none.</summary>
    public object[]? ReadRow(string sql, params ReadOnlySpan<object?> values)
    {
        using var reader = Prepare(sql, values).ExecuteReader();
        if (!reader.Read()) return null;
        var row = new object[reader.FieldCount];
        reader.GetValues(row);
        return row;
    }

    /// <summary>Reads the first value of each row.</summary>
    public List<object> ReadAll(string sql)
    {
        var values = new List<object>();
        using var reader = Prepare(sql, []).ExecuteReader();
        while (reader.Read()) values.Add(reader.GetValue(0));
        return values;
    }

    /// <summary>Writes as a part of the running request.</summary>
    public void Write(string sql, params ReadOnlySpan<object?> values)
    {
        if (!HasChanges) Run("BEGIN IMMEDIATE");
        HasChanges = true;
        if (!_isWriting) Run("SAVEPOINT request");
        _isWriting = true;
        Prepare(sql, values).ExecuteNonQuery();
    }

    /// <summary>The request has succeeded.</summary>
    public void Keep()
    {
        if (_isWriting) Run("RELEASE request");
        _isWriting = false;
    }

    /// <summary>The request has failed: nothing that it has written stays.</summary>
    public void Undo()
    {
        if (!_isWriting) return;
        Run("ROLLBACK TO request");
        Keep();
    }

    /// <summary>Brings everything to the disk, or nothing of it.</summary>
    public void Commit()
    {
        try
        {
            Run("COMMIT");
        }
        catch (SqliteException)
        {
            // Some failures have ended the transaction already.
            if (SQLitePCL.raw.sqlite3_get_autocommit(_connection.Handle) == 0) Run("ROLLBACK");
            throw;
        }
        finally
        {
            HasChanges = false;
        }
    }

    public void Dispose()
    {
        foreach (var command in _commands.Values) command.Dispose();
        _connection.Dispose();
    }

    void Run(string sql) => Prepare(sql, []).ExecuteNonQuery();

    SqliteCommand Prepare(string sql, ReadOnlySpan<object?> values)
    {
        if (!_commands.TryGetValue(sql, out var command))
        {
            _commands.Add(sql, command = _connection.CreateCommand());
            command.CommandText = sql;
            for (var i = 0; i < values.Length; i++) command.Parameters.Add(new SqliteParameter { ParameterName = $"@{i}" });
        }
        for (var i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i] ?? DBNull.Value;
        return command;
    }
}

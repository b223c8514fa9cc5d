using Microsoft.Data.Sqlite;

namespace Tavrik.Server;

/// <summary>
/// The database for everything that the servers store. The changes of a failed request are undone, and those of several
/// successful ones are written to disk together by <see cref="Commit"/>, which can run on another thread.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
sealed class Database : IDisposable
{
    readonly SqliteConnection _connection;
    readonly Dictionary<string, SqliteCommand> _commands = [];
    bool _isWriting;

    internal Database(SqliteConnection connection) => _connection = connection;

    /// <summary>Whether there are changes that <see cref="Commit"/> has to write.</summary>
    public bool HasChanges { get; private set; }

    /// <summary>Returns the first value of the first row, or null. Parameters are called @0, @1 and so on.</summary>
    public object? Read(string sql, params ReadOnlySpan<object?> values) =>
        Prepare(sql, values).ExecuteScalar() is { } value and not DBNull ? value : null;

    /// <summary>Returns the first row, or null if there is none.</summary>
    public object[]? ReadRow(string sql, params ReadOnlySpan<object?> values)
    {
        using var reader = Prepare(sql, values).ExecuteReader();
        if (!reader.Read()) return null;
        var row = new object[reader.FieldCount];
        reader.GetValues(row);
        return row;
    }

    /// <summary>Returns the first value of each row.</summary>
    public List<object> ReadAll(string sql)
    {
        var values = new List<object>();
        using var reader = Prepare(sql, []).ExecuteReader();
        while (reader.Read()) values.Add(reader.GetValue(0));
        return values;
    }

    /// <summary>Executes a statement as part of the current request.</summary>
    public void Write(string sql, params ReadOnlySpan<object?> values)
    {
        if (!HasChanges) Run("BEGIN IMMEDIATE");
        HasChanges = true;
        if (!_isWriting)
        {
            _isWriting = true;
            Run("SAVEPOINT request");
        }
        Prepare(sql, values).ExecuteNonQuery();
    }

    /// <summary>Keeps the changes of a successful request.</summary>
    public void ReleaseSavepoint()
    {
        if (_isWriting) Run("RELEASE request");
        _isWriting = false;
    }

    /// <summary>
    /// Undoes the changes of a failed request. Returns false if this isn't possible without those of the earlier
    /// requests: after some errors, such as a full disk, SQLite rolls the whole transaction back.
    /// </summary>
    public bool Undo()
    {
        try
        {
            if (_isWriting) Run("ROLLBACK TO request");
            ReleaseSavepoint();
            return true;
        }
        catch (SqliteException)
        {
            RollBack();
            return false;
        }
    }

    /// <summary>Writes the changes of all requests to disk, or none of them if it fails.</summary>
    public void Commit()
    {
        try
        {
            Run("COMMIT");
            HasChanges = false;
        }
        catch (SqliteException)
        {
            RollBack();
            throw;
        }
    }

    void RollBack()
    {
        (HasChanges, _isWriting) = (false, false);
        // SQLite may have done this already.
        if (SQLitePCL.raw.sqlite3_get_autocommit(_connection.Handle) == 0) Run("ROLLBACK");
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

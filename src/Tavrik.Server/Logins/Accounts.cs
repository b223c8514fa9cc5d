using System.Security.Cryptography;
using System.Text;

namespace Tavrik.Server;

/// <summary>Proves to the game server that the login server has accepted a player.</summary>
readonly record struct Ticket(string Text, DateTime Time);

/// <summary>Maps accounts to players and issues tickets. Secrets are only stored as hashes.</summary>
sealed class Accounts(Database database)
{
    /// <summary>The maximum length of user ids, passwords and the names of operators.</summary>
    public const int MaxLength = 100;

    static readonly TimeSpan _validity = TimeSpan.FromDays(30);

    public bool AreEmpty => database.Read("SELECT player FROM accounts LIMIT 1") == null;

    /// <summary>Returns the account's player and the hash of its secret, or null if there is no such account.</summary>
    public (long PlayerId, byte[] Proof)? Find(string operatorId, string userId) =>
        database.ReadRow("SELECT player, proof FROM accounts WHERE operator = @0 AND user = @1", operatorId, userId)
            is [long id, byte[] proof] ? (id, proof) : null;

    public void Add(string operatorId, string userId, long playerId, byte[] proof) =>
        database.Write("INSERT INTO accounts VALUES (@0, @1, @2, @3)", operatorId, userId, playerId, proof);

    /// <summary>Removes an account. Its player remains, but no longer needs the name.</summary>
    public void Remove(string operatorId, string userId)
    {
        database.Write("UPDATE players SET name = NULL WHERE id = (SELECT player FROM accounts WHERE operator = @0 AND user = @1)",
            operatorId, userId);
        database.Write("DELETE FROM accounts WHERE operator = @0 AND user = @1", operatorId, userId);
    }

    /// <summary>Whether a user owns the player, with any operator.</summary>
    public bool BelongsTo(string? userId, long playerId) =>
        database.Read("SELECT player FROM accounts WHERE user = @0 AND player = @1", userId, playerId) != null;

    public Ticket IssueTicket(long playerId, DateTime now)
    {
        // The client sends the time back for comparison, and messages only contain whole milliseconds.
        now = new(now.Ticks - now.Ticks % TimeSpan.TicksPerMillisecond, DateTimeKind.Utc);
        var ticket = new Ticket(Convert.ToHexString(RandomNumberGenerator.GetBytes(32)), now);
        database.Write("DELETE FROM tickets WHERE time < @0", (now - _validity).Ticks);
        database.Write("INSERT INTO tickets VALUES (@0, @1, @2)", Hash(ticket.Text), playerId, now.Ticks);
        return ticket;
    }

    /// <summary>Returns the player and the time of a ticket, or null if the ticket is unknown or expired.</summary>
    public (long PlayerId, DateTime Time)? FindTicket(string? text, DateTime now) =>
        database.ReadRow("SELECT player, time FROM tickets WHERE hash = @0", Hash(text ?? "")) is [long id, long ticks]
            && now - new DateTime(ticks, DateTimeKind.Utc) <= _validity ? (id, new(ticks, DateTimeKind.Utc)) : null;

    /// <summary>Hashes a random secret, which can't be guessed. Passwords need the slower <see cref="Passwords.Hash(string)"/>.</summary>
    public static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}

using System.Security.Cryptography;
using System.Text;

namespace Tavrik.Server;

/// <summary>What shows the game server that the login server has accepted a player.</summary>
readonly record struct Ticket(string Text, DateTime Time);

/// <summary>Whose player an account is, and the tickets of those who have logged in. Secrets are stored as hashes.</summary>
sealed class Accounts(Database database)
{
    /// <summary>Of a user's id and of a password.</summary>
    public const int MaxLength = 100;

    static readonly TimeSpan Validity = TimeSpan.FromDays(30);

    /// <summary>The player of an account and the hash of its proof; none for a new account.</summary>
    public (long PlayerId, byte[] Proof)? Find(string operatorId, string userId) =>
        database.ReadRow("SELECT player, proof FROM accounts WHERE operator = @0 AND user = @1", operatorId, userId)
            is [long id, byte[] proof] ? (id, proof) : null;

    public void Add(string operatorId, string userId, long playerId, byte[] proof) =>
        database.Write("INSERT INTO accounts VALUES (@0, @1, @2, @3)", operatorId, userId, playerId, proof);

    /// <summary>Whether a user plays as this player, with whichever operator.</summary>
    public bool BelongsTo(string? userId, long playerId) =>
        database.Read("SELECT player FROM accounts WHERE user = @0 AND player = @1", userId, playerId) != null;

    public Ticket IssueTicket(long playerId, DateTime now)
    {
        // Messages carry whole milliseconds, and the client sends the time back.
        now = new(now.Ticks - now.Ticks % TimeSpan.TicksPerMillisecond, DateTimeKind.Utc);
        var ticket = new Ticket(Convert.ToHexString(RandomNumberGenerator.GetBytes(32)), now);
        database.Write("DELETE FROM tickets WHERE time < @0", (now - Validity).Ticks);
        database.Write("INSERT INTO tickets VALUES (@0, @1, @2)", Hash(ticket.Text), playerId, now.Ticks);
        return ticket;
    }

    /// <summary>Whose a valid ticket is; none for an unknown or expired one.</summary>
    public (long PlayerId, DateTime Time)? FindTicket(string? text, DateTime now) =>
        database.ReadRow("SELECT player, time FROM tickets WHERE hash = @0", Hash(text ?? "")) is [long id, long ticks]
            && now - new DateTime(ticks, DateTimeKind.Utc) <= Validity ? (id, new(ticks, DateTimeKind.Utc)) : null;

    /// <summary>Enough for random secrets, which nobody can guess.</summary>
    public static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}

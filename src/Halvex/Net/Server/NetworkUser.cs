namespace Halvex.Networking;

/// <summary>Who uses a session, and what he may do.</summary>
public class NetworkUser
{
    public NetworkUser(string userId)
    {
        ArgumentNullException.ThrowIfNull(userId);
        UserId = userId;
    }

    public string UserId { get; }
    public virtual string? Token { get; set; }

    /// <summary>The rights that commands ask for.</summary>
    public virtual IReadOnlyCollection<string> Claims => [];
}

/// <summary>The other servers of the network, which may do everything.</summary>
public sealed class NetworkGroupUser : NetworkUser
{
    public static readonly NetworkGroupUser Default = new();

    NetworkGroupUser() : base("#NetworkGroupUser") { }
}

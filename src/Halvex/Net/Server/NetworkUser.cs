namespace Halvex.Networking;

/// <summary>The user of a session, with their permissions.</summary>
public class NetworkUser
{
    public NetworkUser(string userId)
    {
        ArgumentNullException.ThrowIfNull(userId);
        UserId = userId;
    }

    public string UserId { get; }
    public virtual string? Token { get; set; }

    /// <summary>The claims that the user has. Some commands require one.</summary>
    public virtual IReadOnlyCollection<string> Claims => [];
}

/// <summary>Stands for the other servers of the network, which can use all commands.</summary>
public sealed class NetworkGroupUser : NetworkUser
{
    public static readonly NetworkGroupUser Default = new();

    NetworkGroupUser() : base("#NetworkGroupUser") { }
}

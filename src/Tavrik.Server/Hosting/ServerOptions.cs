using Tavrik.LoginModel;

namespace Tavrik.Server;

public sealed record ServerOptions
{
    /// <summary>The folder of the database. If it is null, everything is kept in memory and lost when the servers stop.</summary>
    public string? Folder { get; init; }

    /// <summary>
    /// The port of the login server, or 0 for any free port. The game server and the downloads use the next two ports if
    /// these are free.
    /// </summary>
    public int Port { get; init; }

    /// <summary>Whether to accept requests that only developers may send.</summary>
    public bool Developer { get; init; }

    /// <summary>The packed content that clients download. If it is null, clients use their own.</summary>
    public string? ResourceFolder { get; init; }

    /// <summary>Whether players are asked before a download.</summary>
    public bool PromptBeforeDownloads { get; init; }

    /// <summary>Which versions of the game can log in. If it is null, all can.</summary>
    public LoginServerConfig? Versions { get; init; }
}

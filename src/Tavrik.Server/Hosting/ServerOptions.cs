using Tavrik.LoginModel;

namespace Tavrik.Server;

public sealed record ServerOptions
{
    /// <summary>Where everything is stored; without a folder it lasts as long as the servers.</summary>
    public string? Folder { get; init; }

    /// <summary>The login server's port; the game server takes the next one. 0 takes free ones.</summary>
    public int Port { get; init; }

    /// <summary>Whether requests are answered that only developers may send.</summary>
    public bool Developer { get; init; }

    /// <summary>The packed content that clients download; without a folder they use their own.</summary>
    public string? ResourceFolder { get; init; }

    /// <summary>Whether players are asked before a download.</summary>
    public bool PromptBeforeDownloads { get; init; }

    /// <summary>Which versions of the game may log in; all without it.</summary>
    public LoginServerConfig? Versions { get; init; }
}

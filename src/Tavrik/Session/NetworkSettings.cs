using Halvex.Extensions.Engine;

namespace Tavrik;

/// <summary>The servers that a build of the game uses.</summary>
public enum NetworkTargets
{
    Local, ExternalTest, Release,
}

/// <summary>
/// The addresses of the servers for each target. The program can replace the login server's, if it hosts one itself or
/// was given an address.
/// </summary>
public static class NetworkSettings
{
    /// <summary>The code that the player sees if the versions of the resources can't be downloaded.</summary>
    public const string Code_DownloadVersionError = "asibi";

    // There are no public servers yet, so every target is this machine.
    const string LocalServer = "127.0.0.1", TestServer = LocalServer, ReleaseServer = LocalServer, ResourceHost = LocalServer;
    const string Resources = $"http://{ResourceHost}/tavrik/data", TestResources = $"http://{ResourceHost}/tavrik_test/data";

    public static readonly ServerEndPoint[] LoginServerEndPoints =
        [new(LocalServer, 2011, Resources), new(TestServer, 2011, TestResources), new(ReleaseServer, 2022, Resources)];

    public static readonly ServerEndPoint[] GameServerEndPoints =
        [new(LocalServer, 2012, Resources), new(TestServer, 2012, TestResources), new(ReleaseServer, 2112, Resources)];

    public static NetworkTargets NetworkTarget => NetworkTargets.Release;

    public static ServerEndPoint SelectedLoginEndPoint =>
        VuzMapper.Global.Get<ILoginServer>() is { LoginAddress: { Length: > 0 } address } server
            ? new(address, server.LoginPort) : LoginServerEndPoints[(int)NetworkTarget];

    /// <summary>The game server for logins without an account. For all others, the login server returns the address.</summary>
    public static ServerEndPoint SelectedGameEndPoint => GameServerEndPoints[(int)NetworkTarget];

    public static string DefaultResourceUrl => SelectedLoginEndPoint.DefaultResourceUrl;

    /// <summary>Whether the game always uses the resources that come with the program, whatever the login server says.</summary>
    public static bool LocalResMode => false;

    public static bool SkipResCheck => false;
    public static bool IsPublishingPlatform => EngineVuzApplication.IsPublishingPlatform;
}

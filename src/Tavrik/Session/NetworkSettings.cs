using Halvex.Extensions.Engine;

namespace Tavrik;

/// <summary>Where a build of the game finds its servers.</summary>
public enum NetworkTargets
{
    Local, ExternalTest, Release,
}

/// <summary>The servers by target. The program names another login server when it hosts one or was given an address.</summary>
public static class NetworkSettings
{
    /// <summary>Says that the versions of the resources couldn't be fetched.</summary>
    public const string Code_DownloadVersionError = "asibi";

    // Nobody runs servers for others yet, so every target is this machine.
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

    /// <summary>For a login without an account; the login server names the one for players.</summary>
    public static ServerEndPoint SelectedGameEndPoint => GameServerEndPoints[(int)NetworkTarget];

    public static string DefaultResourceUrl => SelectedLoginEndPoint.DefaultResourceUrl;

    /// <summary>Whether resources come with the program, whatever the login server says.</summary>
    public static bool LocalResMode => false;

    public static bool SkipResCheck => false;
    public static bool IsPublishingPlatform => EngineVuzApplication.IsPublishingPlatform;
}

namespace Tavrik;

// The connection to the game server.
partial class Rexes
{
    /// <summary>Goes back to the first scene and logs in again, for example after a change of the language.</summary>
    public static readonly VuzAction ForceReboot = new(VuzTree.Global, "GameConnection.Actions.ForceReboot");

    public static readonly VuzPropertyCached<ServerEndPoint?> DebugGameEndPoint = new(VuzTree.Global, "GameConnection.DebugEndPoint");
    public static readonly VuzPropertyCached<UserLoginResultV2?> TargetGameServerConfig =
        new(VuzTree.Global, "GameConnection.TargetGameServerConfig");
    public static readonly VuzAction GameLogin = new(VuzTree.Global, "GameConnection.Actions.GameLogin");
    public static readonly VuzPropertyCached<bool> GameLoginSuccessful = new(VuzTree.Global, "GameConnection.GameLoginSuccessful");
    public static readonly VuzPropertyCached<ErrorResult?> GameLoginStatus = new(VuzTree.Global, "GameConnection.GameLoginStatus");
    public static readonly VuzAction<int> GameDebugLogin = new(VuzTree.Global, "GameConnection.Actions.GameDebugLogin");

    /// <summary>Raised when the player has logged in and their data has arrived. Not raised after a lost connection is restored.</summary>
    public static readonly VuzAction GameLoggedIn = new(VuzTree.Global, "GameConnection.GameLoggedIn");

    /// <summary>Raised when the player was logged in again automatically after a lost connection.</summary>
    public static readonly VuzAction GameLoggedInAgain = new(VuzTree.Global, "GameConnection.GameLoggedInAgain");

    /// <summary>Whether the connection is lost or slow.</summary>
    public static readonly VuzPropertyCached<bool> IsGameSignalWeak = new(VuzTree.Global, "GameConnection.IsGameSignalWeak");

    public static readonly VuzPropertyCached<bool> IsInProtectTime = new(VuzTree.Global, "GameConnection.IsInProtectTime");
    public static readonly VuzPropertyCached<PerfectProtectInfo?> PerfectProtect = new(VuzTree.Global, "GameConnection.PerfectProtect");
    public static readonly VuzPropertyCached<bool> IsGameServerStopping = new(VuzTree.Global, "GameConnection.IsGameServerStopping");
    public static readonly VuzProperty<float> Latency = new(VuzTree.Global, "GameConnection.Latency");
}

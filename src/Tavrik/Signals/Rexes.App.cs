namespace Tavrik;

// The program as a whole: its versions, its end, and data that is stored locally.
partial class Rexes
{
    public static readonly VuzPropertyCached<string?> TargetResUrl = new(VuzTree.Global, "App.TargetResUrl");
    public static readonly VuzPropertyCached<string?> TargetAppUrl = new(VuzTree.Global, "App.TargetAppUrl");
    public static readonly VuzPropertyCached<string?> GameResVersion = new(VuzTree.Global, "App.GameResVersion");
    public static readonly VuzAction HandleApplicationQuit = new(VuzTree.Global, "App.Actions.HandleApplicationQuit");
    public static readonly VuzAction OnApplicationQuit = new(VuzTree.Global, "App.Actions.OnApplicationQuit");
    public static readonly VuzAction<bool> OnApplicationPause = new(VuzTree.Global, "App.Actions.OnApplicationPause");
    public static readonly VuzAction<bool> OnApplicationFocus = new(VuzTree.Global, "App.Actions.OnApplicationFocus");
    public static readonly VuzProperty<string?> InvitationCode = new(VuzTree.Global, "App.InvitationCode");
    public static readonly VuzProperty<object?> LocalLevelRequest = new(VuzTree.Global, "LocalStorage.LevelRequest");

    /// <summary>The start of a game that the server hasn't answered, or null.</summary>
    public static readonly VuzProperty<string?> LocalLevelStart = new(VuzTree.Global, "LocalStorage.LevelStart");

    /// <summary>The time in ticks of the latest attack on the stall that the player knows of, or null.</summary>
    public static readonly VuzProperty<object?> LocalReportedAttack = new(VuzTree.Global, "LocalStorage.ReportedAttack");
}

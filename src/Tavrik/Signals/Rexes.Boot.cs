/*
 * Carries the start of the program as signals: the version check, the downloads, the account login
 * and the game login. BootStatus holds the current step as a BootStatusCode, while the actions
 * request a step or report its outcome. The account login reports through OnLoginAccountFinished
 * or OnLoginAccountFailed. The game login has its failure action here, but its success is kept in
 * GameLoginSuccessful, with the signals of the connection.
 */
namespace Tavrik;

// Start-up, from the loading screen to the game login.
partial class Rexes
{
    public static readonly VuzAction StartLoading = new(VuzTree.Global, "Bootstrap.Actions.StartLoading");
    public static readonly VuzAction StartBoot = new(VuzTree.Global, "Bootstrap.Actions.StartBoot");
    /// <summary>
    /// Gets true as its starting value, because the default of a bool would be false.
    /// </summary>
    public static readonly VuzProperty<bool> BootstrapLoginAvailable = new(VuzTree.Global, "Bootstrap.Values.LoginAvailable", true);
    public static readonly VuzProperty<BootStatusCode> BootStatus = new(VuzTree.Global, "Bootstrap.Values.BootStatus", BootStatusCode.None);
    public static readonly VuzAction<string> SetLoginUserName = new(VuzTree.Global, "Bootstrap.Actions.SetLoginUserName");
    public static readonly VuzAction OnNetworkError = new(VuzTree.Global, "Bootstrap.Actions.OnNetworkError");
    /// <summary>
    /// The field is named after the request and the path after the effect, DoDownloadApp, so a
    /// search for one name misses the other. The next action differs in the same way.
    /// </summary>
    public static readonly VuzAction OnRequestNewAppVersion = new(VuzTree.Global, "Bootstrap.Actions.DoDownloadApp");
    public static readonly VuzAction OnRequestNewResVersion = new(VuzTree.Global, "Bootstrap.Actions.DoDownloadVersionInfo");
    public static readonly VuzAction OnCheckVersionOK = new(VuzTree.Global, "Bootstrap.Actions.OnCheckVersionOK");
    public static readonly VuzAction ShowSocialLoginDialog = new(VuzTree.Global, "Bootstrap.Actions.ShowSocialLoginDialog");
    public static readonly VuzAction DoLoginAccount = new(VuzTree.Global, "Bootstrap.Actions.DoLoginAccount");
    public static readonly VuzAction<AccountStatusCode, string> OnLoginAccountFailed =
        new(VuzTree.Global, "Bootstrap.Actions.OnLoginAccountFailed");
    /// <summary>
    /// Carries a long, while the failure carries a status code and a string, so the two outcomes
    /// need listeners with different parameters.
    /// </summary>
    public static readonly VuzAction<long> OnLoginAccountFinished = new(VuzTree.Global, "Bootstrap.Actions.OnLoginAccountFinished");
    public static readonly VuzAction DoLoginGame = new(VuzTree.Global, "Bootstrap.Actions.DoLoginGame");
    public static readonly VuzAction<string> OnLoginGameFailed = new(VuzTree.Global, "Bootstrap.Actions.OnLoginGameFailed");
    public static readonly VuzProperty<bool> ConsoleVisible = new(VuzTree.Global, "Bootstrap.DebugConsoleVisible", false);
    public static readonly VuzAction DownloadAssetbundle = new(VuzTree.Global, "Data.Actions.DownloadAssetbundle");
    public static readonly VuzPropertyCached<bool> IsAssetBundleLoaded = new(VuzTree.Global, "Data.IsAssetBundleLoaded");
    public static readonly VuzAction InitializeLocalData = new(VuzTree.Global, "Data.Actions.InitializeLocalData");
    public static readonly VuzPropertyCached<bool> ApplicationStarted = new(VuzTree.Global, "System.ApplicationStarted");
}

/*
 * Declares the signals for logging in to an account: actions that ask for one kind of login each,
 * and properties that keep the end point, the user and the server's notice. Everything hangs on
 * VuzTree.Global under a path that begins with "Account.", so the code that raises a login and the
 * code that carries it out need no reference to each other. The fields are readonly, but the
 * values inside the properties can change.
 */
namespace Tavrik;

// Logins, and the answers of the login server.
partial class Rexes
{
    public static readonly VuzPropertyCached<ServerEndPoint?> AccountEndPoint = new(VuzTree.Global, "Account.EndPoint");
    public static readonly VuzPropertyCached<bool> AccountClearUser = new(VuzTree.Global, "Account.ClearUser");
    public static readonly VuzPropertyCached<AndroidCPLoginVo?> CPUserInfo = new(VuzTree.Global, "Account.CPUserInfo");
    public static readonly VuzPropertyCached<string?> UserId = new(VuzTree.Global, "Account.UserId");
    /// <summary>
    /// The path says ServerNonResMode, without the Login_ of the field, so search for both names.
    /// </summary>
    public static readonly VuzPropertyCached<bool> Login_NonResMode = new(VuzTree.Global, "Account.ServerNonResMode", false);
    public static readonly VuzPropertyCached<bool> Login_ResPrompt = new(VuzTree.Global, "Account.ResPrompt", false);
    public static readonly VuzAction AccountCheckServerVersion = new(VuzTree.Global, "Account.Actions.AccountCheckServerVersion");
    /// <summary>
    /// Takes two strings like AccountPasswordLogin, so raising the wrong one of the two still
    /// compiles.
    /// </summary>
    public static readonly VuzAction<string, string> AccountMD5Login = new(VuzTree.Global, "Account.Actions.AccountMD5Login");
    public static readonly VuzAction<string, string> AccountPasswordLogin = new(VuzTree.Global, "Account.Actions.AccountPasswordLogin");
    public static readonly VuzAction AccountAndroidMachineCodeLogin = new(VuzTree.Global, "Account.Actions.AccountAndroidMachineCodeLogin");
    public static readonly VuzAction AccountAndroidCPLogin = new(VuzTree.Global, "Account.Actions.AccountAndroidCPLogin");
    /// <summary>
    /// The path leaves out the Ios of the field name.
    /// </summary>
    public static readonly VuzAction AccountIosGameCenterLogin = new(VuzTree.Global, "Account.Actions.AccountGameCenterLogin");
    public static readonly VuzAction AccountFaceBookLogin = new(VuzTree.Global, "Account.Actions.AccountFaceBookLogin");
    public static readonly VuzAction AccountGooglePlayLogin = new(VuzTree.Global, "Account.Actions.AccountGooglePlayLogin");
    /// <summary>
    /// The path, not the field name, is the key in the tree, and here the two differ.
    /// </summary>
    public static readonly VuzAction<string, string> AccountMobLogin =
        new(VuzTree.Global, "Account.Actions.AccountMobLoginWithUpgradeOption");
    public static readonly VuzAction<string, string> AccountFastLogin = new(VuzTree.Global, "Account.Actions.AccountMobFastLogin");
    public static readonly VuzAction<string, string> AccountRegister = new(VuzTree.Global, "Account.Actions.AccountRegister");
    public static readonly VuzProperty<string?> AccountServerNotice = new(VuzTree.Global, "Account.AccountServerNotice");
}

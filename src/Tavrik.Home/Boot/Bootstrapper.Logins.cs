/*
 * Logs the player in, first to the account and then to the game server. HandleLoginAccount raises
 * the event that fits the login mode, and the outcome comes back through OnLoginAccountFinished or
 * OnLoginAccountFailed. A finished account login goes straight on to DoLoginGame. Most failures
 * meet in OfferLogin, which shows the reason and then asks for the login buttons.
 */
namespace Tavrik.SubSystems;

partial class Bootstrapper
{
    void HandleLoginAccount()
    {
        Rexes.BootStatus.Value = BootStatusCode.LoginAccount;
        AddUiLog("ClientText.Boot_LoginAccount_Start", LogMessageType.Debug);
        var (lastOpId, lastUserId) = (AppPrefs.LastOpId, AppPrefs.LastUserId);
        // Both ids are needed, because the fast login sends them as a pair.
        var canLoginFast = lastOpId != "" && lastUserId != "";
        Logs.LogInfo($"Login mode : {_loginMode}, last login : {lastOpId != ""}");
        // The cases with a condition have to stand before the plain ones for the same modes. For
        // example, GooglePlay without a saved user id fails the condition of the fast login and
        // falls through to AccountGooglePlayLogin.
        switch (_loginMode)
        {
            case OpSettings.LoginMode.Password when AppPrefs.UserId == "" || AppPrefs.MD5 == "":
                ShowLoginUI();
                break;
            case OpSettings.LoginMode.Password:
                Rexes.AccountMD5Login.Invoke(AppPrefs.UserId, AppPrefs.MD5);
                break;
            case OpSettings.LoginMode.CPAndroid:
                Rexes.AccountAndroidCPLogin.Invoke();
                break;
            case OpSettings.LoginMode.MachineCode:
                Rexes.AccountAndroidMachineCodeLogin.Invoke();
                break;
            case OpSettings.LoginMode.IosGameCenter:
                Rexes.AccountIosGameCenterLogin.Invoke();
                break;
            case OpSettings.LoginMode.FaceBook or OpSettings.LoginMode.MobShare or OpSettings.LoginMode.GooglePlay when canLoginFast:
                Rexes.AccountFastLogin.Invoke(lastOpId, lastUserId);
                break;
            case OpSettings.LoginMode.FaceBook or OpSettings.LoginMode.MobShare:
                Rexes.ShowSocialLoginDialog.Invoke();
                break;
            case OpSettings.LoginMode.GooglePlay:
                Rexes.AccountGooglePlayLogin.Invoke();
                break;
        }
    }

    static void ShowLoginUI()
    {
        Rexes.BootstrapLoginAvailable.SetValueQueued(true);
        Rexes.LoginDialog.Value = new() { NameText = AppPrefs.UserId, StatusText = "" };
    }

    /// <summary>
    /// The account login alone isn't enough: the game server's address and a port other than 0 must
    /// be known too. Otherwise the retry goes back to the version check instead of repeating the
    /// login.
    /// </summary>
    void OnLoginAccountFinished(long playerId)
    {
        AddUiLog("ClientText.Boot_LoginAccount_Finished");
        if (Rexes.TargetGameServerConfig.Value is { GameSeverIP: { Length: > 0 }, GameServerPort: not 0 })
        {
            Rexes.LoginDialog.Value = null;
            DoLoginGame();
            return;
        }
        const string Problem = "ClientText.Boot_LoginAccount_ConfigError";
        AddUiLog(Problem);
        ShowDialog(TextOf(Problem), InternalLocalization.ButtonText_Retry, DoRequestUrl);
    }

    // Forgets the last login, so that the player can also choose another account.
    static void OnLoginAccountFailed(AccountStatusCode code, string text) => OfferLogin(text, AppPrefs.ForgetLogin);

    static void DoLoginGame()
    {
        Rexes.BootStatus.Value = BootStatusCode.LoginGame;
        AddUiLog("ClientText.Boot_LoginGame_Start");
        Rexes.GameLogin.Invoke();
    }

    /// <summary>
    /// Unlike a failed account login, this passes no first action to OfferLogin, so the saved login
    /// is kept and can be used again.
    /// </summary>
    static void OnLoginGameFailed(string code)
    {
        // Another player is attacking this player's kitchen. The login has to wait until the attack is over.
        if (StatusCodeHelper.GetEnumObject(code) is TavrikStatusCode.ChallengingByAnotherPlayer)
        {
            AddUiLog("ClientText.Boot_LoginGame_InChallenge");
            Rexes.CountDownDialog.Value = EmptyVo.Empty;
        }
        else OfferLogin(StatusCodeHelper.GetText(code));
    }

    /// <summary>
    /// Queued, so that the dialog opens after the current event. The first action runs only on the
    /// click, and before ShowSocialLoginDialog, because that event can reboot the game and the next
    /// start should already find the login forgotten.
    /// </summary>
    static void OfferLogin(string reason, Action? first = null) => QueuedAction.Do(() =>
        ShowDialog($"{InternalLocalization.Account_LoginFailed}\r\n{reason}", InternalLocalization.ButtonText_OK, () =>
        {
            Rexes.AddUiLog.Invoke(LogMessageType.Info, "");
            first?.Invoke();
            Rexes.ShowSocialLoginDialog.Invoke();
        }));
}

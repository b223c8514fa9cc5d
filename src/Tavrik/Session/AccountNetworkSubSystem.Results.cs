using Tavrik.Helpers;

namespace Tavrik.SubSystems;

// Handles the replies of the login server.
partial class AccountNetworkSubSystem
{
    void CheckVersion()
    {
        ForgetBrokenResources();
        Rexes.AddUiResLog.Invoke(LogMessageType.Info, InternalLocalization.Account_CheckVersionInfo);
        SendRequest(() => new CheckVersionV2(), _serverModelSender.SendCheckVersionV2, HandleCheckVersionResult, error =>
        {
            Logs.LogError(StatusCodeHelper.GetText(error.StatusCode));
            FailLogin(InternalLocalization.Account_ConnectAccountServerFailed);
        });
    }

    void HandleCheckVersionResult(CheckVersionResultV2 result)
    {
        Logs.LogInfo("LoginServer return app url : " + result.AppUrl);
        Logs.LogInfo("LoginServer return res url : " + result.ResourceUrl);
        Logs.LogInfo("LoginServer return res version : " + result.GameResVersion);
        Rexes.AddUiResLog.Invoke(LogMessageType.Debug, "CheckVersion Result :" + result.Result);
        Rexes.GameResVersion.Value = result.GameResVersion;
        _resFileInfos = result.ResFiles;
        Close();
        if (StartDownloadIfRequired(result.Result, result.ResourceUrl, result.AppUrl, result.Flags)) return;
        if (result.Result != AccountStatusCode.Successful)
        {
            Rexes.OnLoginAccountFailed.Invoke(result.Result, InternalLocalization.GetClosedReason(result.Result));
            return;
        }
        Rexes.TargetResUrl.Value = result.ResourceUrl;
        TakeFlags(result.Flags);
        Rexes.OnCheckVersionOK.Invoke();
    }

    void HandleLoginResult(UserLoginResultV2 result)
    {
        Rexes.GameResVersion.Value = result.GameResVersion;
        Rexes.AccountServerNotice.Value = result.Notice;
        _resFileInfos = result.ResFiles;
        Close();
        if (StartDownloadIfRequired(result.Result, result.ResourceUrl, result.AppUrl, result.Flags)) return;
        if (result.Result != AccountStatusCode.Successful)
        {
            AppPrefs.MD5 = "";
            var text = string.IsNullOrEmpty(result.Notice) ? TextOf(result.Result) : result.Notice;
            Rexes.AddUiLog.Invoke(LogMessageType.Error, text);
            Rexes.OnLoginAccountFailed.Invoke(result.Result, text);
            return;
        }
        AppPrefs.MD5 = result.MD5;
        Rexes.TargetGameServerConfig.Value = result;
        Rexes.UserId.Value = result.UserId;
        TakeFlags(result.Flags);
        Rexes.OnLoginAccountFinished.Invoke(result.PlayerId);
    }

    /// <summary>Requests a download if the server wants the client to be updated first. Returns whether it does.</summary>
    static bool StartDownloadIfRequired(AccountStatusCode result, string resourceUrl, string appUrl, List<string> flags)
    {
        switch (result)
        {
            case AccountStatusCode.RequestNewResVersion:
                Rexes.TargetResUrl.Value = resourceUrl;
                TakeFlags(flags);
                Rexes.OnRequestNewResVersion.Invoke();
                return true;
            case AccountStatusCode.RequestNewAppVersion:
                Rexes.TargetAppUrl.Value = appUrl;
                Rexes.OnRequestNewAppVersion.Invoke();
                return true;
            default:
                return false;
        }
    }

    // "NRM": resources come with the program. "RPT": the player is asked before a download.
    static void TakeFlags(List<string> flags)
    {
        Rexes.Login_NonResMode.Value = flags.Contains("NRM");
        Rexes.Login_ResPrompt.Value = flags.Contains("RPT");
    }

    /// <summary>Handles a failed request. Everything that was saved for the next login is discarded.</summary>
    void HandleError(ErrorResult error)
    {
        AppPrefs.ForgetLogin();
        AppPrefs.MD5 = "";
        FailLogin(StatusCodeHelper.GetText(error.StatusCode));
    }

    void FailLogin(string text)
    {
        Close();
        Rexes.AddUiLog.Invoke(LogMessageType.Error, text);
        Rexes.OnNetworkError.InvokeQueued();
        Rexes.OnLoginAccountFailed.Invoke(AccountStatusCode.None, text);
    }

    // Requests contain this address, and the server takes the resources from there for complete. So it has to be empty if they aren't.
    static void ForgetBrokenResources()
    {
        if (!AppPrefs.DownloadFinished) AppPrefs.ResoureUrl = "";
    }

    static string TextOf(AccountStatusCode code) => ClientTextInfo.GetTextByEnumValue(code);
}

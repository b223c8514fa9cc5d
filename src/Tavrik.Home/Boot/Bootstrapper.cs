using System.Net;

namespace Tavrik.SubSystems;

/// <summary>
/// Starts the game: checks the version, downloads new resources, loads the data, and logs in to the account and the
/// game server. If a step fails, a dialog tells the player how to continue.
/// </summary>
public sealed partial class Bootstrapper : VuzModule
{
    ResourceDownloadManager _resManager = new();
    OpSettings.LoginMode _loginMode;

    protected override void OnStart()
    {
        Rexes.StartBoot.AddActionListener(StartBoot);
        Rexes.OnRequestNewAppVersion.AddActionListener(HandleDownloadApp);
        Rexes.OnRequestNewResVersion.AddActionListener(HandleDownloadVersionInfo);
        Rexes.OnCheckVersionOK.AddActionListener(OnCheckVersionOK);
        Rexes.DoLoginAccount.AddActionListener(HandleLoginAccount);
        Rexes.OnLoginAccountFailed.AddActionListener(OnLoginAccountFailed);
        Rexes.OnLoginAccountFinished.AddActionListener(OnLoginAccountFinished);
        Rexes.DoLoginGame.AddActionListener(DoLoginGame);
        Rexes.OnLoginGameFailed.AddActionListener(OnLoginGameFailed);
        Rexes.ShowSocialLoginDialog.AddActionListener(() =>
        {
            // No other scene has the buttons to log in.
            if (Theatre.Current.Scenes.Current != AppSubSystem.BeginScene) Rexes.ForceReboot.Invoke();
        });
        Rexes.IsAssetBundleLoaded.AsVuzListener().Subscribe(OnDownloadAssetBundleFinished);
        Rexes.GameLoginSuccessful.AsVuzListener().Where(successful => successful)
            .Subscribe(_ => AddUiLog("ClientText.Boot_LoginGame_Finished"));
        Rexes.Login_NonResMode.AsVuzListener().Subscribe(value => Logs.LogInfo("Set NonResMode : " + value));
        Rexes.Login_ResPrompt.AsVuzListener().Subscribe(value => Logs.LogInfo("Set ResPrompt : " + value));
        if (!NetworkSettings.IsPublishingPlatform) Provide<IAdsPlatform>(EmptyAdsPlatform.Empty);
        _loginMode = OpSettings.GetLoginMode();
    }

    void StartBoot()
    {
        FileDownloader.StopAndClearTask();
        _resManager = new();
        DoRequestUrl();
        Rexes.AddUiLog.Invoke(LogMessageType.Info, InternalLocalization.Bootstrap_Initialize);
    }

    void DoRequestUrl()
    {
        Rexes.BootStatus.Value = BootStatusCode.RequestingUrl;
        AddUiResLog("ClientText.Boot_CheckVersion_Start");
        if (IsReachable()) Rexes.AccountCheckServerVersion.Invoke();
        else ShowDialog(InternalLocalization.Bootstrap_TurnOnNetworkConnection, InternalLocalization.ButtonText_Retry, DoRequestUrl);
    }

    // Servers on this machine don't need a network.
    static bool IsReachable() => Theatre.Current.Platform.IsOnline
        || IPAddress.TryParse(NetworkSettings.SelectedLoginEndPoint.IP, out var address) && IPAddress.IsLoopback(address);

    void OnCheckVersionOK()
    {
        AppPrefs.DownloadFinished = true;
        if (Rexes.Login_NonResMode.Value)
        {
            Rexes.InitializeLocalData.Invoke();
            GoOnWithData(EngineVuzApplication.IsDataLoaded.Value);
            return;
        }
        AddUiResLog("ClientText.Boot_CheckVersion_Finished");
        Rexes.BootStatus.Value = BootStatusCode.DownloadAssetBundle;
        AddUiResLog("ClientText.Boot_DownLoadFile_Start");
        if (ResourceDownloadManager.ParseDownloadedVersionInfo() && ResourceDownloadManager.Md5ConsistencyCheck())
            Rexes.DownloadAssetbundle.Invoke();
        else HandleDownloadVersionInfo();
    }

    void OnDownloadAssetBundleFinished(bool isLoaded)
    {
        if (Rexes.BootStatus.Value != BootStatusCode.DownloadAssetBundle) return;
        if (isLoaded) AddUiResLog("ClientText.Boot_DownloadFile_Finished");
        GoOnWithData(isLoaded);
    }

    // Queued, so that the login only starts when all listeners have handled the current event.
    void GoOnWithData(bool isLoaded)
    {
        if (isLoaded) QueuedAction.Do(HandleLoginAccount);
        // Downloaded files that can't be read stay the same until they are downloaded again.
        else if (!Rexes.Login_NonResMode.Value) QueuedAction.Do(OfferNewDownload);
        else
            QueuedAction.Do(() =>
                ShowDialog(InternalLocalization.Bootstrap_DataCorrupted, InternalLocalization.ButtonText_Retry, DoRequestUrl));
    }

    static void ShowDialog(string text, string button, Action onClick) =>
        VuzMapper.Global.Handle(new CommonDialogVo { ContentText = text, ButtonText = button, OnClick = onClick });

    // Until the data is loaded, these texts are missing and the messages are empty.
    static void AddUiLog(string key, LogMessageType type = LogMessageType.Info) => Rexes.AddUiLog.Invoke(type, TextOf(key));
    static void AddUiResLog(string key) => Rexes.AddUiResLog.Invoke(LogMessageType.Info, TextOf(key));
    static string TextOf(string key) => DataStorage.GetObject<ClientTextInfo>(key)?.Text ?? "";
}

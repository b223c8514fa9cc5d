/*
 * Brings the resources up to date when the version check asks for new ones or the files on this
 * machine don't pass their check. Control goes from the manifests to a question about the size,
 * then to the files and a checksum check. Success leads back to DoRequestUrl, so the version is
 * checked again before anything is loaded. Failures end in a dialog whose button starts the
 * download over.
 */
namespace Tavrik.SubSystems;

partial class Bootstrapper
{
    /// <summary>Downloads the manifests of the server's resources, and then the files that have changed.</summary>
    void HandleDownloadVersionInfo()
    {
        Rexes.BootStatus.Value = BootStatusCode.DownloadVersionInfo;
        AddUiResLog("ClientText.Boot_DownloadVersionInfo_Start");
        AppPrefs.ResoureUrl = Rexes.TargetResUrl.Value ?? "";
        // Stays false until the new files pass the check in DownloadAssetFiles or OnCheckVersionOK
        // sets it.
        AppPrefs.DownloadFinished = false;
        _resManager.DownLoadVersionInfo(AskForDownload, () =>
        {
            Rexes.AddUiLog.Invoke(LogMessageType.Error, InternalLocalization.GetNetworkProblem("jeese"));
            ShowDialog(InternalLocalization.Bootstrap_RequireRedownload, InternalLocalization.ButtonText_DownloadAgain,
                HandleDownloadVersionInfo);
        });
    }

    void AskForDownload()
    {
        // A file counts as 0 if the size service is missing, and a total of 0 downloads without a
        // question. The total is rounded up for display: 1.2341 becomes 1235 / 1000 = 1.235.
        var size = _resManager.UpdatingFiles.Sum(file => Get<IServerResourceInfoService>()?.GetResFileSizeM(file) ?? 0);
        if (size <= 0 || !Rexes.Login_ResPrompt.Value)
        {
            DownloadAssetFiles();
            return;
        }
        // The size is shown in whole kilobytes.
        var rounded = MathF.Ceiling(size * 1000) / 1000;
        Handle(new YesNoDialogVo
        {
            Message = InternalLocalization.Bootstrap_RequireDownloadResource(FileSizeHelper.GetFileSizeString(rounded)),
            OnYes = DownloadAssetFiles,
            OnNo = Rexes.ShowSocialLoginDialog.Invoke,
        });
    }

    void DownloadAssetFiles() => _resManager.DownloadAssetFiles(() =>
    {
        if (ResourceDownloadManager.Md5ConsistencyCheck())
        {
            AppPrefs.DownloadFinished = true;
            AddUiResLog("ClientText.Boot_DownloadVersionInfo_Finished");
            DoRequestUrl();
            return;
        }
        _resManager.DeleteAllFilesAndReset();
        OfferNewDownload();
    }, OfferNewDownload);

    /// <summary>
    /// Also reached from GoOnWithData, with files that are complete but can't be read. They are
    /// deleted only when the player clicks, so that the new start has to fetch them again.
    /// </summary>
    void OfferNewDownload() => ShowDialog(InternalLocalization.Bootstrap_DataCorrupted, InternalLocalization.ButtonText_DownloadAgain, () =>
    {
        _resManager.DeleteAllFilesAndReset();
        HandleDownloadVersionInfo();
    });

    /// <summary>
    /// Called when the server no longer supports this version of the game. The player can only continue with the new one.
    /// </summary>
    static void HandleDownloadApp()
    {
        AddUiLog("ClientText.Boot_DownloadApp_Start");
        ShowDialog(InternalLocalization.Bootstrap_RequireDownloadNewApp, InternalLocalization.ButtonText_DownloadNow, () =>
        {
            Theatre.Current.OpenAddress(Rexes.TargetAppUrl.Value ?? "");
            Theatre.Current.RequestExit();
        });
    }
}

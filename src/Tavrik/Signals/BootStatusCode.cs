namespace Tavrik;

/// <summary>The steps of the start.</summary>
public enum BootStatusCode
{
    None, RequestingUrl, DownloadApp, DownloadVersionInfo, DownloadAssetBundle, LoginAccount, LoginGame,
}

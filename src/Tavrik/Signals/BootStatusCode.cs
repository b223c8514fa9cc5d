namespace Tavrik;

/// <summary>How far the start-up has come.</summary>
public enum BootStatusCode
{
    None, RequestingUrl, DownloadApp, DownloadVersionInfo, DownloadAssetBundle, LoginAccount, LoginGame,
}

namespace Halvex.Extensions.Engine;

/// <summary>
/// An advertisement network. It calls back once for each call, on the main thread: after a load whether or not anything
/// was there, after a show with how it went.
/// </summary>
public interface IAdsPlatform
{
    void LoadRewardAd(string adId, Action? callBack);
    void ShowRewardAd(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack);
    void LoadInterstitial(string adId, Action? callBack);
    void ShowInterstitial(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack);
}

/// <summary>The result of showing an advertisement.</summary>
public enum AdState
{
    None,

    /// <summary>It was watched to its end; only this earns the reward.</summary>
    AdComplete,

    AdNotLoaded,
    AddError,
    PlatformNotFound,
}

/// <summary>Used when there is no network: shows nothing and grants every reward, in the next step.</summary>
public sealed class EmptyAdsPlatform : IAdsPlatform
{
    public static readonly EmptyAdsPlatform Empty = new();

    public void LoadRewardAd(string adId, Action? callBack) => QueuedAction.Do(() => callBack?.Invoke());
    public void LoadInterstitial(string adId, Action? callBack) => QueuedAction.Do(() => callBack?.Invoke());

    public void ShowRewardAd(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack) =>
        QueuedAction.Do(() => callBack?.Invoke(AdState.AdComplete));

    public void ShowInterstitial(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack) =>
        QueuedAction.Do(() => callBack?.Invoke(AdState.AdComplete));
}

namespace Halvex.Extensions.Engine;

/// <summary>
/// An advertisement network. Each method must call back once, on the main thread. After loading, this also applies if
/// no advertisement was available.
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

    /// <summary>The advertisement was watched to its end. Only this result earns the reward.</summary>
    AdComplete,

    AdNotLoaded,
    AddError,
    PlatformNotFound,
}

/// <summary>
/// The network for platforms without advertisements. It shows nothing and reports every advertisement as watched, at
/// the end of the step.
/// </summary>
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

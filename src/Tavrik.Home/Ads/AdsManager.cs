namespace Halvex.Extensions.Engine;

/// <summary>
/// Shows advertisements from the network that the social settings name for the system's language. Each callback runs
/// exactly once, even if the network calls back twice or throws.
/// </summary>
public static class AdsManager
{
    static readonly Dictionary<AdsPlatforms, IAdsPlatform> _adPlatforms = [];

    static AdsManager() => ProcessState.OnReset(() =>
    {
        _adPlatforms.Clear();
        RewardAdsFinished = null;
        InterstitialAdsFinished = null;
    });

    /// <summary>Raised after an advertisement with a reward, with the advertisement's id and the result.</summary>
    public static event Action<string, AdState>? RewardAdsFinished;

    /// <summary>Raised after an interstitial advertisement.</summary>
    public static event Action<string, AdState>? InterstitialAdsFinished;

    /// <summary>Registers an advertisement network. If the name is already taken, the first network stays.</summary>
    public static void RegisterAdsPlatform(AdsPlatforms name, IAdsPlatform platform)
    {
        ArgumentNullException.ThrowIfNull(platform);
        if (_adPlatforms.TryAdd(name, platform)) Logs.LogInfo($"Register ads platform : {name} type={platform.GetType().Name}");
        else Logs.LogError($"Ads platform already registered : {name}.");
    }

    public static bool ContainsAdsPlatform(AdsPlatforms name) => _adPlatforms.ContainsKey(name);

    public static void LoadRewardAd(string adId, Action? callBack = null) =>
        Load("reward", (platform, loaded) => platform.LoadRewardAd(adId, loaded), callBack);

    public static void LoadInterstitial(string adId, Action? callBack = null) =>
        Load("screen", (platform, loaded) => platform.LoadInterstitial(adId, loaded), callBack);

    /// <summary>Loads and shows an advertisement. Only give the reward if the result is <see cref="AdState.AdComplete"/>.</summary>
    public static void ShowRewardAd(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack)
    {
        if (Choose() is not var (platform, names))
        {
            QueuedAction.Do(() => callBack?.Invoke(AdState.PlatformNotFound));
            return;
        }
        Logs.LogInfo($"Showing {names} reward Ads... ({platform.GetType().Name})");
        // The advertisement is also shown if loading has failed, because the network then reports the reason.
        CallBackOnce(loaded => platform.LoadRewardAd(adId, () => loaded(AdState.None)), _ =>
            CallBackOnce(shown => platform.ShowRewardAd(adId, properties, shown),
                state => Finish(RewardAdsFinished, adId, state, callBack)));
    }

    /// <summary>
    /// Shows an advertisement without a reward. If there is no network, it counts as watched, so that the game continues.
    /// </summary>
    public static void ShowInterstitial(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack)
    {
        if (Choose() is not var (platform, names))
        {
            callBack?.Invoke(AdState.AdComplete);
            return;
        }
        Logs.LogInfo($"Showing {names} screen Ads...");
        CallBackOnce(shown => platform.ShowInterstitial(adId, properties, shown),
            state => Finish(InterstitialAdsFinished, adId, state, callBack));
    }

    /// <summary>Returns the network for the language of the system, not of the game. Returns null if it isn't registered.</summary>
    static (IAdsPlatform Platform, string Names)? Choose()
    {
        var language = LocalizationManager.GetLanguageCode(Theatre.Current.Platform.Language);
        var name = SocialConfig.Default.GetAdsPlatform(language);
        if (_adPlatforms.TryGetValue(name, out var platform)) return (platform, $"{language} {name}");
        Logs.LogError($"Ads platform {name} Not found.");
        return null;
    }

    /// <summary>Loads an advertisement. If there is no network, it calls back immediately.</summary>
    static void Load(string kind, Action<IAdsPlatform, Action> request, Action? then)
    {
        if (Choose() is not var (platform, names))
        {
            then?.Invoke();
            return;
        }
        Logs.LogInfo($"Loading {names} {kind} Ads... ({platform.GetType().Name})");
        CallBackOnce(answer => request(platform, () => answer(AdState.None)), _ => then?.Invoke());
    }

    /// <summary>
    /// Calls back exactly once, even if the network calls back twice or throws. Otherwise, a reward could be lost or given twice.
    /// </summary>
    static void CallBackOnce(Action<Action<AdState>> request, Action<AdState> then)
    {
        var isAnswered = false;
        try
        {
            request(Answer);
        }
        catch (Exception e)
        {
            e.LogError();
            Answer(AdState.AddError);
        }

        void Answer(AdState state)
        {
            if (isAnswered) return;
            isAnswered = true;
            Guard.Run(then, state);
        }
    }

    static void Finish(Action<string, AdState>? handlers, string adId, AdState state, Action<AdState>? callBack)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers)) Guard.Run(() => handler(adId, state));
        callBack?.Invoke(state);
    }
}

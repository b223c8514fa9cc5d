namespace Halvex.Extensions.Engine;

/// <summary>
/// Shows advertisements through the network that the social settings name for the system's language. Each caller gets
/// exactly one answer, whatever the network does.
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

    /// <summary>Raised after a reward advertisement, with the network's id and the result.</summary>
    public static event Action<string, AdState>? RewardAdsFinished;

    /// <summary>Raised after an interstitial advertisement.</summary>
    public static event Action<string, AdState>? InterstitialAdsFinished;

    /// <summary>The first one registered under a name stays.</summary>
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

    /// <summary>Loads an advertisement and shows it. The reward is due on <see cref="AdState.AdComplete"/> only.</summary>
    public static void ShowRewardAd(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack)
    {
        if (Choose() is not var (platform, names))
        {
            QueuedAction.Do(() => callBack?.Invoke(AdState.PlatformNotFound));
            return;
        }
        Logs.LogInfo($"Showing {names} reward Ads... ({platform.GetType().Name})");
        // Shown even if loading failed: the network reports the reason itself.
        LoadRewardAd(adId, () =>
            Ask(shown => platform.ShowRewardAd(adId, properties, shown), state => Finish(RewardAdsFinished, adId, state, callBack)));
    }

    /// <summary>Shows an advertisement that earns nothing. Without a network it counts as seen, so that the game goes on.</summary>
    public static void ShowInterstitial(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack)
    {
        if (Choose() is not var (platform, names))
        {
            callBack?.Invoke(AdState.AdComplete);
            return;
        }
        Logs.LogInfo($"Showing {names} screen Ads...");
        Ask(shown => platform.ShowInterstitial(adId, properties, shown), state => Finish(InterstitialAdsFinished, adId, state, callBack));
    }

    /// <summary>The network for the system's language, not for the one chosen in the game; none when nobody has registered it.</summary>
    static (IAdsPlatform Platform, string Names)? Choose()
    {
        var language = LocalizationManager.GetLanguageCode(Theatre.Current.Platform.Language);
        var name = SocialConfig.Default.GetAdsPlatform(language);
        if (_adPlatforms.TryGetValue(name, out var platform)) return (platform, $"{language} {name}");
        Logs.LogError($"Ads platform {name} Not found.");
        return null;
    }

    /// <summary>Goes on also without a network.</summary>
    static void Load(string kind, Action<IAdsPlatform, Action> request, Action? then)
    {
        if (Choose() is not var (platform, names))
        {
            then?.Invoke();
            return;
        }
        Logs.LogInfo($"Loading {names} {kind} Ads... ({platform.GetType().Name})");
        Ask(answer => request(platform, () => answer(AdState.None)), _ => then?.Invoke());
    }

    /// <summary>
    /// Calls back exactly once, even if the network answers twice or throws, so that a reward is neither lost nor given twice.
    /// </summary>
    static void Ask(Action<Action<AdState>> request, Action<AdState> then)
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

/*
 * Checks which advertising network AdsManager picks, and that a caller gets one answer whether the
 * network is missing, answers twice or throws. Static events and callbacks both write into one
 * list, so a single string shows what was heard and in which order. Call turns a name from the
 * test data into a call of AdsManager, the nested Network lets a test decide what happens to the
 * answer, and TakeHeard reads and empties the list. Some answers wait in Device.Queue and are
 * heard only after Update.
 */
using Halvex.Extensions.Engine;
using Halvex.Tests;
using Stage;
using Stage.Hosting;
using Tavrik.Model;
using static Halvex.Extensions.Engine.AdState;

namespace Tavrik.Tests.App;

public class AdsManagerTests : StaticStateTest
{
    /// <summary>
    /// Holds answers from events and callbacks in order of arrival. Entries of the events start
    /// with "reward" or "screen", those of callbacks are the bare state or "loaded".
    /// </summary>
    readonly List<string> _heard = [];

    public AdsManagerTests()
    {
        SpeakSystemLanguage("en");
        // Custom serves everybody except speakers of zh_tw, who get IronSource.
        SocialConfig.Default = new()
        {
            Platform = AdsPlatforms.Custom,
            LanguageAds = [new() { LanguageCode = LanguageCodes.zh_tw, Platform = AdsPlatforms.IronSource }],
        };
        // These listeners are added before those of a test, so their entries come first.
        AdsManager.RewardAdsFinished += (id, state) => _heard.Add($"reward {id} {state}");
        AdsManager.InterstitialAdsFinished += (id, state) => _heard.Add($"screen {id} {state}");
    }

    [Theory]
    [InlineData("zh-TW", "IronSource")]
    [InlineData("zh-CN", "Custom")]
    [InlineData("fr", "Custom")]
    public void SystemLanguageChoosesTheNetwork(string language, string chosen)
    {
        SpeakSystemLanguage(language);
        // The language of the game is zh_tw in all three cases, yet two of them expect Custom.
        // This shows that the choice follows the system language.
        LocalizationManager.Language = "zh_tw";
        foreach (var name in new[] { AdsPlatforms.Custom, AdsPlatforms.IronSource })
            AdsManager.RegisterAdsPlatform(name, new Network { OnCall = _ => _heard.Add($"{name}") });

        // The networks write down their name and drop the answer, so the list holds just the one
        // that was asked.
        AdsManager.LoadInterstitial("Pause");

        Assert.Equal([chosen], _heard);
    }

    /// <summary>
    /// Loading and the interstitial are answered within the call, but a reward is refused only
    /// after the next update of the queue. No entry starts with "reward" or "screen", so the events
    /// stay silent here and only the callback hears.
    /// </summary>
    [Theory]
    [InlineData("LoadRewardAd", "loaded", "")]
    [InlineData("ShowRewardAd", "", "PlatformNotFound")]
    [InlineData("LoadInterstitial", "loaded", "")]
    [InlineData("ShowInterstitial", "AdComplete", "")]
    public void WithoutANetworkThereIsAnAnswerAllTheSame(string call, string atOnce, string inTheNextStep)
    {
        Call(call);
        Assert.Equal(atOnce, TakeHeard());
        Device.Queue.Update();
        Assert.Equal(inTheNextStep, TakeHeard());
        Assert.Equal(["Ads platform Custom Not found."], Device.Errors);
    }

    /// <summary>
    /// The event is heard before the callback. An exception counts as AddError only if no answer
    /// came before it: "answers and throws" keeps its AdNotLoaded. A load reports "loaded" even if
    /// the network throws.
    /// </summary>
    [Theory]
    [InlineData("LoadRewardAd", "once", "loaded")]
    [InlineData("LoadRewardAd", "twice", "loaded")]
    [InlineData("LoadRewardAd", "throws", "loaded")]
    [InlineData("LoadRewardAd", "answers and throws", "loaded")]
    [InlineData("ShowRewardAd", "once", "reward Chest AdNotLoaded, AdNotLoaded")]
    [InlineData("ShowRewardAd", "twice", "reward Chest AdNotLoaded, AdNotLoaded")]
    [InlineData("ShowRewardAd", "throws", "reward Chest AddError, AddError")]
    [InlineData("ShowRewardAd", "answers and throws", "reward Chest AdNotLoaded, AdNotLoaded")]
    [InlineData("LoadInterstitial", "throws", "loaded")]
    [InlineData("ShowInterstitial", "twice", "screen Chest AdNotLoaded, AdNotLoaded")]
    [InlineData("ShowInterstitial", "throws", "screen Chest AddError, AddError")]
    public void EveryCallIsAnsweredOnce(string call, string behaviour, string heard)
    {
        AdsManager.RegisterAdsPlatform(AdsPlatforms.Custom, new Network
        {
            OnCall = answer =>
            {
                // "answers and throws" passes this test because the whole text is compared, while
                // the check for throwing looks at the ending and so catches both behaviours.
                if (behaviour != "throws") answer();
                if (behaviour == "twice") answer();
                if (behaviour.EndsWith("throws", StringComparison.Ordinal)) throw new InvalidOperationException("No signal");
            },
        });
        Call(call);
        Assert.Equal(heard, TakeHeard());
    }

    [Fact]
    public void EmptyNetworkGrantsEveryReward()
    {
        AdsManager.RegisterAdsPlatform(AdsPlatforms.Custom, EmptyAdsPlatform.Empty);
        Call("ShowRewardAd");
        // The answer takes two updates of the queue. Nothing may be heard after the first one.
        Device.Queue.Update();
        Assert.Equal("", TakeHeard());
        Device.Queue.Update();
        Assert.Equal("reward Chest AdComplete, AdComplete", TakeHeard());
    }

    [Fact]
    public void FailingListenerTakesNobodyAlong()
    {
        // This listener stands between the one from the constructor and "next". Both of them and
        // the callback must still be reached, and the exception ends up in Device.Errors.
        AdsManager.RewardAdsFinished += (_, _) => throw new InvalidOperationException("No statistics");
        AdsManager.RewardAdsFinished += (_, _) => _heard.Add("next");
        AdsManager.RegisterAdsPlatform(AdsPlatforms.Custom, new Network { OnCall = answer => answer() });
        Call("ShowRewardAd");
        Assert.Equal("reward Chest AdNotLoaded, next, AdNotLoaded", TakeHeard());
        Assert.Equal(["No statistics"], Device.Errors);
    }

    [Fact]
    public void FirstNetworkOfANameStays()
    {
        AdsManager.RegisterAdsPlatform(AdsPlatforms.Custom, new Network { OnCall = _ => _heard.Add("first") });
        // The second registration leaves an error and changes nothing. If it replaced the first,
        // EmptyAdsPlatform would answer and "first" would be missing.
        AdsManager.RegisterAdsPlatform(AdsPlatforms.Custom, EmptyAdsPlatform.Empty);
        Call("LoadRewardAd");
        Assert.Equal("first", TakeHeard());
        Assert.Equal(["Ads platform already registered : Custom."], Device.Errors);
    }

    /// <summary>
    /// The theatre itself isn't kept. Constructing it is what brings the language of its platform
    /// into force.
    /// </summary>
    static void SpeakSystemLanguage(string language) => _ = new Theatre(new() { Platform = new MemoryPlatform { Language = language } });

    /// <summary>
    /// Passes the same id "Chest" each time, which the events repeat. A name that isn't listed does
    /// nothing, so a misspelt one shows up as an empty answer.
    /// </summary>
    void Call(string name)
    {
        switch (name)
        {
            case "LoadRewardAd": AdsManager.LoadRewardAd("Chest", () => _heard.Add("loaded")); break;
            case "ShowRewardAd": AdsManager.ShowRewardAd("Chest", null, state => _heard.Add($"{state}")); break;
            case "LoadInterstitial": AdsManager.LoadInterstitial("Chest", () => _heard.Add("loaded")); break;
            case "ShowInterstitial": AdsManager.ShowInterstitial("Chest", null, state => _heard.Add($"{state}")); break;
        }
    }

    /// <summary>
    /// Emptying the list lets a test check separately what comes at once and what comes in the next
    /// step.
    /// </summary>
    string TakeHeard()
    {
        var heard = string.Join(", ", _heard);
        _heard.Clear();
        return heard;
    }

    /// <summary>A network that never has an advertisement to show.</summary>
    sealed class Network : IAdsPlatform
    {
        /// <summary>
        /// Receives the answer as an action. The test may run it once, repeatedly or not at all,
        /// and may throw before or after it.
        /// </summary>
        public required Action<Action> OnCall { get; init; }

        public void LoadRewardAd(string adId, Action? callBack) => OnCall(() => callBack?.Invoke());
        public void LoadInterstitial(string adId, Action? callBack) => OnCall(() => callBack?.Invoke());
        public void ShowRewardAd(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack) =>
            OnCall(() => callBack?.Invoke(AdNotLoaded));
        public void ShowInterstitial(string adId, Dictionary<string, object?>? properties, Action<AdState>? callBack) =>
            OnCall(() => callBack?.Invoke(AdNotLoaded));
    }
}

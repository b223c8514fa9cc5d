/*
 * Settles a level and, if it offers an advertisement, an additional reward. SetupWinRequest loads
 * the advertisement early, Read gives the window a callback that sets _ads, and FinishWinRequest
 * then either shows it or returns home. These steps share _ads, so they must run on the same
 * instance.
 */
using Tavrik;

namespace TavrikScripts.GuiGeneral.GameSettlements;

/// <summary>
/// Settles a level of the main line or of a quest. After some levels, the player can watch an advertisement for an additional reward.
/// </summary>
public sealed class GameSettlement_Level : GameSettlement<FinishLevel, FinishLevelResult>
{
    const string Ad = "ViewAdMainLevelAddition";

    bool _ads;

    /// <summary>
    /// Setup can be null here, because Read also runs when an earlier win is sent again after a
    /// login.
    /// </summary>
    static bool OffersAd => OpSettings.AdsEnabled && GamePlays.Setup?.GetLevelBasicInfo()?.Ads == true;

    public override void SetupWinRequest(IWinWindow winWindow)
    {
        base.SetupWinRequest(winWindow);
        if (OffersAd) AdsManager.LoadRewardAd(Ad);
    }

    public override void FinishWinRequest(IWinWindow winWindow)
    {
        // The key is read before the advertisement starts and passed on, so the claim names the
        // level that was played.
        var level = GamePlays.Setup.PlayingLevelKey!;
        Logs.LogInfo($"{(_ads ? "View" : "No")} ads : {level}");
        if (_ads) AdsManager.ShowRewardAd(Ad, new() { ["LevelKey"] = level }, state => ClaimMore(level, state));
        else base.FinishWinRequest(winWindow);
    }

    protected override FinishLevel CreateRequest(FinishLevelInfo info) => new() { Info = info };
    protected override IFuture<FinishLevelResult> Send(FinishLevel request) => Sender.SendFinishLevel(request);

    /// <summary>
    /// A null AdditionalReward means that there is no offer. The rate is 1 without a configuration.
    /// </summary>
    protected override WinResult Read(FinishLevelResult result) => new()
    {
        Star = result.Star, StarAdd = result.StarAdd, RankAdd = result.RankAdd,
        Rewards = Filled(result.Rewards, result.SeriesRewards), ChestQuality = LevelChest, ServerStopping = result.ServerStopping,
        AdditionalReward = OffersAd ? () => _ads = true : null, AdditionalRate = AdsConfig.Default?.LevelAdditionRate ?? 1,
    };

    protected override void OnWon(WinResult won) => Rexes.OnStageResult.Invoke(GameResults.LevelClear);
    protected override void OnLost(bool giveUp) => Rexes.OnStageResult.Invoke(giveUp ? GameResults.GiveUp : GameResults.Lose);

    /// <summary>
    /// Each path ends at home: at once if the advertisement wasn't completed or the claim fails,
    /// otherwise after the chest.
    /// </summary>
    static void ClaimMore(string level, AdState state)
    {
        if (state != AdState.AdComplete)
        {
            ReturnHome.Start();
            return;
        }
        Sender.SendAdsClaimExLevelReward(new() { LevelKey = level })
            .OnResult(static result => VuzMapper.Global.Handle(
                new ChestGetVo { Reward = result.Rewards, Quality = LevelChest, CallBack = ReturnHome.Start }))
            .OnError(static _ => ReturnHome.Start());
    }
}

/*
 * Draws the vitality bar with its plus button, and redraws it from DataCache after a progress
 * message, a vitality message or a display refresh. The fill rate arrives only with the progress
 * message, so it is kept in _progress for the other two. A press of the button checks the offer
 * and the view limit, loads the ad and asks the player. Only an ad watched to its end sends the
 * recovery request, whose result or error is then shown.
 */
namespace Tavrik;

/// <summary>
/// Shows the player's vitality and how close the next recovery is. If advertisements are enabled, watching one restores
/// some vitality immediately.
/// </summary>
public sealed class Gui_VitalityBehavior : ViewBehaviour
{
    const string RecoverAd = "ViewAdVitalityRecover";

    CurrencyBar _bar = null!;
    Button _recoverButton = null!;
    float _progress;

    public Image Icon => _bar.Icon;

    /// <summary>
    /// A missing config counts as not offered, since null == true is false. Code behind this check
    /// can therefore use AdsConfig.Default without a null test.
    /// </summary>
    static bool IsOffered => OpSettings.AdsEnabled && AdsConfig.Default?.VitalityRecoverEnabled == true;

    protected override void Build()
    {
        _bar = CurrencyBar.Create(CurrencyTypes.Vitality, 136, "Ui/ProgressFillHeart");
        _bar.Object.AddTip(ClientText.Tips_Vitality_Detail);
        _recoverButton = IconButton("Icons/Plus", AdsVitalityRecover, Skin.Confirm).Sized(30, 30)
            .Id("Header_RecoverVitality", "NormalButton");
        Frame(136, 38, null, _bar.Fill(),
            _recoverButton.Right(-4));
    }

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        Listeners += Rexes.UpdateVitalityRecoverProgress.AddActionListener(progress =>
        {
            _progress = progress;
            UpdateVitality();
        });
        Listeners += Rexes.UpdateVitality.AddActionListener(UpdateVitality);
        // Read once at the start. A later change of the settings doesn't hide the button, so
        // AdsVitalityRecover checks IsOffered again.
        _recoverButton.Active = IsOffered;
        if (IsOffered) _bar.LeaveRoom(20);
        base.OnStart();
    }

    protected override void UpdateDisplay() => UpdateVitality();

    /// <summary>
    /// Without player data the amount is 0, so with a maximum of 30 the bar reads "0/30".
    /// </summary>
    void UpdateVitality() => _bar.Show($"{DataCache.Data?.Vitality ?? 0:#,0}/{DataCache.GetMaxVitality():#,0}", _progress);

    void AdsVitalityRecover()
    {
        Logs.LogDebug("Handle ads vitality recover");
        if (!IsOffered)
        {
            Logs.LogWarning(OpSettings.AdsEnabled ? "Ads vitality recover disabled." : "Ads disabled.");
            return;
        }
        if (!DataCache.CanViewAds)
        {
            Logs.LogWarning("max ads view times reach.");
            Handle(new ErrorResult(nameof(TavrikStatusCode.MaxAdsViewTimesReach)));
            return;
        }
        // Loading begins before the player answers, under the same key that OnYes shows.
        AdsManager.LoadRewardAd(RecoverAd);
        Handle(new YesNoDialogVo
        {
            Ads = true,
            Message = ClientText.GetAskAdVitalityRecover.GetTextFormat(DataCache.RestAdViewTimes, AdsConfig.Default!.VitalityRecoverCount),
            OnYes = () => AdsManager.ShowRewardAd(RecoverAd, null, state =>
            {
                if (state == AdState.AdComplete) AdRecoverFinish();
            }),
        });
    }

    void AdRecoverFinish() => Sender.SendAdsRecoverVitality(new())
        .OnResult(_ => Handle(new OkDialogVo
        {
            Message = ClientText.GetDialog_AdVitalityRecover.GetTextFormat(AdsConfig.Default?.VitalityRecoverCount),
        }))
        .OnError(Handle);
}

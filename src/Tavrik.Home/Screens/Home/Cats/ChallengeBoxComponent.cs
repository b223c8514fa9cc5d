/*
 * Shows one of the day's star chests and lets the player open it. `Create` fixes the chest's
 * index, and `UpdateChallengeBoxInfo` has to be called with a state to fill in the rest, and again
 * whenever the stars or the state change. A press leads through `HandlePress` either to the
 * possible content or to `OnHandleChest`, which may put a question and an advertisement before the
 * request in `OpenChestInternal`.
 */
namespace Tavrik;

/// <summary>The state of a star chest.</summary>
public enum BoxState
{
    /// <summary>An earlier chest has to be opened first.</summary>
    UnOpened,
    /// <summary>
    /// The chest whose turn it is. Only this state shows the button and counts the stars.
    /// </summary>
    Current,
    Opened,
}

/// <summary>One of the day's star chests. The later ones can require an advertisement.</summary>
public sealed partial class ChallengeBoxComponent : VuzBehaviour
{
    /// <summary>
    /// Loading and showing have to use the same key.
    /// </summary>
    const string Ad = "ViewAdStarChest";

    /// <summary>
    /// Counts from 0, while the title shows it plus 1. It also selects the chest's config and the
    /// stars that it needs.
    /// </summary>
    int _boxIndex;

    /// <summary>
    /// With a `StarChestAdditionIndex` of 2, chests 0 and 1 open without an advertisement, and
    /// those from index 2 on require one.
    /// </summary>
    bool NeedsAd => OpSettings.AdsEnabled && AdsConfig.Default is { StarChestAdditionEnabled: true } ads
        && _boxIndex >= ads.StarChestAdditionIndex;

    public static ChallengeBoxComponent Create(int index)
    {
        // `Build` has already run when `Make` returns, which is why the title can be set here. For
        // the same reason, `Build` can't use the index.
        var box = Stage.Widgets.Make<ChallengeBoxComponent>();
        box._boxIndex = index;
        box._title.Text = ClientText.GetLabel_DailyStarCollectTask.GetTextFormat(index + 1);
        box.ChallengeButton.Id($"ChallengeCat_Open{index}", "NormalButton");
        return box;
    }

    public void UpdateChallengeBoxInfo(BoxState state)
    {
        // The check takes no index, so the state has to confirm that this is the chest it applies
        // to.
        var isReady = state == BoxState.Current && DataCache.CanGetChallengeChestReward();
        // Each chest requires a chef level, which the player may not have reached.
        var level = PlayerConfig.Default!.ChallengeCatConfigs[_boxIndex].CharacterLevel;
        // Affects only the text on the bar, where the required level replaces the star count.
        var isLocked = state != BoxState.Opened && DataCache.Data!.CharacterLevel < level;
        var need = DataCache.GetChallengeStarMax(_boxIndex);
        // Surplus stars are cut off, so 12 stars for a chest that needs 10 read "10/10". Chests
        // that aren't current count as 0.
        var stars = state == BoxState.Current ? Math.Min(DataCache.Data!.ChallengeChest.Value, need) : 0;

        _icon.Key = ResPathHelper.GetChestTexture(ChestQuality.Quality3, open: state == BoxState.Opened);
        _face.Key = isReady ? "Ui/RowHere" : state == BoxState.Opened ? "Ui/RowDone" : state == BoxState.Current ? "Ui/Row" : "Ui/RowOff";
        _progress.SetText(isLocked ? ClientText.GetLvOpen.GetTextFormat(level)
            : isReady || state == BoxState.Opened ? "" : $"{stars}/{need}");
        // The cast keeps the fraction, as 3 of 10 would be 0 in whole numbers. A need of 0 gives
        // an empty bar instead of a division by zero.
        _progress.UpdateProgress(need > 0 ? (float)stars / need : 0);
        _progress.Active = state != BoxState.Opened;
        _ok.Active = state == BoxState.Opened;
        _adsIcon.Active = NeedsAd;
        ChallengeButton.Active = state == BoxState.Current;
        ChallengeButton.Skin = isReady ? Stage.Skin.Button : Stage.Skin.Quiet;
        ChallengeButton.Text = isReady ? ClientText.ButtonText_Open : ClientText.Title_Reward;
    }

    /// <summary>Opens the chest, or shows its possible content if the player doesn't have enough stars.</summary>
    void HandlePress()
    {
        // Checked again at the press, since the stars may have changed after the last update.
        if (DataCache.CanGetChallengeChestReward()) OnHandleChest();
        else Handle(new ChestDetailVo { Pos = _icon.Object.WorldPosition, ChestType = ChestTypes.Challenge });
    }

    void OnHandleChest()
    {
        if (!NeedsAd)
        {
            OpenChestInternal(ads: false);
            return;
        }
        // Loading starts before the question, which gives the advertisement time to arrive while
        // the player decides.
        AdsManager.LoadRewardAd(Ad);
        Handle(new YesNoDialogVo
        {
            Message = ClientText.AskAdStarChestAddition,
            OnYes = () => AdsManager.ShowRewardAd(Ad, null, state =>
            {
                // In any other state, no request is sent and the chest stays closed.
                if (state == AdState.AdComplete) OpenChestInternal(ads: true);
            }),
        });
    }

    void OpenChestInternal(bool ads) =>
        Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge, Ads = ads }).OnResult(result =>
        {
            // The reward window is shown only after a successful result, so nothing is promised
            // beforehand.
            if (!result.IsSuccess) return;
            Handle(new ChestGetVo
            {
                Reward = result.Rewards, Quality = ChestQuality.Quality3, CallBack = () =>
                {
                    Rexes.GuiCheckTweenToHotpot.Invoke();
                    // Asks for the chest window again before the rewards start to fly, because the
                    // flight is given this box.
                    Handle(ChallengeCatVo.Empty);
                    Get<CurrencyFlyEffectComponent>()?.StartRewardFly(result.Rewards, this);
                },
            });
        }).OnError(Handle);
}

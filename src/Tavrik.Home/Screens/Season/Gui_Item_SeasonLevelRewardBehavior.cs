/*
 * Shows one season level in two steps. UpdateDisplay puts the rewards into the two slots, and
 * UpdateLevel then adds what depends on the player: lantern, progress and claim states.
 * UpdateLevel reads Data, so it may be called only while an item is displayed, and it is needed
 * again whenever the view gets another level. Clicks only raise events with the level's number,
 * and the owner sends the request.
 */
namespace Tavrik;

/// <summary>A level of the season with its rewards. Its lantern is lit once the player has reached the level.</summary>
public sealed class Gui_Item_SeasonLevelRewardBehavior() : ViewBehaviour<ExperienceRewardItem>(provideMe: false)
{
    public const float Width = 84, Height = 270;

    Image _lantern = null!;
    Label _levelText = null!;
    SeasonRewardSlot _reward = null!, _rewardEx = null!;
    ProgressBarComponent _progress = null!;
    TooltipTrigger _tip = null!;

    /// <summary>Raised with the number of the level when the player wants to claim its reward or its extra reward.</summary>
    public event Action<int>? RequestClaimReward, RequestClaimRewardEx;

    /// <summary>
    /// Set by UpdateLevel and read by the click handlers when they run, so a reused view reports
    /// its present level.
    /// </summary>
    public int Level { get; private set; }
    public RewardClaimState ClaimState => _reward.ClaimState;
    public RewardClaimState ClaimStateEx => _rewardEx.ClaimState;

    /// <summary>Shows the number of the level, the player's progress, and which rewards can be claimed.</summary>
    public void UpdateLevel(int level, PlayerSeasonData season)
    {
        // Must be set before ShowProgress, which compares it with the player's level.
        Level = level;
        _levelText.Text = $"{level}";
        _lantern.Key = level <= season.Level ? "Season/LanternOn" : "Season/LanternOff";
        _reward.BtnClaim.Id($"Season_Claim_{level}", "NormalButton");
        _rewardEx.BtnClaim.Id($"Season_ClaimEx_{level}", "NormalButton");
        ShowProgress(season);
        // The hint differs between a level that isn't reached yet and one that is reached, where
        // earlier rewards have to be claimed first.
        _reward.Condition = _rewardEx.Condition = level > season.Level ? ClientText.Tips_Season : ClientText.Tips_SeasonOrder;
        // Normal and extra rewards have separate counters, so claiming one kind doesn't unlock the
        // other.
        _reward.ClaimState = StateOf(Data.Reward, season.ClaimedLevel);
        _rewardEx.ClaimState = StateOf(Data.RewardEx, season.ClaimedLevelEx);
        _rewardEx.ShowAdMark(Gui_Group_SeasonBehavior.NeedsAd);

        // Rewards are claimed strictly in order. With season level 5 and claimed level 3, level 3
        // is claimed, 4 can be claimed, 5 has to wait for 4, and 6 isn't reached. A missing reward
        // can't be claimed at all.
        RewardClaimState StateOf(RewardItem? reward, int claimed) =>
            reward == null || level > season.Level || level > claimed + 1 ? RewardClaimState.CanNotClaim
                : level == claimed + 1 ? RewardClaimState.CanClaim : RewardClaimState.Claimed;
    }

    protected override void Build()
    {
        _progress = ProgressBarComponent.Build(Width + 6).Sized(Width + 6, 18).Set(static bar => bar.DisableLightOnFull = true);
        _progress.Object.Add<Control>();
        _tip = _progress.Object.Add<TooltipTrigger>();
        _progress.Slider.Fill(3, 3, 3, 4);
        // The negative margins let the catcher reach beyond the bar, which is only 18 high, so the
        // tip is easier to trigger.
        _progress.Object.With(Catcher().Fill(-2, -14, -2, -14));
        (_reward, _rewardEx) = (Make<SeasonRewardSlot>(), Make<SeasonRewardSlot>());
        _reward.BtnClaim.Clicked += () => RequestClaimReward?.Invoke(Level);
        _rewardEx.BtnClaim.Clicked += () => RequestClaimRewardEx?.Invoke(Level);
        Frame(Width, Height, null, _progress.Center().Top(28), _lantern = Image("Season/LanternOff", 54, 66).Top(),
            _levelText = Label("", 24, Palette.Paper, 44, 30).Outlined().Top(18), _reward.Top(76), _rewardEx.Top(176));
    }

    protected override void UpdateDisplay()
    {
        // Needed because ClearDisplay may have hidden this view on a page with fewer levels.
        Active = true;
        // Each slot is told whether the other one is empty.
        _reward.Show(Data.Reward, isAlone: Data.RewardEx == null);
        _rewardEx.Show(Data.RewardEx, isAlone: Data.Reward == null);
    }

    // The last page can have more room than there are levels left.
    protected override void ClearDisplay() => Active = false;

    void ShowProgress(PlayerSeasonData season)
    {
        // Only the level right after the player's own shows partial progress. The check for
        // experience above 0 also protects the division below.
        var isNext = Level == season.Level + 1 && Data.Experience > 0;
        // If the player is at level 4 with 30 experience and level 5 needs 120, levels up to 4 are
        // full, level 5 shows 0.25 and level 6 is empty.
        _progress.UpdateProgress(Level <= season.Level ? 1 : isNext ? (float)season.Experience / Data.Experience : 0);
        _tip.TriggerEnabled = Level > season.Level;
        // The next level's tip gives the exact experience, and later levels only get the general
        // hint. Reached levels have no tip, as the trigger is off.
        _tip.Text = isNext ? ClientText.GetType_Exp.GetTextFormat($"{season.Experience:#,0}/{Data.Experience:#,0}") : ClientText.Tips_Season;
    }
}

namespace Tavrik;

/// <summary>
/// A hotpot of the player, in storage or on a stove. A press on it opens the menu with what it may give and what can be done.
/// </summary>
public sealed partial class Gui_Item_HotpotBehavior() : ViewBehaviour<HotpotSlotItem>(provideMe: false)
{
    /// <summary>Of the place or the stove that holds it.</summary>
    public int Index { get; set; }

    public bool IsCooking { get; set; }

    /// <summary>What the stove does when the player finishes the hotpot at once, or watches an advertisement for it.</summary>
    public Action? DiamondOpen { get; set; }
    public Action? AdSpeedUp { get; set; }

    public bool IsMenuShowing => SelectBtn.IsOn;

    bool IsLost => DisplayedData?.State == HotpotSlotStates.HotpotLost;

    /// <summary>The rank at which it was won, counted from 1: the higher, the richer.</summary>
    public int GetHotpotRankLv() => (BattleConfig.Default?.GetRankIndex(DisplayedData?.Rank ?? 0) ?? 0) + 1;

    public int GetHotpotRare() => (int)RewardAssessmentVo.GetHotpotRare((int)(DisplayedData?.GetHotpotObject()?.Rare ?? 0));

    public void SetMenuShow(bool show) => SelectBtn.IsOn = show;

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        Get<Gui_PageHomeBehavior>()?.HotpotToggleGroup.Add(SelectBtn);
        SelectBtn.Changed += _ => UpdateMenuShowing();
        base.OnStart();
    }

    protected override void OnDestroy()
    {
        // The menu lies above the page, not below this.
        _menu?.Object.Destroy();
        base.OnDestroy();
    }

    protected override void UpdateDisplay()
    {
        SetMenuShow(false);
        var hotpot = Data.GetHotpotObject();
        var has = hotpot != null && Data.State is HotpotSlotStates.HasHotpot or HotpotSlotStates.HotpotLost;
        Icon.Active = has;
        GrabbedBtn.Active = has && IsLost;
        SelectBtn.Active = has && !IsLost;
        // A stove is pressed as a whole.
        _selectArea.CatchesPointer = !IsCooking;
        if (hotpot != null) Icon.Key = "Hotpot/" + CardHelper.GetHotpotRes(!IsLost, hotpot.ImageKey);
        _level.Active = has && !IsLost && !IsCooking;
        _level.Key = "Cards/Level" + (RareValue)GetHotpotRare() switch
        {
            RareValue.Rare => "Rare", RareValue.Epic => "Epic", RareValue.Legend => "Legend", _ => "Common",
        };
        HotpotLevel.Text = FormattableString.Invariant($"{GetHotpotRankLv()}");
    }

    /// <summary>Shows or hides the menu, as the toggle says.</summary>
    public void UpdateMenuShowing()
    {
        if (!IsMenuShowing)
        {
            _menu?.Hide();
            return;
        }
        Rexes.PlaySound.Invoke("UI_PopUp");
        Menu.Show(this);
    }
}

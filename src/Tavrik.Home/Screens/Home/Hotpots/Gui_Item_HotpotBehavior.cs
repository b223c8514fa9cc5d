namespace Tavrik;

/// <summary>
/// One of the player's hotpots, either stored or on a stove. Pressing it opens a menu with its possible rewards and
/// all available actions.
/// </summary>
public sealed partial class Gui_Item_HotpotBehavior() : ViewBehaviour<HotpotSlotItem>(provideMe: false)
{
    /// <summary>The index of the slot or the stove with this hotpot.</summary>
    public int Index { get; set; }

    public bool IsCooking { get; set; }

    /// <summary>
    /// Called when the player wants to finish the hotpot with diamonds. <see cref="AdSpeedUp"/> is called when they
    /// want to speed it up with an advertisement.
    /// </summary>
    public Action? DiamondOpen { get; set; }
    public Action? AdSpeedUp { get; set; }

    public bool IsMenuShowing => SelectBtn.IsOn;

    bool IsLost => DisplayedData?.State == HotpotSlotStates.HotpotLost;

    /// <summary>Returns the rank at which the hotpot was won, counted from 1. A higher rank brings better rewards.</summary>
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
        // The menu is a child of the page's overlay, so it isn't destroyed together with this object.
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
        // On a stove, the whole stove can be pressed instead.
        _selectArea.CatchesPointer = !IsCooking;
        if (hotpot != null) Icon.Key = CardPictures.OfHotpot(CardHelper.GetHotpotRes(!IsLost, hotpot.ImageKey));
        Icon.Object.Scale = new(Data.IsSmall() ? SmallSize : 1);
        _level.Active = TypeIcon.Active = HotpotType.Active = has;
        _level.Key = "Cards/Level" + (RareValue)GetHotpotRare() switch
        {
            RareValue.Rare => "Rare",
            RareValue.Epic => "Epic",
            RareValue.Legend => "Legend",
            _ => "Common",
        };
        HotpotLevel.Text = $"{GetHotpotRankLv()}";
        if (hotpot == null) return;
        TypeIcon.Key = $"HotpotTypes/{hotpot.Type}";
        HotpotType.Text = CardHelper.GetHotpotTypeName(hotpot.Type);
        // On a stove, the name is in front of the bricks instead of on paper.
        if (IsCooking) HotpotType.Outlined();
        // Stored hotpots are smaller, so their signs are further outside.
        var side = IsCooking ? -8 : -19;
        _level.Left(side).Top(-2);
        TypeIcon.Right(side).Top(-2);
    }

    /// <summary>Shows the menu if the toggle is on, otherwise hides it.</summary>
    public void UpdateMenuShowing()
    {
        if (!IsMenuShowing)
        {
            _menu?.Hide();
            return;
        }
        Rexes.PlaySound.Invoke(Sounds.UI_PopUp);
        Menu.Show(this);
    }
}

namespace Tavrik;

/// <summary>A stove with its hotpot. Without a record, the stove is locked and shows its price or the required level.</summary>
public sealed partial class Gui_Slot_CookingBehavior() : ViewBehaviour<CookingSlotItem>(provideMe: false)
{
    // Scripts are notified whenever a stove shows this hotpot.
    const string LessonHotpot = "Hotpot.TutorialGold";

    public int Index { get; set; }

    public Gui_Item_HotpotBehavior? HotpotItem { get; private set; }

    /// <summary>Whether the hotpot is done, so that the player can collect its reward.</summary>
    public bool CanOpenHotpot { get; private set; }

    public HotpotSlotStates HotpotState => HotpotItem?.DisplayedData?.State ?? HotpotSlotStates.Empty;

    // The mediator sets these actions. The hotpot's menu and scripts call them.
    public Action? DiamondOpenAction { get; set; }
    public Action? AdSpeedUpAction { get; set; }
    public Action? PressOpenHotpotAction { get; set; }

    /// <summary>Shows whether the player can pay the price.</summary>
    public void UpdatePrice()
    {
        if (DisplayedData != null || !AddBtn.Active) return;
        var canPay = DataCache.Data?.Gold >= DataCache.GetCookingSlotOpenPrice(Index);
        AddBtn.ShowPayable(canPay);
        Light.Show(canPay);
    }

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (DisplayedData == null) return;
            UpdateCookingProgress();
            UpdateProtect();
        });
        base.OnStart();
        if (DisplayedData == null) ClearDisplay();
    }

    protected override void OnUpdate()
    {
        if (IsCooking) LetSmoke();
    }

    protected override void UpdateDisplay()
    {
        Reset();
        var isLost = Data.State == CookingSlotStates.HotpotLost;
        if (isLost || Data.State == CookingSlotStates.HasHotPot) ShowHotpot(isLost);
        else RemoveHotpot();
        Stealtext.Active = isLost;
        _noPot.Active = HotpotItem == null;
        if (HotpotItem == null && DataCache.GetIdleHotpotCount() > 0) Offer(ClientText.ButtonText_Cook, Skin.Quiet);
        if (isLost) Offer(ClientText.ButtonText_Claim, Skin.Quiet);
        UpdateCookingProgress();
        UpdateProtect();
        if (Data.Hotpot == LessonHotpot) Rexes.DoControllerEvent.Invoke(GuiTypes.ButtonClick);
    }

    /// <summary>Shows the next stove that the player can unlock.</summary>
    protected override void ClearDisplay()
    {
        Reset();
        RemoveHotpot();
        ChestBtn.Active = false;
        Background.Key = "Home/StoveClosed";
        var canOpen = DataCache.CanCookingSlotOpen(Index);
        AddBtn.Active = canOpen;
        AddBtn.Text = $"{DataCache.GetCookingSlotOpenPrice(Index):#,0}";
        OpenLevelText.Active = !canOpen;
        _level.UpdateClientTextInfoFormat(ClientText.GetLvOpen, DataCache.GetCookingSlotOpenLevel(Index));
        UpdatePrice();
    }

    void Reset()
    {
        CanOpenHotpot = false;
        AddBtn.Active = OpenLevelText.Active = Stealtext.Active = _next.Active = _noPot.Active = false;
        ProgressBar.Active = ProtectBar.Active = false;
        ChestBtn.Active = true;
        Background.Key = "Home/Stove";
        Light.Show(false);
        HideCookOk();
    }

    /// <summary>Shows a button below the stove for what the player can do next.</summary>
    void Offer(string text, Skin skin)
    {
        _next.Active = true;
        _next.Skin = skin;
        _next.Text = text;
    }

    void PressNext()
    {
        if (HotpotState == HotpotSlotStates.HotpotLost) HotpotItem!.GrabbedBtn.Click();
        else ChestBtn.Click();
    }

    void ShowHotpot(bool isLost)
    {
        if (HotpotItem == null)
        {
            HotpotItem = Produce<Gui_Item_HotpotBehavior>($"HomePage_CookingSlot_{Index}_Item")!;
            HotpotHolder.With(HotpotItem.Sized(HotpotHolder.Width, HotpotHolder.Height).Center());
            (HotpotItem.DiamondOpen, HotpotItem.AdSpeedUp) = (DiamondOpenAction, AdSpeedUpAction);
        }
        HotpotItem.Index = Index;
        HotpotItem.IsCooking = true;
        HotpotItem.PerformDisplay(new()
        {
            Hotpot = Data.Hotpot, Rank = Data.Rank, Duration = (int)Data.GetCookingTime().TotalSeconds,
            State = isLost ? HotpotSlotStates.HotpotLost : HotpotSlotStates.HasHotpot,
        });
    }

    void RemoveHotpot()
    {
        HotpotItem?.Object.Destroy();
        HotpotItem = null;
    }
}

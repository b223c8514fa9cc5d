namespace Tavrik;

/// <summary>The home page: the player's stall with its stoves, cats and stored hotpots, and lists with news.</summary>
public sealed partial class Gui_PageHomeBehavior : MainPage, IHotpotTarget
{
    const float RewardsPause = 2;

    public void HotpotFadeIn(int slot, Vector3 from, float delay) => HotpotSlots.GetSlotAt(slot)?.HotpotFadeIn(from, delay);

    public override void UpdateCurrency(CurrencyUpdateNotify change)
    {
        UpdateBattleGold();
        Profile.Refresh();
        if (change.CurrencyType != CurrencyTypes.Gold) return;
        StoveSlots.UpdatePrice();
        HotpotSlots.UpdatePrice();
    }

    /// <summary>Shows how long the player is still protected from attacks, or hides the text if the time is over.</summary>
    public void ShowProtection(TimeSpan rest)
    {
        _protection.Active = rest > TimeSpan.Zero;
        _protectText.Text = DateTimeHelper.GetFormatString(rest);
    }

    /// <summary>Scrolls to the mails.</summary>
    public void ShowMails()
    {
        Lists.MailButton.IsOn = true;
        Get<ScreenDragComponent>()?.ShowHomeAt(ListOffset, 0.8f);
    }

    /// <summary>Closes the menu of a hotpot. Returns whether one was open.</summary>
    public bool CloseMenus()
    {
        if (HotpotToggleGroup.Chosen is not { } open) return false;
        open.IsOn = false;
        return true;
    }

    protected override void OnStart()
    {
        Provide<IHotpotTarget>(this);
        Listeners += GetMediators(this);
        Listeners += DataCache.OpenGameSystemUpdated.AsVuzListener().Subscribe(_ => ShowChallenge());
        // The price of the next opponent falls after a while, without a change of the data.
        Listeners += Rexes.SecondAction.AddActionListener(UpdateBattleGold);
        ListenToSubPages();
        Get<WindowManagerComponent>()?.EscapeHandlers.Add(CloseMenus);
        base.OnStart();
        QueuedAction.Do(Arrive);
    }

    protected override void UpdateDisplay()
    {
        StoveSlots.PerformDisplay(Data.CookingSlots);
        HotpotSlots.PerformDisplay(Data.HotpotSlots);
        CatSlots.PerformDisplay(Data);
        Profile.PerformDisplay(Data);
        ShowChallenge();
        UpdateBattleGold();
        ShowProtection(Rexes.IsInProtectTime.Value ? Data.BattleProtectEndTime - DataCache.Now : TimeSpan.Zero);
        Lists.CheckMail();
    }

    /// <summary>Shows the button for cook-offs when they are unlocked, even if the player is already on this page.</summary>
    void ShowChallenge() => ChallengeBtn.Active = DataCache.IsGameSystemOpened(GameSystemEnum.ChallengeMode);

    void UpdateBattleGold()
    {
        var price = DataCache.GetRefreshBattlePrice(DataCache.Now);
        ChallengeBtn.Text = $"{price:#,0}";
        ChallengeBtn.ShowPayable(DataCache.Data?.Gold >= price);
    }

    /// <summary>Called when the player arrives on this page. Shows hotpots that can be cooked, and the rewards of the last game.</summary>
    void Arrive()
    {
        if (Object.IsDestroyed) return;
        if (Rexes.OpenDoorTargetPage.Value == PageId.Home) Rexes.GuiCheckTweenToHotpot.Invoke();
        ShowRewardsOfGame();
    }

    /// <summary>Lets the rewards of the last game fly from the ship to the header.</summary>
    public void ShowRewardsOfGame()
    {
        if (Get<CurrencyFlyEffectComponent>() is not { } flights) return;
        var delay = 0f;
        if (Rexes.DelayRewards.Value is { } reward)
        {
            Rexes.DelayRewards.Value = null;
            delay = flights.StartRewardFly(reward, ShipBtn, RewardsPause);
        }
        delay = flights.StartStarFly(Rexes.DelayStar.Value, ShipBtn, delay);
        flights.StartRankFly(Rexes.DelayRank.Value, ShipBtn, delay);
        Rexes.DelayStar.Value = Rexes.DelayRank.Value = 0;
        // The window after a game has usually announced the new level already. This is for replies that arrive later.
        if (Rexes.RequireCharacterLevelUpPop.Value) Handle(new CharacterLevelUpVo());
    }
}

namespace Tavrik;

/// <summary>
/// The main screen, with the header, the navigation bar and the pages between them. It passes the player's data and all
/// changes on to them.
/// </summary>
public sealed partial class Gui_MainUIBehavior : ViewBehaviour<GameData>
{
    const float NoticeHold = 0.75f, InvitationPause = 1;

    /// <summary>The page that is open. While the pages are moving, it is still the previous one.</summary>
    public PageId CurrentPage { get; private set; } = PageId.Home;

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        Listeners += DataCache.CurrencyUpdated.AsVuzListener().Subscribe(OnCurrencyUpdated);
        Listeners += DataCache.CookingSlotUpdated.AsVuzListener().Subscribe(_ => NaviBar.Refresh());
        Listeners += Get<Gui_PageCardBehavior>()!.PageUpdated.AsVuzListener().Subscribe(_ => NaviBar.Refresh());
        Listeners += Pager.PageChanged.AsVuzListener().Subscribe(_ => OnPageChanged());
        Pager.PageMoving += ShowBackground;
        Listeners += Rexes.GuiShowCenterNotifyText.AddActionListener(ShowCenterNotifyText);
        // The skewer has to be in a page. Elsewhere, its size would count in cells of the board, and it would be fifty times too large.
        Listeners += Rexes.TutorialShowStickUpgrade.AddActionListener(() =>
            _notice.Object.Parent!.With(Make<StickUpgradeComponent>().Center()));
        Listeners += Rexes.InvitationCode.AsVuzListener().Subscribe(OnInvitationCode);
        Windows.BackPressed += OnBackPressed;
        // A script may have disabled this in the previous scene.
        Rexes.GuiScreenDragEnabled.Value = true;
        QueuedAction.Do(() =>
        {
            if (Object.IsDestroyed) return;
            MoveTo(Rexes.OpenDoorTargetPage.Value);
            QueuedAction.Do(ShowEntryNotice);
            // Asks again about an invitation if the player started a level before the answer. It is no longer in the clipboard.
            Rexes.InvitationCode.Update();
            // Looks for a friend's invitation in the clipboard, as if the player had just returned to the window. They may have
            // copied it before the game started or during a level.
            Rexes.OnApplicationFocus.Invoke(true);
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        Header.PerformDisplay(Data);
        NaviBar.Refresh();
        foreach (var page in _pages) page.PerformDisplay(Data);
        HomePage.SubPage?.PerformDisplay(Data);
    }

    static void MoveTo(PageId page)
    {
        if (page == PageId.Level) Rexes.GuiOpenIsland.Invoke();
        else Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(page));
    }

    void OnCurrencyUpdated(CurrencyUpdateNotify change)
    {
        foreach (var page in _pages) page.UpdateCurrency(change);
        Header.PerformDisplay(DisplayedData);
        if (change.CurrencyType != CurrencyTypes.Vitality) NaviBar.Refresh();
    }

    void OnPageChanged()
    {
        CurrentPage = PageIdHelper.GetPageId(Pager.PageIndex);
        Rexes.DoControllerEvent.Invoke(GuiTypes.OnTweenToPage);
    }

    /// <summary>Shows a short text in the middle of the screen. A new text replaces the previous one.</summary>
    void ShowCenterNotifyText(string text)
    {
        _notice.Text = text;
        _notice.StopMotions(MotionKinds.All);
        _notice.Active = true;
        _notice.Object.Scale = default;
        _notice.ScaleTo(1, 0.2f, Ease.OutBack)
            .Then(() => _notice.ScaleTo(0, 0.35f, Ease.InQuad).Delay(NoticeHold).Then(() => _notice.Active = false));
    }

    void OnBackPressed()
    {
        if (HomePage.SubPage is { } page) page.GoBack();
        else AskForReboot();
    }

    /// <summary>The back key returns to the title screen, but only if nothing else is open and the player agrees.</summary>
    void AskForReboot() => Handle(new YesNoDialogVo { Message = ClientText.AskReboot, OnYes = Rexes.ForceReboot.Invoke });

    protected override void OnQuit() => Rexes.OnApplicationQuit.Invoke();
    protected override void OnHidden(bool hidden) => Rexes.OnApplicationPause.Invoke(hidden);
    protected override void OnFocus(bool focused) => Rexes.OnApplicationFocus.Invoke(focused);
}

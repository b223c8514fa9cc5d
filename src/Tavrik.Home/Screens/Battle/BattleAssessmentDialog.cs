namespace Tavrik;

/// <summary>
/// Opens around the board before a cook-off, an attack on a treasure island or a guild adventure. The player can choose
/// a deck, look for another opponent, start the battle or leave. While a request is pending, the buttons do nothing.
/// </summary>
public sealed partial class BattleAssessmentDialog : PopUpWindowComponent, IVuzHandler<AssessmentChallengeVo>,
    IVuzHandler<AssessmentResourceIslandVo>, IVuzHandler<AssessmentGuildAdventureVo>
{
    /// <summary>
    /// How long the buttons stay disabled after opening, in seconds. A press that was meant for the previous page does nothing then.
    /// </summary>
    const float DisabledTime = 1;

    // The opponent. At most one of these three is set.
    BattleMatchInfo? _match;
    ResourceIslandBattleData? _resIsland;
    GuildAdventureInfo? _guildAdventure;

    bool _isBusy;

    public BattleAssessmentDialog() : base(WindowLayers.Assist) => DisableMask = true;

    QuorlBoard Board => Get<QuorlBoard>()!;
    bool CanAct => !_isBusy && IsPoppedUp() && Board.ActionState == BoardActionStates.BattleAssessment;

    public void UpdateVitality() => _start.Show(DataCache.GetBattleVitiality());
    public void UpdateCardDeck() => _decks.Show(DataCache.Data?.SelectedAttackCardDeck ?? default);

    public void SetButtonEnabled(bool enabled) =>
        RefreshButton.Interactable = BattleButton.Interactable = ExitButton.Interactable = enabled;

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<AssessmentChallengeVo>(this);
        ProvideHandler<AssessmentResourceIslandVo>(this);
        ProvideHandler<AssessmentGuildAdventureVo>(this);
        Listeners += Rexes.SecondAction.AddActionListener(() =>
        {
            if (!IsPoppedUp()) return;
            // The header of the main screen does this, too, but it isn't there.
            Gui_HeaderMediator.OnCheckVitality();
            ShowRefreshPrice();
        });
    }

    protected override void OnUpdate()
    {
        if (!IsPoppedUp()) return;
        if (Board.CurrentBattlePhase() != BattlePhase.Assessment)
        {
            Close();
            return;
        }
        if (_match == null || _isBusy) return;
        var rest = DataCache.PlayingRestTime;
        Board.BoardView.Indicator.UpdateRestTime(rest, false);
        if (rest > TimeSpan.Zero) return;
        // The main screen shows this.
        DataCache.NoticeMessage = ClientText.KitchenClosed;
        GoHome();
    }

    void IVuzHandler<AssessmentChallengeVo>.Handle(AssessmentChallengeVo value) => SetupChallenge(value.Match);
    void IVuzHandler<AssessmentResourceIslandVo>.Handle(AssessmentResourceIslandVo value) => SetupResourceIsland(value.Data);
    void IVuzHandler<AssessmentGuildAdventureVo>.Handle(AssessmentGuildAdventureVo value) => SetupGuildAdventure(value.Data);

    void SetupChallenge(BattleMatchInfo? match)
    {
        Open();
        _match = match;
        RefreshButton.Active = match?.BattleType != BattleTypes.Revenge;
        ShowRefreshPrice();
    }

    void ShowRefreshPrice()
    {
        var price = DataCache.GetRefreshBattlePrice(DataCache.Now);
        _gold.Text = $"{price:#,0}";
        RefreshButton.ShowPayable(DataCache.Data?.Gold >= price, _gold);
    }

    protected override void Refresh()
    {
        UpdateVitality();
        UpdateCardDeck();
        ShowRefreshPrice();
        // The server may have found the next opponent, although its answer was lost. The battle would be against them.
        if (_match != null && DataCache.Data?.CurrentBattleMatch is { } offered
            && (offered.PlayerId, offered.Seed) != (_match.PlayerId, _match.Seed)) ShowNextOpponent();
    }

    void SetupResourceIsland(ResourceIslandBattleData? island)
    {
        Open();
        _resIsland = island;
    }

    void SetupGuildAdventure(GuildAdventureInfo? adventure)
    {
        Open();
        _guildAdventure = adventure;
    }

    void Open()
    {
        (_match, _resIsland, _guildAdventure, _isBusy) = (null, null, null, false);
        PopUp(forceClearOthers: true);
        RefreshButton.Active = false;
        UpdateVitality();
        UpdateCardDeck();
        SetButtonEnabled(false);
        this.StopMotions(MotionKinds.Call);
        this.After(DisabledTime, () => SetButtonEnabled(!_isBusy));
    }

    void HandleChangeCardDeck(CardDeckTypes deck)
    {
        if (!CanAct || !Get<ICardDeckService>()!.RequestChangeAttackCardDeck(deck)) return;
        Board.ReloadMySkills();
        UpdateCardDeck();
        UpdateVitality();
    }

    void GoHome()
    {
        SetBusy(true);
        Rexes.ClosePopupWindows.Invoke();
        ReturnHome.Start();
    }

    void SetBusy(bool isBusy)
    {
        _isBusy = isBusy;
        SetButtonEnabled(!isBusy);
    }
}

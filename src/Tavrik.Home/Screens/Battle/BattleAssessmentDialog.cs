namespace Tavrik;

/// <summary>
/// Stands around an opponent's board before the battle: the player chooses his deck, asks for somebody else, starts or leaves. Cook-offs,
/// islands and the adventures of guilds begin here. While a request is out nothing else counts.
/// </summary>
public sealed partial class BattleAssessmentDialog : PopUpWindowComponent, IVuzHandler<AssessmentChallengeVo>,
    IVuzHandler<AssessmentResourceIslandVo>, IVuzHandler<AssessmentGuildAdventureVo>
{
    static readonly Color _missing = Color.Rgb(0xFFB3A0);

    /// <summary>Seconds in which a press that was meant for the last page does nothing.</summary>
    const float QuietTime = 1;

    // One of them: whom the battle is against.
    BattleMatchInfo? _match;
    ResourceIslandBattleData? _resIsland;
    GuildAdventureInfo? _guildAdventure;

    bool _isBusy;

    public BattleAssessmentDialog() : base(WindowLayers.Assist) => DisableMask = true;

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;
    QuorlBoard Board => Get<QuorlBoard>()!;
    bool CanAct => !_isBusy && IsPoppedUp() && Board.ActionState == BoardActionStates.BattleAssessment;

    public void UpdateVitality() => _start.Show(Cache.GetBattleVitiality());
    public void UpdateCardDeck() => _decks.Show(Cache.Data?.SelectedAttackCardDeck ?? default);

    public void SetButtonEnabled(bool enabled) =>
        RefreshButton.Interactable = BattleButton.Interactable = ExitButton.Interactable = enabled;

    protected override void OnCreate()
    {
        base.OnCreate();
        ProvideHandler<AssessmentChallengeVo>(this);
        ProvideHandler<AssessmentResourceIslandVo>(this);
        ProvideHandler<AssessmentGuildAdventureVo>(this);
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
        var rest = Cache.PlayingRestTime;
        Board.BoardView.Indicator.UpdateRestTime(rest, false);
        if (rest <= TimeSpan.Zero) GoHome();
    }

    void IVuzHandler<AssessmentChallengeVo>.Handle(AssessmentChallengeVo value) => SetupChallenge(value.Match);
    void IVuzHandler<AssessmentResourceIslandVo>.Handle(AssessmentResourceIslandVo value) => SetupResourceIsland(value.Data);
    void IVuzHandler<AssessmentGuildAdventureVo>.Handle(AssessmentGuildAdventureVo value) => SetupGuildAdventure(value.Data);

    void SetupChallenge(BattleMatchInfo? match)
    {
        Open();
        _match = match;
        RefreshButton.Active = match?.BattleType != BattleTypes.Revenge;
        var price = Cache.GetRefreshBattlePrice(Cache.Now);
        _gold.Text = FormattableString.Invariant($"{price}");
        _gold.Color = Get<IEconomyService>()?.CanUseGold(price) == false ? _missing : Palette.Paper;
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
        this.StopMotions(Channel.Call);
        this.After(QuietTime, () => SetButtonEnabled(!_isBusy));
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
        WayHome.Go();
    }

    void SetBusy(bool isBusy)
    {
        _isBusy = isBusy;
        SetButtonEnabled(!isBusy);
    }
}

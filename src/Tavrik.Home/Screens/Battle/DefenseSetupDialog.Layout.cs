/*
 * Builds the page for editing a defence and keeps its choice of decks up to date. A press on a
 * deck goes to ChangeAttack, with null for the one already defending, and UpdateCardDeck colours
 * the buttons by the current choice. ToggleDecks opens the panel together with the press area that
 * closes it.
 */
namespace Tavrik;

partial class DefenseSetupDialog
{
    const float PanelTop = 636, ButtonTop = 772, ButtonHeight = 72;

    /// <summary>
    /// UpdateCardDeck compares an index in this list with the numeric value of a deck, so the
    /// values of CardDeckTypes have to run from 0 without gaps.
    /// </summary>
    readonly List<Button> _decks = [];
    Control _closer = null!;

    public Button SetupDefendButton { get; private set; } = null!;
    public Button ExitButton { get; private set; } = null!;
    public Button ChangeCardDeckButton { get; private set; } = null!;

    /// <summary>Selects the deck that is already defending.</summary>
    public Button Defend { get; private set; } = null!;

    /// <summary>The choice of decks, which opens above its button.</summary>
    public SceneObject CardDeckSelectPanel { get; private set; } = null!;

    protected override SceneObject BuildWindow()
    {
        ExitButton = IconButton("Icons/Back", HandleExit, Skin.Round).Sized(52, 52).Id("DefenseSetup_Exit", "NormalButton");
        EscapeButton = ExitButton;
        ChangeCardDeckButton = Button("", ToggleDecks, Skin.Quiet, 78, ButtonHeight).Id("DefenseSetup_Decks", "NormalButton");
        ChangeCardDeckButton.Content.With(Image("Nav/Pets", 50, 50).Center());
        SetupDefendButton = Button(ClientText.DefenseSetup_Btn_Edit, () => OnSetupDefend(stay: true), width: 284, height: ButtonHeight)
            .Id("DefenseSetup_Save", "NormalButton");
        var apply = Button("", HandleChangeDefend, Skin.Confirm, 78, ButtonHeight).Id("DefenseSetup_Apply", "NormalButton");
        apply.Content.With(Image("Icons/Check", 44, 44).Center());
        return Box(PageWidth, PageHeight, _closer = PressArea(CloseDecks).Hidden(), ExitButton.At(14, 12),
            Label(ClientText.DefenseSetup_Hint, 24, Palette.Paper, 440).Outlined().Top(PanelTop + 44),
            CardDeckSelectPanel = DeckPanel().At(16, PanelTop).Hidden(),
            Row(14, ChangeCardDeckButton, SetupDefendButton, apply).At(16, ButtonTop), DeveloperMode.IsOn ? Pickers().At(16, 640) : null);
    }

    SceneObject DeckPanel()
    {
        var row = Row(5);
        foreach (var deck in Enum.GetValues<CardDeckTypes>())
        {
            var button = Button($"{deck}", () => ChangeAttack(deck), Skin.Quiet, 52, 54).Id("DefenseSetup_Deck" + deck, "NormalButton");
            _decks.Add(button);
            row.With(button);
        }
        Defend = Button(ClientText.Label_DefendInfo, () => ChangeAttack(null), Skin.Quiet, 148, 54)
            .Id("DefenseSetup_Defend", "NormalButton");
        Defend.Content.With(Image("Icons/Shield", 34, 34).Left(10));
        // The icon ends at 10 + 34 = 44 units, so the label starts there.
        Defend.Label.Fill(44, 4, 10, 4);
        row.With(Defend);
        var tail = Image("Ui/TooltipTail", 32, 24);
        // The tail ends at 91 + 24 = 115, 9 units below the panel. Its middle is at 16 + 22 + 16 =
        // 54 on the page, next to that of the deck button at 16 + 39 = 55.
        return Panel(468, 106, Skin.Paper, row.Center(), tail.At(22, 91));
    }

    void UpdateCardDeck()
    {
        var level = DataCache.Data?.CharacterLevel ?? 1;
        // Missing data counts as level 1 and a missing configuration as one deck. A count of 3
        // shows the buttons 0 to 2.
        var count = PlayerConfig.Default?.GetCharLevelConfigMinMax(level)?.CardDeckCount ?? 1;
        for (var i = 0; i < _decks.Count; i++)
        {
            _decks[i].Active = i < count;
            _decks[i].Skin = i == (int)DefendingDeck ? Skin.Confirm : Skin.Quiet;
        }
        Defend.Skin = _cardDeckType == null ? Skin.Confirm : Skin.Quiet;
        ShowChanges();
    }

    void ShowChanges() => ButtonHelper.SetEnabledWithEffect(SetupDefendButton, Setup.IsDefenseLanding || IsDirty);

    void ToggleDecks()
    {
        if (_closer.Active) CloseDecks();
        else
        {
            _closer.Active = CardDeckSelectPanel.Active = true;
            // Ends a closing motion that is still running, which would shrink the panel and then
            // hide it.
            CardDeckSelectPanel.StopMotions();
            CardDeckSelectPanel.Scale = default;
            CardDeckSelectPanel.ScaleTo(1, 0.2f, Ease.OutBack);
        }
    }

    void CloseDecks()
    {
        // Goes off at once, while the panel stays active until it has shrunk, so a press on the
        // deck button in between opens it again.
        _closer.Active = false;
        CardDeckSelectPanel.StopMotions();
        CardDeckSelectPanel.ScaleTo(0, 0.15f, Ease.Linear).Then(() => CardDeckSelectPanel.Active = false);
    }
}

/*
 * Builds the controls of the dialog and keeps those whose look changes later. Presses go to
 * handlers in the rest of the class, which check CanAct before they act, while Refresh and the
 * setup methods fill in the deck, vitality and price.
 */
namespace Tavrik;

partial class BattleAssessmentDialog
{
    StartButton _start = null!;
    DeckTabs _decks = null!;
    Label _gold = null!;

    public Button RefreshButton { get; private set; } = null!;
    public Button BattleButton => _start.Button;
    public Button ExitButton { get; private set; } = null!;

    // The window leaves room for the board, the opponent's pets above it and the player's pets below it.
    protected override SceneObject BuildWindow()
    {
        ExitButton = IconButton("Icons/Back", HandleExit, Skin.Round).Id("Assessment_Exit", "NormalButton");
        EscapeButton = ExitButton;
        _decks = DeckTabs.Create("Assessment");
        _decks.Chosen += HandleChangeCardDeck;
        _start = StartButton.Create("Assessment_Start", HandleStartBattle);
        RefreshButton = Button("", HandleRefresh, Skin.Info, 200, 78).Id("Assessment_Refresh", "NormalButton");
        // The button's own caption is empty, because its content has two lines; ShowRefreshPrice
        // writes the price into the second.
        RefreshButton.Content.With(Column(2, Label(ClientText.BattleButtonText_Next, 22, Palette.Paper, 172, 26).Outlined(),
            Row(6, Image("Icons/Gold", 30, 30), _gold = Label("", 26, Palette.Paper).Outlined())).Center(down: 2));
        return Box(PageWidth, PageHeight, ExitButton.Sized(50, 50).At(15, 15), _decks.At(62, 614),
            Row(12, RefreshButton, _start).Center(down: 380));
    }
}

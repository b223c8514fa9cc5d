/*
 * Builds the card page from top to bottom: deck tabs, the deck with its slots and figures, and a
 * panel with two pet lists. Build creates the parts once and fills the fields and properties that
 * the page's update methods and its mediator use later. The lists have no final height at that
 * point, so Arrange sets the positions and heights that depend on them after each page update,
 * once the second list has started.
 */
namespace Tavrik;

partial class Gui_PageCardBehavior
{
    const float DeckTop = Gui_HeaderBehavior.Height + 40, DeckHeight = 290, SlotWidth = 112, SlotHeight = 134;

    Label _scoreRate = null!, _vitality = null!, _steps = null!;
    SceneObject _album = null!, _defends = null!;
    Image _divider = null!;
    readonly List<Image> _defendIcons = [];

    public List<Gui_Slot_EquipBehavior> Slots { get; private set; } = [];
    public DeckTabs CardDecks { get; private set; } = null!;
    public Button ProfessionButton { get; private set; } = null!;
    public Button DefendButton { get; private set; } = null!;
    public Gui_Group_PetBehavior PetGroup { get; private set; } = null!;
    public Gui_Group_UnopenPetBehavior UnopenGroup { get; private set; } = null!;

    /// <summary>Covers the other pets while the player chooses a slot. Pressing it cancels the choice.</summary>
    public Control EmptyButton { get; private set; } = null!;

    /// <summary>Hangs below the deck and tells the player to choose a slot.</summary>
    public SceneObject ChoiceSign { get; private set; } = null!;
    public Label ChoiceText { get; private set; } = null!;

    protected override void Build()
    {
        var empty = PageCover();
        EmptyButton = empty.Object.Add<Control>();
        Object.Size = new(PageWidth, PageHeight);
        ChoiceSign = Box(440, 74, Image("Ui/Sign").Fill(),
            ChoiceText = Label("", 26, Palette.Paper, 410, 34).Outlined().Center(down: 8));
        // The cover comes after the album but before the tabs and the deck, so that it lies over
        // the pet lists and leaves the slots free to be pressed.
        Object.With(_album = Album().At(14, DeckTop + DeckHeight + 12), empty, Tabs(), Deck().At(14, DeckTop),
            ChoiceSign.At(30, DeckTop + DeckHeight - 12).Hidden());
    }

    SceneObject Tabs()
    {
        CardDecks = DeckTabs.Create("CardPage");
        foreach (var tab in CardDecks.Tabs)
        {
            var shield = Image("Icons/Shield", 26, 26).Right(-8).Top(-6).Hidden();
            tab.Content.With(shield);
            // ShowDecks compares the position in this list with the number of the defending deck,
            // so the shields must keep the order of the tabs.
            _defendIcons.Add(shield);
        }
        return Box(PageWidth, 44, CardDecks.Left(68)).At(0, DeckTop - 38);
    }

    SceneObject Deck()
    {
        var deck = Box(472, DeckHeight, Image("Ui/DeckFrame").Fill());
        for (var i = 0; i < 6; i++)
        {
            var slot = Make<Gui_Slot_EquipBehavior>();
            slot.Index = i;
            Slots.Add(slot);
            // Two rows of three: slot 4 gets x = 18 + 1 * 112 = 130 and y = 10 + 1 * 134 = 144.
            // Its position in Slots must equal its Index, because the mediator looks slots up by
            // index.
            deck.With(slot.At(18 + i % 3 * SlotWidth, 10 + i / 3 * SlotHeight));
        }
        ProfessionButton = IconButton("Professions/Cooking").Sized(76, 80).Id("CardPage_Profession", "NormalButton");
        DefendButton = Button(ClientText.Label_DefendInfo, null, Skin.Info, 106, 44).Id("CardPage_Defend", "NormalButton");
        // This empty box shares the place of DefendButton and only carries a tip. ShowDecks
        // activates it when the attack deck already defends and the button is disabled.
        _defends = Box(106, 44);
        _defends.AddTip(ClientText.Tips_DeckDefends);
        return deck.With(ProfessionButton.At(368, 14),
            Figure("Icons/Star", ClientText.ScoreAttackRate, out _scoreRate).At(350, 104),
            Figure("Icons/Vitality", ClientText.BattleConsumeVitality, out _vitality).At(350, 144),
            Figure("Icons/Steps", ClientText.Step, out _steps).At(350, 184), DefendButton.At(352, 228), _defends.At(352, 228));
    }

    static SceneObject Figure(string icon, string meaning, out Label number)
    {
        number = Label("", 22, Palette.Paper, 62, 28).Outlined().Right(8);
        var figure = Box(110, 34, Image("Ui/CurrencyPill", 96, 30).Right(), Image(icon, 36, 36).Left(), number);
        figure.AddTip(meaning);
        return figure;
    }

    SceneObject Album()
    {
        PetGroup = Make<Gui_Group_PetBehavior>();
        UnopenGroup = Make<Gui_Group_UnopenPetBehavior>();
        return Panel(472, 300, Skin.Paper, PetGroup.At(16, 14), _divider = Image("Ui/Divider", 436, 4), UnopenGroup);
    }

    /// <summary>
    /// Puts the second list below the first and adjusts the height of the page. Both lists grow with the number of their pets.
    /// </summary>
    void Arrange()
    {
        // With 5 owned pets outside the deck (two rows of 138) and 3 missing ones (one row of
        // 190), top is 14 + 276 = 290 and the album's height 290 + 190 + 26 = 506.
        var top = 14 + PetGroup.Object.Height;
        _divider.At(18, top);
        UnopenGroup.At(16, top + 12);
        // A list without pets has zero rows and height 0, so nothing is left to divide.
        _divider.Active = UnopenGroup.Object.Height > 0;
        _album.Height = top + UnopenGroup.Object.Height + 26;
        Object.Height = DeckTop + DeckHeight + 12 + _album.Height + Gui_NaviBarBehavior.Height;
    }
}

/*
 * Lays out four tabs above a sheet of paper that holds one list for each of them. Build creates
 * all lists hidden, and the tabs only report their changes, so a handler of Changed has to fill a
 * list and then pass it to Show. CheckMail reads the flag in DataCache when it is called, so it
 * must be called again after the flag has changed.
 */
namespace Tavrik;

/// <summary>Tabs for the season, the player's battles, battles between other players, and the mails.</summary>
public sealed class HomeLists : Component
{
    const float Width = 472, TabHeight = 48;

    /// <summary>
    /// Holds the text for empty lists and the four lists as its children, which Show switches on
    /// and off.
    /// </summary>
    SceneObject _paper = null!;
    Label _empty = null!;
    Image _newMail = null!;

    public Toggle SeasonBtn { get; private set; } = null!;
    public Toggle BattleStateBtn { get; private set; } = null!;
    public Toggle TVBattleStateBtn { get; private set; } = null!;
    public Toggle MailButton { get; private set; } = null!;
    public Gui_Group_SeasonBehavior SeasonStates { get; private set; } = null!;
    public Gui_Group_BattleStateBehavior BattleStates { get; private set; } = null!;
    public Gui_Group_TVBattleBehavior TVBattleStates { get; private set; } = null!;
    public Gui_Group_MailBehavior MailStates { get; private set; } = null!;

    /// <summary>Shows one of the lists, or a text if it is empty.</summary>
    public void Show(INode? list, bool isEmpty)
    {
        // The loop hides the text as well, since it is a child of the paper too, so its state has
        // to be set afterwards. If list is null, all children are hidden.
        foreach (var child in _paper.Children) child.Active = child == list?.Object;
        _empty.Active = isEmpty;
        // The battle text is also the fallback for the season, whose caller passes false for
        // isEmpty, so it isn't seen there.
        _empty.Text = list == TVBattleStates ? ClientText.TVListEmpty
            : list == MailStates ? ClientText.MailListEmpty : ClientText.BattleListEmpty;
    }

    /// <summary>Marks the tab of the mails while there are new ones.</summary>
    public void CheckMail() => _newMail.Active = DataCache.Data?.NewMailFlag == true;

    protected override void Build()
    {
        SeasonBtn = Tab("Icons/Trophy", "Season");
        BattleStateBtn = Tab("Icons/Sword", "Battles");
        TVBattleStateBtn = Tab("Icons/Television", "Television");
        MailButton = Tab("Icons/Mail", "Mail");
        _newMail = Image("Ui/BadgeDot", 24, 24).Right(-2).Top(-4).Hidden();
        MailButton.Object.With(_newMail);
        SeasonBtn.Object.With(NumTipsComponent.Create(Rexes.SeasonPageTodoCount).Right(-8).Top(-14));
        // The group needn't be stored, because it acts through the toggles that it is given.
        _ = new ToggleGroup(SeasonBtn, BattleStateBtn, TVBattleStateBtn, MailButton);

        _paper = Column(0, _empty = Label("", 24, Palette.Ink, 400, 128).Hidden(),
            SeasonStates = Make<Gui_Group_SeasonBehavior>().Hidden(), BattleStates = Make<Gui_Group_BattleStateBehavior>().Hidden(),
            TVBattleStates = Make<Gui_Group_TVBattleBehavior>().Hidden(), MailStates = Make<Gui_Group_MailBehavior>().Hidden());
        // The minimum height of 160 keeps the paper from shrinking around a short or empty list.
        var paper = _paper.Get<Flow>()!;
        (paper.Padding, paper.MinSize) = (new(12, 14, 12, 18), new(Width, 160));
        _paper.Add<Image>().Set(static image => image.CatchesPointer = true).Key = Skin.Paper.Picture;

        // The negative spacing lets the row of tabs and the paper overlap by 4.
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing) = (1, new(-4));
        // The tabs take 4 × 100 + 3 × 14 = 442 of the paper's width of 472, so a wider tab or a
        // fifth one needs new sizes.
        Object.With(Row(14, SeasonBtn, BattleStateBtn, TVBattleStateBtn, MailButton), _paper);
    }

    static Toggle Tab(string icon, string name)
    {
        var tab = Widgets.Tab("", width: 100, height: TabHeight, skin: Skin.Tab with { On = "Ui/TabHere" });
        tab.Id("HomePage_" + name, "NormalButton");
        tab.Object.With(Image(icon, 32, 32).Center(down: 2));
        return tab;
    }
}

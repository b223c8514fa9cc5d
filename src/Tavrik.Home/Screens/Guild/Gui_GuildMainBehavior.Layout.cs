/*
 * Builds the scene of the player's guild page: the guild's head with flag, name and level, the
 * panel with the weekly rewards, and the adventure at the bottom. The labels and bars start empty.
 * Build stores them in fields, which the update methods of this class fill later, so each of these
 * fields must be assigned here.
 */
namespace Tavrik;

partial class Gui_GuildMainBehavior
{
    /// <summary>
    /// Top is where the space below the header begins. PanelsEnd is the lower edge of the adventure
    /// panel, whose position is found by subtracting its height.
    /// </summary>
    const float Top = Gui_HeaderBehavior.Height, PanelsEnd = 780;

    Image _flag = null!;
    Label _name = null!, _members = null!, _level = null!, _timeRest = null!;
    ProgressBarComponent _experience = null!;
    Gui_GuildRewardProgressBehavior _challenge = null!, _islands = null!, _adventures = null!, _offers = null!;
    Gui_GuildAdventureBehavior _adventure = null!;

    protected override void Build()
    {
        _experience = ProgressBarComponent.Build(220);
        _experience.DisableLightOnFull = true;
        Object.Size = new(PageWidth, PageHeight);
        // The star starts at 250 and the bar at 266, so the star overlaps the bar's left end and
        // carries the level. The info button reads the guild when pressed, not when built, and so
        // opens the current one.
        Object.With(_flag = Image(null, 92, 108).At(22, Top + 10),
            _name = Label("", 32, Palette.Paper, 290, 40, Align.Left).Outlined(4).At(128, Top + 8),
            IconButton("Icons/Info", static () => VuzMapper.Global.Handle(new GuildDetailVo { Guild = DataCache.Guild }), Skin.Round)
                .Sized(46, 46).Id("Guild_Details", "NormalButton").At(438, Top + 6),
            Box(116, 32, Image("Ui/CurrencyPill").Fill(), Image("Icons/People", 36, 36).Left(-4),
                _members = Label("", 22, Palette.Paper).Center(right: 14))
                .At(128, Top + 56),
            _experience.At(266, Top + 56), Image("Icons/Star", 44, 44).At(250, Top + 48),
            _level = Label("", 22, Palette.Paper, 36, 28).Outlined(3).At(254, Top + 56),
            Week().At(14, Top + 122),
            _adventure = Make<Gui_GuildAdventureBehavior>().At(14, PanelsEnd - Gui_GuildAdventureBehavior.Height));
    }

    SceneObject Week()
    {
        var title = Box(260, 52, Image(Skin.Title.Picture).Fill(),
            Label(ClientText.Title_GuildWeeklyContribution, 28, Palette.Paper, 220, 38).Outlined(4).Center(down: -2));
        title.AddTip(ClientText.Tips_GuildWeeklyContribution);
        // The four rows are 42 high and the three dividers 6, together 186. Starting at 56 they
        // end at 242, within the panel's height of 260. A further row wouldn't fit.
        return Panel(472, 260, Skin.Paper, title.Top(-22), _timeRest = Label("", 22, Palette.LanternEdge).Top(30),
            Column(0,
                _challenge = Gui_GuildRewardProgressBehavior.Create(PlayerGuildRewardTypes.Challenge, ClientText.ButtonText_EnterChallenge),
                Image("Ui/Divider", 432, 6),
                _islands = Gui_GuildRewardProgressBehavior.Create(PlayerGuildRewardTypes.ResIsland, ClientText.Title_ResIsland),
                Image("Ui/Divider", 432, 6),
                _adventures = Gui_GuildRewardProgressBehavior.Create(PlayerGuildRewardTypes.Adventure, ClientText.Title_Adventure),
                Image("Ui/Divider", 432, 6),
                _offers = Gui_GuildRewardProgressBehavior.Create(PlayerGuildRewardTypes.OfferQuest, ClientText.ButtonText_Offer)).Top(56));
    }
}

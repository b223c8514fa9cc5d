/*
 * Assembles the main screen from layers and changes its background. Build first makes the parts
 * and then connects them, since the flights need finished icons from the header, the home page and
 * the navigation bar. Afterwards the pager drives the changes: PageFocus tells a page that it was
 * entered, and PageMoving, subscribed in OnStart, calls ShowBackground.
 */
namespace Tavrik;

partial class Gui_MainUIBehavior
{
    /// <summary>
    /// The position in this array is the page index that the pager and ShowBackground use, so it
    /// has to agree with PageIdHelper.
    /// </summary>
    MainPage[] _pages = [];
    Label _notice = null!;
    Image _background = null!;

    public Gui_HeaderBehavior Header { get; private set; } = null!;
    public Gui_NaviBarBehavior NaviBar { get; private set; } = null!;
    public ScreenDragComponent Pager { get; private set; } = null!;
    public WindowManagerComponent Windows { get; private set; } = null!;
    public Gui_PageHomeBehavior HomePage { get; private set; } = null!;

    /// <summary>Lets the window draw the home page in advance. Call this some time before the main screen opens.</summary>
    public static void PreparePictures(Theatre theatre) => theatre.Pictures.Prepare(
        "Backgrounds/Home", "Home/", "Nav/", "Ui/", "Icons/", "Hotpot/", "Cats/", "Ship/", "Season/");

    protected override void Build()
    {
        Windows = SceneWindows.Make();
        HomePage = Make<Gui_PageHomeBehavior>();
        NaviBar = Make<Gui_NaviBarBehavior>();
        Header = Make<Gui_HeaderBehavior>();
        Pager = Make<ScreenDragComponent>();
        Pager.Navi = NaviBar;
        // In the order of their index.
        _pages = [Make<Gui_PageGuildBehavior>(), Make<Gui_PageCardBehavior>(), HomePage, Make<Gui_PageShopBehavior>()];
        Pager.SetPages([.. _pages.Select(static page => ScreenDragPageComponent.Create(page.Object))]);
        // Pairs pages and places by position, which works because the places were created from
        // _pages in the same order.
        foreach (var (page, place) in _pages.Zip(Pager.Pages)) place.PageFocus += page.OnEntered;
        var flights = Make<CurrencyFlyEffectComponent>();
        Header.Receive(flights);
        flights.GoldCat = HomePage.CatSlots.GoldCat;
        // The header has no counter for rings, so they fly to the button of the pet page.
        flights.RingTarget = NaviBar.GetIcon(PageId.Card);
        var details = Make<DetailWindowComponent>();
        details.CloseWith(Windows);
        // The map and the castle start hidden. They aren't in _pages, so the pager has no place
        // for them, and the loop in UpdateDisplay passes them over.
        Object.With(
            Page("Background", -10, _background = Image("Backgrounds/Home").Center()),
            Page("Pages", 0, Pager.Fill(), Make<Gui_LevelIslandPageBehavior>().Hidden(), Make<Gui_PageCastleBehavior>().Hidden()),
            Page("Frame", 20, Header.Top(), NaviBar.Fill()),
            Page("News", 60, Make<KeyEventPanel>().Bottom(Gui_NaviBarBehavior.Height)),
            Windows,
            Page("Tips", 88, details, Make<ToolTipComponent>(),
                _notice = Label("", 40, Palette.Paper, 440).Outlined(5).Center().Hidden()),
            // The icons fly in front of normal windows, but behind dialogs, in which people talk.
            Page("Flights", 83, flights.Center()));
    }

    /// <summary>Shows the background of a page, which fades in while the pages move.</summary>
    void ShowBackground(int pageIndex)
    {
        var key = _pages[pageIndex].Background;
        // Pages that share a picture need no fade between them.
        if (_background.Key == key) return;
        // The local variable lets the callback destroy the right picture, even if another move
        // replaces _background before the fade ends.
        var before = _background;
        _background = Image(key).Center();
        before.Object.Parent!.With(_background);
        _background.Object.Alpha = 0;
        _background.FadeTo(1, Pager.PageMoveDuration).Then(before.Object.Destroy);
    }
}

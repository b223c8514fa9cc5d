namespace Tavrik;

partial class Gui_NaviBarBehavior
{
    /// <summary>The upper edge of the bar on the page. Only the lantern in the middle is higher.</summary>
    public const float Top = 805;

    /// <summary>The height that the bar and the lantern cover at the lower end of a page.</summary>
    public const float Height = 124;

    const float LanternSize = 120;

    readonly List<(PageId Page, Control Item)> _items = [];
    SceneObject _tab = null!;
    float _iconY;

    protected override void Build()
    {
        Object.Size = new(PageWidth, PageHeight);
        _tab = Image("Ui/NavHere", 98, 92).Object;
        Object.With(Image("Ui/NavBar", PageWidth * 3, PageHeight - Top + 30).Top(Top), _tab,
            Place(PageId.Shop, 48, "Shop", Rexes.ShopPageTodoCount),
            Place(PageId.Home, 144, "Home", Rexes.MainPageTodoCount, Rexes.SeasonPageTodoCount),
            Place(PageId.Card, 356, "Pets", Rexes.CardPageTodoCount),
            Place(PageId.Guild, 452, "Guild", Rexes.GuildPageTodoCount),
            Image("Nav/Gate").Center(down: 826 - PageHeight / 2), Lantern());
        _tab.At(144 - 49, Top - 8);
        _iconY = _items[0].Item.Object.Child("Icon")!.Y;
    }

    SceneObject Place(PageId page, float x, string icon, params ReadOnlySpan<VuzProperty<int>> counts)
    {
        var place = Box(92, 82, Image("Nav/" + icon, 48, 48).Named("Icon").Top(4),
            Label(page.GetText(), 22, Palette.Paper, 90, 28).Outlined(3).Bottom(4),
            NumTipsComponent.Create(counts).At(50, 0), Catcher());
        var item = place.Add<Control>();
        item.Clicked += () => Open(PageIdHelper.GetPageIndex(page));
        place.Id("NaviBar_" + page, "NormalButton");
        _items.Add((page, item));
        return place.At(x - 46, Top + 4);
    }

    /// <summary>Creates the lantern, which opens the map from every page.</summary>
    SceneObject Lantern()
    {
        var play = IconButton("Nav/Play", Rexes.GuiOpenIsland.Invoke).Sized(LanternSize, LanternSize).Id("NaviBar_Play", "NormalButton");
        play.Content.With(Label(PageId.Level.GetText(), 36, Palette.Paper, 100, 44).Outlined(4).Center());
        play.Face.Pulse(0.03f, 1.6f).Loop();
        return Box(LanternSize, LanternSize, play, NumTipsComponent.Create(Rexes.LevelPageTodoCount).At(86, 4))
            .Center(down: 826 - PageHeight / 2);
    }
}

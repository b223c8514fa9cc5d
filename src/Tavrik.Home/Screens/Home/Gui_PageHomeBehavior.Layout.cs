namespace Tavrik;

// From top to bottom: the stoves, the shelf with the cats, the stored hotpots, the player's profile, and the lists with their tabs.
partial class Gui_PageHomeBehavior
{
    /// <summary>The upper edge of the stall, just behind the lower edge of the header.</summary>
    public const float StallTop = 101;

    const float StovesTop = 148, CounterTop = 320, ShelfTop = 387, HotpotsTop = 514, ProfileTop = 800, ListTop = 972;

    SceneObject _protection = null!;
    Label _protectText = null!;

    public Gui_Group_CookingSlotBehavior StoveSlots { get; private set; } = null!;
    public Gui_Group_CatSlotBehavior CatSlots { get; private set; } = null!;
    public Gui_Group_HotpotSlotBehavior HotpotSlots { get; private set; } = null!;
    public HomeProfile Profile { get; private set; } = null!;
    public HomeLists Lists { get; private set; } = null!;
    public Control ShipBtn { get; private set; } = null!;
    public Button ChallengeBtn { get; private set; } = null!;

    /// <summary>A layer in front of the whole page that scrolls with it. It contains the menus and flying hotpots.</summary>
    public SceneObject Overlay { get; private set; } = null!;

    /// <summary>Makes sure that only one hotpot shows its menu at a time.</summary>
    public ToggleGroup HotpotToggleGroup { get; } = new() { AllowsNone = true };

    /// <summary>
    /// How far the page has to be scrolled to show all stored hotpots. <see cref="ListOffset"/> is the same for the lists, with the
    /// player's whole profile above them.
    /// </summary>
    public static float HotpotsOffset => MathF.Max(0, ProfileTop - Gui_NaviBarBehavior.Top);
    public static float ListOffset => ProfileTop - Gui_HeaderBehavior.Height;

    protected override void Build()
    {
        Object.Size = new(PageWidth, PageHeight * 2);
        Object.With(
            // Pressing the background closes the open menu.
            PressArea(() => CloseMenus()),
            Image("Home/Stall", PageWidth, 248).At(0, StallTop), Image("Home/Awning", PageWidth, 60).At(0, StallTop + 4),
            Lantern(237), Lantern(360),
            Image("Home/Counter", PageWidth + 8, ShelfTop - CounterTop + 4).At(-4, CounterTop),
            StoveSlots = Make<Gui_Group_CookingSlotBehavior>().At(5, StovesTop),
            Image("Home/Niche", PageWidth + 8, 125).At(-4, ShelfTop), CatSlots = Make<Gui_Group_CatSlotBehavior>().At(5, ShelfTop),
            Ship().At(397, ShelfTop),
            Image(Skin.Paper.Picture, 472, 270).At(14, HotpotsTop + 16), HotpotSlots = Make<Gui_Group_HotpotSlotBehavior>().At(28, HotpotsTop + 46),
            Sign(ClientText.Label_Hotpots).Top(HotpotsTop - 6),
            Make<Gui_Item_CatSeasonActivityBehavior>().Set(static fairy => fairy.Object.Scale = new(0.3f)).At(340, HotpotsTop - 77),
            NumTipsComponent.Create(Rexes.SeasonPageTodoCount).At(384, HotpotsTop + 2),
            _protection = Protection().At(18, HotpotsTop + 10),
            Profile = Make<HomeProfile>().At(14, ProfileTop),
            Lists = Make<HomeLists>().At(14, ListTop),
            Overlay = Box(0, 0).Fill());
    }

    protected override void OnUpdate()
    {
        // The height of the lists can change at any time. With a short list, the page can still be scrolled to the player's profile.
        var height = MathF.Max(ListTop + Lists.Object.Height + Gui_NaviBarBehavior.Height, ListOffset + PageHeight);
        if (Object.Height != height) Object.Height = height;
    }

    static SceneObject Sign(string text) =>
        Box(186, 50, Image("Ui/Sign").Fill(), Label(text, 24, Palette.Paper, 150, 30).Outlined().Center(down: 4));

    static Image Lantern(float x)
    {
        var lantern = Image("Home/Lantern", 28, 35).At(x, StallTop + 58);
        lantern.Object.Pivot = new(0.5f, 1);
        lantern.Object.Rotation = -4;
        lantern.RotateBy(8, 1.6f, Ease.InOutQuad).Loop(repeat: Repeat.BackAndForth);
        return lantern;
    }

    /// <summary>The ship that brings the rewards of a game, and below it the button for the next opponent.</summary>
    SceneObject Ship()
    {
        var boat = Make<ShipComponent>().Center();
        boat.FixNowShipSail = true;
        ShipBtn = PressArea(() => Handle(BattleDetalVo.Empty)).Id("HomePage_Ship", "NormalButton");
        ChallengeBtn = Button("", null, Skin.Quiet, 98, 42).Id("HomePage_Challenge", "NormalButton");
        ChallengeBtn.Label.Fill(50, 4, 8, 4);
        ChallengeBtn.Content.With(Image("Icons/Sword", 28, 28).Left(6), Image("Icons/Gold", 22, 22).Left(32));
        return Box(98, 124, Box(98, 90, boat, ShipBtn).Top(2), ChallengeBtn.Top(86));
    }

    SceneObject Protection() => Box(136, 32, Image("Ui/ProgressTrack").Fill(), Image("Ui/ProgressFillSky").Fill(5, 5, 5, 6),
        Image("Icons/Shield", 36, 36).Left(-8), _protectText = Label("", 22, Palette.Paper, 96, 28).Outlined().Center(right: 10)).Hidden();
}

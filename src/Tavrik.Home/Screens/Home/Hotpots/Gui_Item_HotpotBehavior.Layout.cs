namespace Tavrik;

partial class Gui_Item_HotpotBehavior
{
    const float SmallSize = 0.75f;

    Image _selectArea = null!, _level = null!;
    HotpotMenu? _menu;

    public Image Icon { get; private set; } = null!;

    /// <summary>Covers a hotpot that the guard cat watches, but not its signs.</summary>
    public Image Dome { get; private set; } = null!;
    public Label HotpotLevel { get; private set; } = null!;

    /// <summary>The sign for what the hotpot brings. <see cref="HotpotType"/> is its name.</summary>
    public Image TypeIcon { get; private set; } = null!;
    public Label HotpotType { get; private set; } = null!;

    /// <summary>Switched on while the menu is shown. At most one hotpot's menu can be open.</summary>
    public Toggle SelectBtn { get; private set; } = null!;

    /// <summary>Clears the slot of a stolen hotpot.</summary>
    public Control GrabbedBtn { get; private set; } = null!;

    /// <summary>The menu, which is created when it is first needed.</summary>
    public HotpotMenu Menu
    {
        get
        {
            if (_menu != null) return _menu;
            _menu = Make<HotpotMenu>();
            MenuMade?.Invoke(_menu);
            return _menu;
        }
    }

    public SceneObject Selected => Menu.Object;
    public Button ProtectBtn => Menu.ProtectBtn;
    public Button DiamondOpenBtn => Menu.DiamondOpenBtn;

    internal event Action<HotpotMenu>? MenuMade;

    protected override void Build()
    {
        SelectBtn = Box(0, 0).Add<Toggle>().Fill().Id("Select");
        SelectBtn.Skin = new(null) { Sound = Skin.Button.Sound };
        SelectBtn.Object.With(_selectArea = Catcher());
        GrabbedBtn = PressArea();
        HotpotLevel = Label("", 22, Palette.Paper, 28, 26).Outlined().Center(down: -1);
        Icon = Image().Fill();
        Icon.Object.Pivot = new(0.5f, 0);
        Object.With(Icon, Dome = Image("Home/Protected", 116, 93).Center(down: -3).Hidden(),
            _level = Image("Cards/LevelCommon", 34, 36), TypeIcon = Image(null, 32, 32),
            HotpotType = Label("", 22, Palette.Ink, 98, 24).Bottom(-21), SelectBtn, GrabbedBtn);
        _level.Object.With(HotpotLevel);
    }
}

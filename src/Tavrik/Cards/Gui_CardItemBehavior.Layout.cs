using static Stage.Widgets;

namespace Tavrik;

partial class Gui_CardItemBehavior
{
    const float Width = 100, Height = 130, ReasonWidth = 108;

    Image _ready = null!, _frame = null!, _energyFill = null!, _levelFrame = null!, _food = null!;
    SceneObject _pictureSpace = null!, _energyGroup = null!, _level = null!, _newSign = null!, _lock = null!;
    Label _levelText = null!, _energyText = null!, _energyCount = null!, _reason = null!;

    /// <summary>
    /// The area that the player can press. It is inactive on cards that are only shown, so that the control behind the
    /// card receives the press.
    /// </summary>
    public Control MenuBtn { get; private set; } = null!;

    /// <summary>
    /// Shows how many cards of the pet the player has. On a card that is only shown, it is hidden, and the screen can use
    /// it for something else.
    /// </summary>
    public ProgressBarComponent CardNumProgress { get; private set; } = null!;

    protected override void Build()
    {
        MenuBtn = PressArea().Id("Select");
        Object.Size = new(Width, Height);
        Object.With(
            _ready = Image("Ui/CardReady").At(-6, 10).Hidden(),
            _frame = Image("Cards/Common").At(0, 0),
            _energyFill = Image("Ui/EnergyFill").At(11, 108).Hidden(),
            _pictureSpace = Box(Width, Height).At(0, 0),
            _energyCount = Number().Center(down: 47).Hidden(),
            MenuBtn,
            CardNumProgress = CardCount(),
            _level = Box(36, 36, _levelFrame = Image("Cards/LevelCommon", 36, 36).Fill(), _levelText = Number().Center()).At(-5, 68),
            _energyGroup = Box(34, 34, _food = Image(null, 34, 34).Fill(), _energyText = Number().Center(right: 3, down: 7)).At(68, 69),
            _lock = Image("Icons/Lock", 34, 34).At(-4, 26).Object,
            _newSign = NewSign().At(56, 12),
            Box(ReasonWidth, 60, _reason = Label("", 22, width: ReasonWidth).Top()).At(-4, Height - 2));
    }

    /// <summary>Creates the sign for the upper right corner of a card that the player hasn't had before.</summary>
    public static SceneObject NewSign()
    {
        var sign = Box(52, 30, Image("Ui/BadgeNew").Fill(), Label(ClientText.New, 17, width: 44, height: 22).Outlined(2).Center(down: -2));
        sign.Rotation = -8;
        return sign;
    }

    static Label Number() => Label("", 22).Outlined();

    /// <summary>Creates the bar that shows how many cards of the pet the player has, and how many the next level needs.</summary>
    static ProgressBarComponent CardCount()
    {
        var light = Fill(Color.Transparent).Fill(10, 6, 10, 13).Set(static light => light.Object.Alpha = 0.7f);
        var fill = Image("Ui/ProgressFillSky").Fill(5, 5, 5, 5);
        var full = Box(94, 29, Image("Ui/ProgressFillLantern").Fill(5, 5, 5, 5), light).Fill().Hidden();
        var arrow = Image("Icons/LevelUp", 32, 32).At(80, -1).Hidden();
        var text = Label("", 22, width: 74, height: 27).Outlined().Center(down: -1);
        return Box(94, 29, Image("Ui/ProgressTrack").Fill(), fill, full, text, arrow).At(3, 103).Add(new ProgressBarComponent
        {
            Slider = fill, FullSlider = full, LightImg = light, Arrow = arrow.Object, PercentTxt = text,
        });
    }
}

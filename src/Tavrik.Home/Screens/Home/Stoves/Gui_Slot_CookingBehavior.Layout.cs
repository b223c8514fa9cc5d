/*
 * Builds a stove in layers that are measured from its top edge: the pot, the stove from StoveTop
 * on, and the counter from CounterTop on. Build hides only the two markers of a finished hotpot;
 * Reset and the display methods switch the other parts. AddBtn and _next have the same place on
 * the counter. They are not shown together, because AddBtn needs a stove without a record and
 * _next one with a record.
 */
namespace Tavrik;

partial class Gui_Slot_CookingBehavior
{
    /// <summary>
    /// Gui_Group_CookingSlotBehavior also uses these to draw the closed stoves behind the real
    /// ones. Its offset of 8 centres a picture of 106 in the width of 122.
    /// </summary>
    public const float Width = 122, Height = 238, StoveTop = 106;

    // The upper edge of the counter with the buttons and progress bars.
    const float CounterTop = 174;

    Image _noPot = null!;
    Button _next = null!;
    TextBindComponent _level = null!;
    /// <summary>
    /// Has no size of its own and only holds the puffs from LetSmoke. Each puff destroys itself
    /// after its drift.
    /// </summary>
    SceneObject _smoke = null!;

    public Image Background { get; private set; } = null!;
    public SceneObject HotpotHolder { get; private set; } = null!;

    /// <summary>Covers the whole stove. The mediator decides what a press does.</summary>
    public Control ChestBtn { get; private set; } = null!;
    public Button AddBtn { get; private set; } = null!;
    public SceneObject OpenLevelText { get; private set; } = null!;
    public Label Stealtext { get; private set; } = null!;
    public ProgressBarComponent ProgressBar { get; private set; } = null!;
    public ProgressBarComponent ProtectBar { get; private set; } = null!;

    /// <summary>Blinks while the player can afford to unlock the stove.</summary>
    public BlinkingLight Light { get; private set; } = null!;

    /// <summary>The marker over a finished hotpot: an icon on a badge. Both pulse.</summary>
    public Image FinishCookingIcon { get; private set; } = null!;
    /// <summary>
    /// Badge and icon share a centre at 26: -6 + 64 / 2 and 6 + 40 / 2. Move or resize them
    /// together.
    /// </summary>
    public Image FinishCookingBG { get; private set; } = null!;

    protected override void Build()
    {
        Light = BlinkingLight.Create("Home/StoveLight");
        // The catcher below reaches 106 - 174 - 8 = -76 above the button, whose top is at 182, so
        // it begins at StoveTop. It ends at 182 + 50 + 6 = 238, which is Height.
        AddBtn = Button("", null, Skin.Quiet, 114, 50).Id("Open", "NormalButton");
        AddBtn.Label.Fill(38, 4, 10, 4);
        AddBtn.Content.With(Image("Icons/Gold", 30, 30).Left(12));
        // The whole closed stove can be pressed, not only the price.
        AddBtn.Object.With(Catcher().Fill(-4, StoveTop - CounterTop - 8, -4, -6));
        // PressNext passes the press on to the lost hotpot's GrabbedBtn or else to ChestBtn, so
        // this button needs no rules of its own.
        _next = Button("", PressNext, Skin.Quiet, 114, 50).Id("Next", "NormalButton");
        ProgressBar = ProgressBarComponent.Build(112).Set(static bar => bar.DisableLightOnFull = true);
        ProtectBar = ProgressBarComponent.Build(104).Set(static bar => bar.DisableLightOnFull = true);
        ProtectBar.Slider.Key = "Ui/ProgressFillSky";
        ProtectBar.PercentTxt!.Center(10, -1);
        ProtectBar.Object.With(Image("Icons/Shield", 34, 34).Left(-12));
        // ChestBtn ends at CounterTop and leaves the buttons on the counter free.
        Frame(Width, Height, null,
            Background = Image("Home/Stove", 106, 74).Top(StoveTop), Light.Sized(106, 74).Top(StoveTop),
            _noPot = Image("Home/NoPot", 104, 70).Top(44),
            ChestBtn = PressArea().At(0, 0).Sized(Width, CounterTop).Id("Chest"), HotpotHolder = Box(104, 83).Top(36),
            _smoke = Box(0, 0).Top(36),
            FinishCookingBG = Image("Home/CookedBack", 64, 64).Top(-6).Hidden(),
            FinishCookingIcon = Image("Home/Cooked", 40, 40).Top(6).Hidden(), ProtectBar.Top(StoveTop + 36),
            _next.Top(CounterTop + 8), ProgressBar.Top(CounterTop + 17), AddBtn.Top(CounterTop + 8),
            OpenLevelText = Box(Width, 120, Image("Icons/Lock", 44, 44).Top(),
                _level = TextBindComponent.Bind(Label("", 22, Palette.Paper, 124, 30).Outlined().Bottom(), ClientText.Key_LvOpen))
                .Top(CounterTop - 72),
            Stealtext = Label(ClientText.HotpotLost, 24, Palette.Chilli, 116, 30).Outlined().Top(StoveTop + 36));
    }
}

/*
 * Defines the skins from which controls take the keys of their drawings, their text styles and
 * their sounds. They are static and shared, and a control may read one just once: Slider.Build
 * takes its three pictures while building, so a skin that is replaced later doesn't reach an
 * existing slider. A skin that sets no Text keeps the default style, size 26 in ink.
 */
namespace Stage;

// The look of all panels and controls of the game.
partial record Skin
{
    /// <summary>
    /// Must stay above the button skins: static initialisers run from top to bottom, and ButtonOf
    /// and Button read this field while they run.
    /// </summary>
    static readonly TextStyle _onButton = new(28, Palette.Paper) { Outline = 3, Spacing = 1 };

    public static Skin Paper { get; set; } = new("Ui/Panel");
    public static Skin Slot { get; set; } = new("Ui/Slot");
    public static Skin Row { get; set; } = new("Ui/Row") { On = "Ui/RowHere", Lift = 2 };
    public static Skin Title { get; set; } = new("Ui/TitleRibbon") { Text = new(28, Palette.Paper) { Outline = 3, Spacing = 1 }, Lift = 2 };
    public static Skin Tooltip { get; set; } = new("Ui/Tooltip") { Text = new(22, Palette.Ink) };

    /// <summary>For the button that the player should press next.</summary>
    public static Skin Button { get; set; } = ButtonOf("Ui/Button") with { Text = _onButton with { Size = 34 } };

    /// <summary>For buttons that confirm, heal or buy.</summary>
    public static Skin Confirm { get; set; } = ButtonOf("Ui/ButtonLeaf");

    /// <summary>For buttons that attack, give up or delete.</summary>
    public static Skin Danger { get; set; } = ButtonOf("Ui/ButtonChilli");
    public static Skin Info { get; set; } = ButtonOf("Ui/ButtonSky");

    /// <summary>For buttons that are less important than the others.</summary>
    public static Skin Quiet { get; set; } = ButtonOf("Ui/ButtonWood");
    /// <summary>
    /// Null removes the shared drawing that ButtonOf sets, so a disabled round button turns grey
    /// instead.
    /// </summary>
    public static Skin Round { get; set; } = ButtonOf("Ui/ButtonRound") with { Disabled = null };

    public static Skin Switch { get; set; } = new("Ui/SwitchOff") { On = "Ui/SwitchOn", Sound = "UI_Toggle" };
    public static Skin CheckBox { get; set; } = new("Ui/CheckBoxOff") { On = "Ui/CheckBoxOn", Sound = "UI_Toggle" };
    public static Skin Radio { get; set; } = new("Ui/RadioOff") { On = "Ui/RadioOn", Sound = "UI_Toggle" };
    public static Skin Tab { get; set; } =
        new("Ui/TabOff") { On = "Ui/TabOn", Text = new(22, Palette.Paper), OnText = new(22, Palette.Ink), Sound = "UI_Toggle" };

    public static Skin Field { get; set; } = new("Ui/TextField") { On = "Ui/TextFieldHere", Text = new(24, Palette.Ink) };
    public static Skin DropDown { get; set; } = new("Ui/DropDown") { Text = new(24, Palette.Ink), Sound = "UI_Click" };
    public static Skin DropDownList { get; set; } = new("Ui/DropDownList") { Text = new(24, Palette.Ink) };

    public static Skin SliderTrack { get; set; } = new("Ui/SliderTrack");
    public static Skin SliderFill { get; set; } = new("Ui/SliderFill");
    public static Skin SliderKnob { get; set; } = new("Ui/SliderKnob");

    /// <summary>
    /// The key of the held drawing is derived: "Ui/ButtonLeaf" gives "Ui/ButtonLeafPressed". A new
    /// button therefore needs drawings under both keys.
    /// </summary>
    static Skin ButtonOf(string key) => new(key)
    {
        Pressed = key + "Pressed", Disabled = "Ui/ButtonDisabled", Text = _onButton, Sink = 4, Lift = 3, Sound = "UI_Click",
    };
}

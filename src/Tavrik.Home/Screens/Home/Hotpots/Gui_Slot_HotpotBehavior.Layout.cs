/*
 * Creates the parts of a hotpot slot and keeps them in properties, which stay null until Build has
 * run. The other half of the class then switches and fills them for each state. DurationText and
 * StealText share the bottom edge, so the display code lets only one of them show a text at a
 * time.
 */
namespace Tavrik;

partial class Gui_Slot_HotpotBehavior
{
    public const float Width = 102, Height = 98;

    Label _level = null!;

    public Image Background { get; private set; } = null!;

    /// <summary>Blinks while the player can afford to unlock the slot.</summary>
    public BlinkingLight Light { get; private set; } = null!;
    public SceneObject HotpotHolder { get; private set; } = null!;
    public Button AddBtn { get; private set; } = null!;
    public Label DurationText { get; private set; } = null!;
    public Label StealText { get; private set; } = null!;
    public SceneObject OpenLevelText { get; private set; } = null!;

    protected override void Build()
    {
        Light = BlinkingLight.Create("Ui/SlotOpen");
        // The catcher below enlarges this button from 96 by 50 to 102 by 98, which are Width and
        // Height. Change these sizes together.
        AddBtn = Button("", width: 96, height: 50, skin: Skin.Quiet).Center().Id("Open", "NormalButton");
        AddBtn.Label.Fill(34, 4, 8, 4);
        AddBtn.Content.With(Image("Icons/Gold", 28, 28).Left(8));
        // The whole slot can be pressed, not only the price.
        AddBtn.Object.With(Catcher().Fill(-3, -24, -3, -24));
        OpenLevelText = Column(0, Image("Icons/Lock", 34, 34), _level = Label("", 22, Palette.Ink, 96));
        Frame(Width, Height, null, Background = Image("Ui/Slot").Fill(), Light.Fill(), OpenLevelText.Center(), AddBtn,
            HotpotHolder = Box(62, 50).Top(3),
            DurationText = Label("", 22, Palette.Ink, 98, 26).Bottom(),
            StealText = Label(ClientText.HotpotLost, 22, Palette.Chilli, 98, 26).Bottom());
    }
}

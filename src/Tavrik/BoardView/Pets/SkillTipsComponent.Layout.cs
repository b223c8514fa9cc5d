using static Stage.Widgets;

namespace Tavrik.Game;

partial class SkillTipsComponent
{
    // The panel fits between the board and the cards.
    const float Width = 472, Height = 134;

    // How far the panel's centre is above that of the page, for the player's and for the defender's cards.
    const float MyWindowPosition = -228, DefenderWindowPosition = 262;

    SceneObject _tail = null!;

    public Button CastButton { get; private set; } = null!;
    public Image SkillImage { get; private set; } = null!;

    /// <summary>The small sign that tells pets with a skill from those that only have abilities.</summary>
    public Image SkillModeImage { get; private set; } = null!;
    public Label IntroTxt { get; private set; } = null!;

    protected override SceneObject BuildWindow()
    {
        var close = IconButton("Ui/ButtonClose", CloseByHand).At(Width - 36, -20);
        EscapeButton = close;
        return Panel(Width, Height, Skin.Paper,
            _tail = Image("Ui/TooltipTail", 38, 24).Object,
            Box(84, 84, Image("Ui/SlotHere").Fill(), SkillImage = Image("Skills/None", 62, 62).Center(),
                SkillModeImage = Image("Ui/SkillSign", 36, 36).At(56, 54)).At(14, 22),
            IntroTxt = Label("", 24, Palette.Ink, 322, 56, Align.Left).At(110, 10),
            CastButton = Button(ClientText.SkillButtonText_Use, OnHandleUse, width: 346, height: 54).At(110, 68)
                .Id("SkillTips_Use", "NormalButton"),
            close);
    }

    /// <summary>Moves the panel beside the cards of the pet's side. Its tail points at the pet.</summary>
    void PointAt(QuorlPet pet)
    {
        WindowPopup = new(0, IsMine ? MyWindowPosition : DefenderWindowPosition);
        IntroTxt.Object.Height = CastButton.Active ? 56 : 108;
        _tail.Scale = new(1, IsMine ? 1 : -1);
        var card = Object.ToLocal(new(pet.PetView.Object.WorldX, 0)).X;
        _tail.Center(right: card, down: (Height / 2 + 4) * (IsMine ? 1 : -1));
    }
}

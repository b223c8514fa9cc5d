using static Stage.Widgets;

namespace Tavrik.Game;

partial class SkillTipsComponent
{
    // Fits between the board and the heads of the cards.
    const float Width = 472, Height = 132;

    // Where the panel's middle stands above the page's, for the player's cards and for the defender's.
    const float MyWindowPosition = -228, DefenderWindowPosition = 262;

    SceneObject _tail = null!;

    public Button CastButton { get; private set; } = null!;
    public Image SkillImage { get; private set; } = null!;
    public Label IntroTxt { get; private set; } = null!;

    protected override SceneObject BuildWindow()
    {
        var close = IconButton("Ui/ButtonClose", CloseByHand).At(Width - 36, -20);
        EscapeButton = close;
        return Panel(Width, Height, Skin.Paper,
            _tail = Image("Ui/TooltipTail", 38, 24).Object,
            Box(92, 92, Image("Ui/SlotHere").Fill(), SkillImage = Image("Skills/None", 66, 66).Center()).At(16, 18),
            IntroTxt = Label("", 24, Palette.Ink, 312, 48, Align.Left).At(120, 12),
            CastButton = Button(ClientText.SkillButtonText_Use, OnHandleUse, width: 326, height: 58).At(120, 64).Id("SkillTips_Use", "NormalButton"),
            close);
    }

    /// <summary>Moves the panel beside the side's cards, with its tail at one of them.</summary>
    void PointAt(QuorlPet pet)
    {
        WindowPopup = new(0, IsMine ? MyWindowPosition : DefenderWindowPosition);
        IntroTxt.Object.Height = CastButton.Active ? 48 : 104;
        _tail.Scale = new(1, IsMine ? 1 : -1);
        var card = Object.ToLocal(new(pet.PetView.Object.WorldX, 0)).X;
        _tail.Center(right: card, down: (Height / 2 + 4) * (IsMine ? 1 : -1));
    }
}

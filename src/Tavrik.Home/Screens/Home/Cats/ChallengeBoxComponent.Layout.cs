/*
 * Builds the row of a star chest, with its icon, title, star progress and button.
 * `UpdateChallengeBoxInfo` then picks what is visible: the button and the check mark share the
 * right side, and a state shows one of them at most.
 */
namespace Tavrik;

partial class ChallengeBoxComponent
{
    Image _face = null!, _icon = null!, _ok = null!, _adsIcon = null!;
    Label _title = null!;
    ProgressBarComponent _progress = null!;

    public Button ChallengeButton { get; private set; } = null!;

    protected override void Build()
    {
        ChallengeButton = Button(ClientText.ButtonText_Open, HandlePress, width: 112, height: 60);
        // Part of the button's content, so it disappears with the button, whatever its own state
        // is.
        _adsIcon = Image("Icons/Play", 30, 30).Right(-6).Top(-6);
        ChallengeButton.Content.With(_adsIcon);
        _progress = ProgressBarComponent.Build(170);
        _progress.DisableLightOnFull = true;
        _progress.Object.With(Image("Icons/Star", 34, 34).Left(-14));
        Frame(416, 96, null, _face = Image("Ui/Row").Fill(), _icon = Image(null, 86, 77).Left(10),
            _title = Label("", 26, Palette.Ink, 180, 32, Align.Left).At(108, 14), _progress.At(120, 52),
            ChallengeButton.Right(12), _ok = Image("Icons/Check", 44, 44).Set(static check => check.Color = Palette.Leaf).Right(44));
    }
}

using static Stage.Widgets;

namespace Tavrik.Game;

partial class GameBuffComponent
{
    const float Size = 58;

    Image _coaster = null!, _aura = null!, _picture = null!;
    Image _levelFrame = null!;
    Label _attack = null!, _hp = null!, _levelText = null!;
    SceneObject _body = null!, _hpGroup = null!, _attackGroup = null!, _level = null!;

    public Control PetButton { get; private set; } = null!;

    protected override void Build()
    {
        Object.Size = new(Size, Size);
        if (!Theatre.IsWatched)
        {
            // Without a window, only the position is needed.
            PetButton = Object.Add<Control>();
            return;
        }
        PetButton = PressArea(OpenCardInfo);
        Object.With(_body = Box(Size, Size,
            _aura = Image("Effects/BuffAura", 78, 78).Center().Hidden(),
            _coaster = Image("Ui/Buff").Fill(),
            _picture = Image().Center(),
            _level = Box(24, 24, _levelFrame = Image().Fill(), _levelText = Label("", 16).Outlined(2).Center(down: -1)).At(-3, 1).Hidden(),
            // Both numbers are on one plate, so that they can't be mistaken for those of the next buff.
            _attackGroup = Box(54, 26, Image("Ui/Pill").Fill(), _attack = Label("", 22, Color.Rgb(0xFFD24A)).Center(right: -15, down: -1))
                .At(2, 34).Hidden(),
            _hpGroup = Box(28, 28, Image("Ui/Badge").Fill(), _hp = Label("", 22, Palette.Paper).Center(down: -1)),
            PetButton).Center());
    }

    /// <param name="up">How far the picture is above the centre of the coaster.</param>
    void ShowPicture(string key, float width, float up = 0)
    {
        _picture.Key = key;
        var size = _picture.Picture!.Size;
        _picture.Sized(width, width * size.Y / size.X);
        _picture.Center(down: -up);
    }
}

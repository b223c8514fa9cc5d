using static Stage.Widgets;

namespace Tavrik.Game;

partial class GameBuffComponent
{
    const float Size = 58;

    Image _coaster = null!, _aura = null!, _picture = null!;
    Image _levelFrame = null!;
    Label _attack = null!, _hp = null!, _levelText = null!;
    SceneObject _body = null!, _hpGroup = null!, _level = null!;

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
            _attack = Label("", 26).Outlined().At(-3, -3).Set(static attack => attack.Color = Color.Rgb(0xFFD24A)).Hidden(),
            // The numbers are where neither the next buff nor the others cover them, and the pet's face stays visible.
            _hpGroup = Box(28, 28, Image("Ui/Badge").Fill(), _hp = Label("", 22, Palette.Paper).Center(down: -1)).At(-4, 31),
            _level = Box(28, 28, _levelFrame = Image().Fill(), _levelText = Label("", 17).Outlined(2).Center(down: -1)).At(20, 33).Hidden(),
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

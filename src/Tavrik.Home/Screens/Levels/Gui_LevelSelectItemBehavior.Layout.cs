/*
 * Builds the objects of a level view once; UpdateDisplay and SetState then change them. The card
 * and the badge for new levels sit inside _lantern, so they scale and fade with it, while the
 * stars, the rays and the info button are outside and keep their own size.
 */
namespace Tavrik;

partial class Gui_LevelSelectItemBehavior
{
    /// <summary>
    /// At NextSize, the lantern measures 100 by 125, which still fits the frame of 112 by 130.
    /// </summary>
    const float LanternWidth = 80, LanternHeight = 100, NextSize = 1.25f;

    SceneObject _rays = null!, _lantern = null!, _newLevelSprite = null!;
    Button _card = null!, _mark = null!;
    Label _levelName = null!, _devText = null!;
    LevelStars _starBox = null!;

    protected override void Build()
    {
        var rays = Image("Effects/Rays", 190, 190).Center();
        rays.Object.Add(new EndlessMotion { Spin = 9 });
        _card = IconButton("Home/Lantern", Gui_ClickLevelHandle).Sized(LanternWidth, LanternHeight).Center();
        _card.Content.With(_levelName = Label("", 38).Outlined(4).Center(down: -2));
        _newLevelSprite = Box(72, 34, Image("Ui/BadgeNew").Fill(),
            Label(ClientText.New.Trim(), 20, Palette.Paper, 60, 26).Center(down: -1));
        _lantern = Box(LanternWidth, LanternHeight, _card, _newLevelSprite.At(20, -9)).Center();
        Frame(112, 130, null, _rays = Box(0, 0, rays).Center().Hidden(), _lantern,
            _starBox = Make<LevelStars>().Center(down: 60),
            _mark = IconButton("Icons/Info", ShowDetails, Skin.Round).Sized(34, 36),
            _devText = Label("", 22, Palette.Paper, 116, 28).Center(down: 78).Hidden());
    }
}

namespace Tavrik;

partial class Gui_LevelIslandItemBehavior
{
    const float Width = 126, Height = 105, NextSize = 1.48f;

    // The distance from the centre of the drawing down to the ground of the island.
    const float Ground = 27;

    SceneObject _rays = null!, _next = null!, _island = null!, _price = null!, _cleared = null!;
    Image _light = null!, _lock = null!;
    Label _vitality = null!;
    LevelStars _starBox = null!;
    ValueProgressComponent? _tips;

    public Button LevelButton { get; private set; } = null!;

    /// <summary>The position of the player's ship at this island.</summary>
    public SceneObject ShipPosition { get; private set; } = null!;

    protected override void Build()
    {
        // The rays are flattened, so that they seem to lie on the water.
        var rays = Image("Effects/Rays", 330, 330).Center();
        _rays = Box(330, 330, rays).Center(down: Ground).Hidden();
        _rays.Scale = new(1, 0.5f);
        rays.Object.Add(new EndlessMotion { Spin = 9 });
        LevelButton = IconButton("Islands/Quest", HandleLevelButton).Sized(Width, Height).Center();
        _light = Image("Map/Light", Width * 1.35f, Width * 0.57f).Center(down: Ground).Hidden();
        _next = Image("Map/Next", Width * 1.22f, Width * 0.61f).Object.Center(down: Ground).Hidden();
        _lock = Image("Icons/Lock", 44, 44).Center(44, 20).Hidden();
        _island = Box(Width, Height, _next, _light, LevelButton, _lock).Center();
        _price = Box(78, 36, Image("Ui/Pill").Fill(), Image("Icons/Vitality", 36, 36).Left(-4),
            _vitality = Label("", 24, Palette.Paper).Outlined().Center(right: 14)).Hidden();
        _cleared = Box(Width, Height).Center().Hidden();
        _cleared.AddTip(ClientText.Map_Cleared);
        Object.Size = new(Width, Height);
        Object.With(_rays, _island, _price, _cleared, _starBox = Make<LevelStars>().Center(down: Height / 2 + 8).Hidden(),
            ShipPosition = new SceneObject("ShipPosition"));
    }
}

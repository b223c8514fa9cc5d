namespace Tavrik;

partial class Gui_LevelIslandPageBehavior
{
    // The visible height of the sea below the header, and the free space above the highest island.
    const float ViewHeight = PageHeight - Gui_HeaderBehavior.Height, Margin = 110;

    // The islands by the key of their level, in the order of the main line.
    readonly OrderedDictionary<string, Gui_LevelIslandItemBehavior> _levelIslands = [];
    SceneObject _waves = null!, _places = null!, _locators = null!, _homeShipPosition = null!;
    MapScenery _scenery = null!;
    MapPath _way = null!;
    SceneObject _ahead = null!;
    Image _water = null!, _aheadIsland = null!, _clouds = null!;
    BlackIronActivityButton _blackIron = null!;
    LevelScreenDragComponent _dragger = null!;
    LevelScreenDragPageComponent _sea = null!;

    /// <summary>Contains everything that moves when the map is scrolled. Its origin is the lower left corner of the sea.</summary>
    public SceneObject MainLevelObject { get; private set; } = null!;

    public SceneObject Ship { get; private set; } = null!;

    /// <summary>A flying lantern, which is hidden until a script needs it.</summary>
    public SceneObject Hovercraft { get; private set; } = null!;

    public Gui_SoloAdventureItemBehavior[] SoloAdventures { get; private set; } = [];

    protected override void Build()
    {
        Object.Size = new(PageWidth, PageHeight);
        MainLevelObject = new SceneObject("Sea") { Pivot = default, Position = new(-PageWidth / 2, -PageHeight / 2, 0) };
        MainLevelObject.With(_waves = new("Waves"), _scenery = Make<MapScenery>(), _way = Make<MapPath>(), BuildAhead(),
            _places = new("Places"), _locators = new("Locators") { Active = false }, _homeShipPosition = new("Home"),
            Ship = Make<ShipComponent>().Set(static ship => ship.FixNowShipSail = true).Object,
            Shore(70, 0, "Map/Cloud1"), Shore(430, -8, "Map/Cloud2"), _clouds = Shore(250, 0, "Map/Cloud3"),
            Hovercraft = Image("Map/Hovercraft").Hidden().Object);
        foreach (var level in DataStorage.GetCollection("MainLevel")?.DataIds.OfType<string>() ?? [])
            _places.With(_levelIslands[level] = Make<Gui_LevelIslandItemBehavior>().Hidden());
        SoloAdventures = [Make<Gui_SoloAdventureItemBehavior>().Hidden(), Make<Gui_SoloAdventureItemBehavior>().Hidden()];
        _places.With(_blackIron = Make<BlackIronActivityButton>()).With([.. SoloAdventures]);
        BuildSites();
        FillWaves();
        // Lets the window draw the pictures in advance, so that the map opens without a delay.
        Theatre.Pictures.Prepare("Backgrounds/Sea", "Map/", "Islands/", "Home/Lantern");

        _sea = MainLevelObject.Add(new LevelScreenDragPageComponent());
        _dragger = new SceneObject("Dragger") { Size = Object.Size }.Add(new LevelScreenDragComponent { Page = _sea });
        _water = Image("Backgrounds/Sea").Center();
        _water.CatchesPointer = true;
        Object.With(_water, MainLevelObject, _dock.Bottom(), BuildLevelList(), _dragger,
            IconButton("Icons/Back", GoBack, Skin.Round).Sized(68, 72).Id("LevelIslandPage_Back", "NormalButton").At(16, 802),
            _levelsButton = Button("", OpenLevelList, Skin.Round, 68, 72).Id("LevelIslandPage_Levels", "NormalButton").At(416, 802));
        _levelsButton.Content.With(Image("Home/Lantern", 40, 50).Center());
    }

    /// <summary>Creates the next island, which is still in the fog.</summary>
    SceneObject BuildAhead()
    {
        var fog = Image("Map/Fog", 190, 112).Center(down: 22);
        fog.Object.Add(new EndlessMotion { Way = new(6, 0), Seconds = 8 });
        fog.Object.AddTip(ClientText.Map_NextInFog);
        _aheadIsland = Image(null, 126, 105).Center();
        _aheadIsland.Object.Alpha = 0.55f;
        return _ahead = new SceneObject("Ahead").With(_aheadIsland, fog);
    }

    /// <summary>Creates a cloud for the edge of the map.</summary>
    static Image Shore(float x, float y, string cloud)
    {
        var image = Image(cloud);
        image.Object.Position = new(x, y, 0);
        image.Object.Add(new EndlessMotion { Way = new(8, 0), Seconds = 12 });
        return image;
    }

    /// <summary>Repeats the drawing of the waves in both directions, so that they can drift endlessly.</summary>
    void FillWaves()
    {
        for (var column = -2; column <= 2; column++)
            for (var row = 0; row < 3; row++)
            {
                var waves = Image("Backgrounds/SeaWaves");
                waves.Object.Pivot = default;
                waves.Object.Position = new(column * PageWidth, row * PageHeight, 0);
                _waves.With(waves);
            }
    }
}

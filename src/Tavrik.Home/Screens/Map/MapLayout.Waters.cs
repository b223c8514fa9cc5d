/*
 * Holds the layouts of the five series, among which Get chooses. Island positions are written out
 * for _beach alone: _bamboo mirrors them, _reef and _embers copy _beach, and _terraces copies
 * _bamboo. Moving an island in _beach therefore moves it in all five, while the scenery is listed
 * for each layout and doesn't follow. Static fields are initialised in the order of the text, so a
 * layout has to stay below the one it is made from.
 */
namespace Tavrik;

partial record MapLayout
{
    // Each level needs room for the ship and for its island, which is one and a half times as large while it is the next one.
    static readonly MapLayout _beach = new()
    {
        Light = "Map/Float",
        Home = new(226, 108),
        Levels =
        [
            new(new(368, 222), new(236, 106)), new(new(178, 242), new(336, 336)), new(new(102, 382), new(246, 334)),
            new(new(276, 470), new(428, 442)), new(new(392, 600), new(250, 610)), new(new(240, 744), new(402, 754)),
        ],
        NextSeriesPosition = new(368, 912),
        Places = new Dictionary<string, Vector2>
        {
            ["Site_Harbour"] = new(106, 566), ["Site_Teahouse"] = new(122, 900), ["Site_Mist"] = new(270, 1440),
            ["SoloAdventure1"] = new(84, 1050), ["BlackIronActivity"] = new(250, 1056), ["SoloAdventure2"] = new(416, 1050),
            ["Island_Lighthouse"] = new(76, 736), ["Island_TeaGarden"] = new(250, 1186), ["Island_Table"] = new(84, 1180),
            ["Island_Bridge"] = new(416, 1180), ["Island_Ferry"] = new(250, 1316), ["Island_Kitchen"] = new(84, 1440),
            ["Island_North"] = new(84, 1310), ["Island_East"] = new(416, 1310), ["Island_South"] = new(430, 1440),
            // These positions are free for new quests.
            ["Island_Reef"] = new(84, 1570), ["Island_Cove"] = new(250, 1570), ["Island_Cape"] = new(416, 1570),
        },
        Scenery =
        [
            ("Map/Raft", 56, 156), ("Map/Palms", 452, 330), ("Map/Dolphin", 36, 470), ("Map/Rocks", 334, 1118), ("Map/Buoy", 166, 1118),
        ],
    };

    // The mirrored layout of the beach.
    static readonly MapLayout _bamboo = new()
    {
        Water = new(0.66f, 1, 0.94f),
        Light = "Map/Lotus",
        Home = Mirror(_beach.Home),
        Levels = [.. _beach.Levels.Select(static level => new Berth(Mirror(level.Island), Mirror(level.Ship)))],
        NextSeriesPosition = Mirror(_beach.NextSeriesPosition),
        Places = _beach.Places.ToDictionary(static place => place.Key, static place => Mirror(place.Value)),
        Scenery =
        [
            ("Map/Lilies", 440, 156), ("Map/Bamboo", 50, 330), ("Map/Koi", 430, 470), ("Map/StoneLantern", 166, 1118),
            ("Map/Lilies", 334, 1118),
        ],
    };

    /// <summary>
    /// The copy is shallow: Levels and Places are the very same objects as in _beach. Light and
    /// NextSeriesPosition also stay as they are there.
    /// </summary>
    static readonly MapLayout _reef = _beach with
    {
        Water = new(0.62f, 0.86f, 1),
        Scenery =
        [
            ("Map/Crate", 56, 156), ("Map/Rocks", 452, 330), ("Map/Barrel", 42, 470), ("Map/Crate", 334, 1118), ("Map/Barrel", 166, 1118),
        ],
    };

    /// <summary>
    /// Based on _bamboo, so the islands are already mirrored. The scenery has other pictures at the
    /// same five positions as there.
    /// </summary>
    static readonly MapLayout _terraces = _bamboo with
    {
        Water = new(1, 0.8f, 0.98f),
        Light = "Map/TeaLight",
        Scenery =
        [
            ("Map/TeaBoat", 440, 156), ("Map/Crane", 50, 330), ("Map/Koi", 430, 470), ("Map/Crane", 166, 1118), ("Map/TeaBoat", 334, 1118),
        ],
    };

    /// <summary>
    /// Water keeps the red of the sea's picture, halves the green and leaves about a third of the
    /// blue, so the sea looks reddish.
    /// </summary>
    static readonly MapLayout _embers = _beach with
    {
        Water = new(1, 0.5f, 0.32f),
        Scenery =
        [
            ("Map/EmberRocks", 56, 156), ("Map/EmptyBoat", 452, 330), ("Map/EmberRocks", 42, 470), ("Map/EmptyBoat", 334, 1118),
            ("Map/EmberRocks", 166, 1118),
        ],
    };

    /// <summary>
    /// Flips a position from left to right and keeps its height: the home at (226, 108) moves to
    /// (PageWidth - 226, 108).
    /// </summary>
    static Vector2 Mirror(Vector2 place) => place with { X = PageWidth - place.X };
}

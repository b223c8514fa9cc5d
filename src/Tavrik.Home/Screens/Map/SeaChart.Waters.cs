/*
 * Holds the two sets of coordinates that SeaChart.Of chooses between: Bamboo for "Series_Bamboo",
 * Beach for any other series or null. The names of the scenery pictures also decide how SeaScenery
 * moves them, so a renamed picture stands still unless its case there is renamed too.
 */
namespace Tavrik;

partial record SeaChart
{
    /// <summary>
    /// PlaceNames reads its names from this chart alone. A place that is added or renamed here
    /// needs the same key in Bamboo, or a lookup by that name fails there.
    /// </summary>
    static readonly SeaChart Beach = new()
    {
        Light = "Map/Float",
        Home = new(270, 80),
        Levels = [new(392, 170), new(196, 196), new(74, 316), new(222, 408), new(384, 496), new(400, 680), new(352, 836)],
        Places = new Dictionary<string, Vector2>
        {
            ["Site_Harbour"] = new(112, 566), ["Site_Teahouse"] = new(118, 850), ["Site_Mist"] = new(380, 1010),
            ["Island_Lighthouse"] = new(240, 690), ["Island_TeaGarden"] = new(70, 700), ["Island_Table"] = new(230, 960),
            ["Island_Bridge"] = new(70, 1000), ["Island_Ferry"] = new(200, 1100), ["Island_Kitchen"] = new(70, 1160),
            ["Island_North"] = new(420, 1290), ["Island_East"] = new(420, 1150), ["Island_South"] = new(80, 1300),
            ["SoloAdventure1"] = new(240, 1230), ["SoloAdventure2"] = new(330, 1340), ["BlackIronActivity"] = new(200, 1400),
        },
        Scenery =
        [
            ("Map/Rocks", 300, 292), ("Map/Palms", 440, 330), ("Map/Raft", 90, 190), ("Map/Dolphin", 268, 560),
        ],
    };

    /// <summary>
    /// Nearly a mirror image of Beach around x = 250, with the same heights: the first level moves
    /// from 392 to 108, both at 170. The harbour and the teahouse also swap heights, 566 and 850.
    /// </summary>
    static readonly SeaChart Bamboo = new()
    {
        Light = "Map/Lotus",
        Home = new(230, 80),
        Levels = [new(108, 170), new(304, 196), new(426, 316), new(278, 408), new(116, 496), new(100, 680), new(150, 836)],
        Places = new Dictionary<string, Vector2>
        {
            ["Site_Harbour"] = new(380, 850), ["Site_Teahouse"] = new(384, 566), ["Site_Mist"] = new(120, 1010),
            ["Island_Lighthouse"] = new(262, 690), ["Island_TeaGarden"] = new(430, 700), ["Island_Table"] = new(270, 960),
            ["Island_Bridge"] = new(430, 1000), ["Island_Ferry"] = new(300, 1100), ["Island_Kitchen"] = new(430, 1160),
            ["Island_North"] = new(80, 1290), ["Island_East"] = new(80, 1150), ["Island_South"] = new(420, 1300),
            ["SoloAdventure1"] = new(260, 1230), ["SoloAdventure2"] = new(170, 1340), ["BlackIronActivity"] = new(300, 1400),
        },
        Scenery =
        [
            ("Map/Lilies", 200, 292), ("Map/Bamboo", 60, 330), ("Map/StoneLantern", 410, 190), ("Map/Koi", 232, 560),
        ],
    };
}

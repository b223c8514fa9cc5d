namespace Tavrik.Helpers;

// Colours and names of rarities and qualities.
partial class CardHelper
{
    /// <summary>Returns the colour of a rarity as eight hexadecimal digits: red, green, blue and opacity.</summary>
    public static string GetRareHtmlColor(RareValue rare) => rare switch
    {
        RareValue.Rare => "007DFFFF",
        RareValue.Epic => "FF00FFFF",
        RareValue.Legend => "FF7D00FF",
        _ => "FFFFFFFF",
    };

    public static string GetRareColorString(RareValue rare, string? text) => StringHelper.StringColor(GetRareHtmlColor(rare), text);

    /// <summary>Returns a text in the colour of a rarity. The colour is light enough for a dark background.</summary>
    public static string GetRareLightString(RareValue rare, string? text) => StringHelper.StringColor(rare switch
    {
        RareValue.Rare => "73C8FFFF",
        RareValue.Epic => "F28CFFFF",
        RareValue.Legend => "FFA83DFF",
        _ => GetRareHtmlColor(rare),
    }, text);

    public static Color GetRareColor(RareValue rare) => rare switch
    {
        RareValue.Rare => new(0, 0.5f, 1),
        RareValue.Epic => new(1, 0, 1),
        RareValue.Legend => new(1, 0.5f, 0),
        _ => Color.White,
    };

    /// <summary>Returns the colour of a rarity for texts on paper.</summary>
    public static Color GetRareInk(RareValue rare) => rare switch
    {
        RareValue.Rare => Color.Rgb(0x2A7FC8),
        RareValue.Epic => Color.Rgb(0x9A45C4),
        RareValue.Legend => Palette.LanternEdge,
        _ => Palette.Ink,
    };

    public static ChestQuality GetRareChestQuality(RareValue rare) => rare switch
    {
        RareValue.Normal => ChestQuality.Quality2,
        RareValue.Rare => ChestQuality.Quality3,
        RareValue.Epic => ChestQuality.Quality4,
        RareValue.Legend => ChestQuality.Quality5,
        _ => ChestQuality.Quality1,
    };

    public static string GetValueLevelQuality(ValueLevelQuality quality) =>
        quality == ValueLevelQuality.None || !Enum.IsDefined(quality) ? "-" : quality.ToString();
}

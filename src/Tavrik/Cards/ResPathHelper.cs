namespace Tavrik;

/// <summary>What a picture of a chest shows. The names are the ends of the drawings' names.</summary>
public enum QualityResState
{
    close, little, open,
}

/// <summary>The folders of drawings, and the keys of those that can be open or closed.</summary>
public static class ResPathHelper
{
    public const string Path_Tutorial = "Tutorial/", Path_Inventory = "Inventory/", Path_Castle = "Castle/", Path_Rank = "Rank/";
    public const string Path_Chest = "Chest/", Path_Hotpot = "Hotpot/", Path_Currency = "Currency/";
    public const string Path_Pieces = "Pieces/", Path_Ability = "Ability/";

    /// <summary>Returns the drawing of a chest. Those without a quality of their own look like the middle one.</summary>
    public static string GetChestQualityPath(ChestQuality quality, QualityResState state) =>
        $"{Path_Chest}Quality{(GetChestIndex(quality) is > 0 and var index ? index : 3)}_{state}";

    /// <summary>Returns the drawing of a level's chest. Those without a quality of their own have a common drawing.</summary>
    public static string GetChestTexture(ChestQuality quality, bool open) =>
        $"{Path_Chest}Quality{GetChestIndex(quality)}_{(open ? QualityResState.open : QualityResState.close)}";

    /// <summary>Returns the quality as a number from 1 to 5, or 0 for a chest that contains a single currency.</summary>
    public static int GetChestIndex(ChestQuality quality) =>
        quality is >= ChestQuality.Quality1 and <= ChestQuality.Quality5 ? (int)quality + 1 : 0;

    public static string GetCurrencyTexture(string currencyName, bool open) =>
        $"{Path_Currency}{currencyName}_{(open ? QualityResState.open : QualityResState.close)}";
}

/*
 * Maps a rarity to a chest quality, and a chest quality to the diamond action for opening such a
 * chest in the shop. Both are plain switches without state, so the result of the first can be
 * passed to the second.
 */
namespace Tavrik.Model;

/// <summary>Converts rarities and chests to other enumerations.</summary>
public static class RareHelper
{
    /// <summary>
    /// Rare has no case of its own and gets Quality3 from the default, as does any undefined value.
    /// </summary>
    public static ChestQuality GetQuality(RareValue rare) => rare switch
    {
        RareValue.Normal => ChestQuality.Quality2,
        RareValue.Epic => ChestQuality.Quality4,
        RareValue.Legend => ChestQuality.Quality5,
        _ => ChestQuality.Quality3,
    };

    public static DiamondActionTypes GetDiamondActionType(ChestQuality quality) => quality switch
    {
        ChestQuality.Quality1 => DiamondActionTypes.ShopOpenChestLevel1,
        ChestQuality.Quality2 => DiamondActionTypes.ShopOpenChestLevel2,
        ChestQuality.Quality3 => DiamondActionTypes.ShopOpenChestLevel3,
        ChestQuality.Quality4 => DiamondActionTypes.ShopOpenChestLevel4,
        ChestQuality.Quality5 => DiamondActionTypes.ShopOpenChestLevel5,
        ChestQuality.Diamond => DiamondActionTypes.ShopOpenLimitedChest,
        _ => DiamondActionTypes.ShopOpenChest,
    };
}

namespace Tavrik.Game;

/// <summary>Small answers that many rules and views need.</summary>
public static partial class QuorlHelper
{
    public static PlayerSides Opposite(PlayerSides side) => side == PlayerSides.MySide ? PlayerSides.DefenderSide : PlayerSides.MySide;

    /// <summary>A food that a pet can be fond of, in contrast to energy or anything at all.</summary>
    public static bool IsSpecificFood(PetFoodType foodType) => foodType is not (PetFoodType.EnergyBall or PetFoodType.Any);
    public static bool IsSpecificFood(string? pieceKey) => PieceInfoManager.Global.GetInfo(pieceKey) is { FavorateFoodIndex: > 0 };

    public static string? GetFoodKey(PetFoodType foodType) =>
        IsSpecificFood(foodType) ? GameConfigInfo.Default.FavorateFoods.GetArrayItemSafe((int)foodType) : null;
    public static PieceInfo? GetFoodInfo(PetFoodType foodType) => PieceInfoManager.Global.GetInfo(GetFoodKey(foodType));
}

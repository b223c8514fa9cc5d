namespace Tavrik.Game;

/// <summary>Small helpers for rules and views.</summary>
public static partial class QuorlHelper
{
    public static PlayerSides Opposite(PlayerSides side) => side == PlayerSides.MySide ? PlayerSides.DefenderSide : PlayerSides.MySide;

    /// <summary>Whether this is a real food, not energy or "any food".</summary>
    public static bool IsSpecificFood(PetFoodType foodType) => foodType is not (PetFoodType.EnergyBall or PetFoodType.Any);
    public static bool IsSpecificFood(string? pieceKey) => PieceInfoManager.Global.GetInfo(pieceKey) is { FavorateFoodIndex: > 0 };

    public static string? GetFoodKey(PetFoodType foodType) =>
        IsSpecificFood(foodType) ? GameConfigInfo.Default.FavorateFoods.GetArrayItemSafe((int)foodType) : null;
    public static PieceInfo? GetFoodInfo(PetFoodType foodType) => PieceInfoManager.Global.GetInfo(GetFoodKey(foodType));
}

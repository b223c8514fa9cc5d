namespace Tavrik.Game;

public static partial class QuorlHelper
{
    public static PlayerSides Opposite(PlayerSides side) => throw new NotImplementedException();
    public static bool IsSpecificFood(PetFoodType foodType) => throw new NotImplementedException();
    public static bool IsSpecificFood(string? pieceKey) => throw new NotImplementedException();
    public static string? GetFoodKey(PetFoodType foodType) => throw new NotImplementedException();
    public static PieceInfo? GetFoodInfo(PetFoodType foodType) => throw new NotImplementedException();
    public static string GetFoodName(PetFoodType foodType) => throw new NotImplementedException();
    public static string GetSpecificFoodName(PetFoodType foodType) => throw new NotImplementedException();
    public static string GetRareText(RareValue rare) => throw new NotImplementedException();
    public static string GetCurrencyText(CurrencyTypes currency) => throw new NotImplementedException();
    public static string GetPieceName(string pieceKey) => throw new NotImplementedException();
    public static string GetDishName(DishTypes dishType) => throw new NotImplementedException();
    public static string GetDishName(bool crossDish) => throw new NotImplementedException();
    public static string GetDishName(PetFoodType foodType, DishTypes dishType) => throw new NotImplementedException();
    public static string GetDishName(PetFoodType foodType, bool crossDish) => throw new NotImplementedException();
    public static bool PopInstead(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool IsAttackable(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool IsObstacle(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool ShouldRemoveAtBottom(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool CanPutInStick(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool CanPopByNeignbor(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool CanAttack(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool IgnoreStick(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool StickTouchPop(PieceWrapType wrap) => throw new NotImplementedException();
    public static bool GetIsInvincible(PieceWrapType wrap) => throw new NotImplementedException();
    public static string? GetPopSound(PieceWrapType wrap) => throw new NotImplementedException();
}

namespace Tavrik.Game;

// Names that are shown to players.
partial class QuorlHelper
{
    /// <summary>The section of the texts that contains the names of pieces.</summary>
    public const string PieceNames = nameof(PieceNames);

    public static string GetFoodName(PetFoodType foodType) => GetText(foodType);
    public static string GetSpecificFoodName(PetFoodType foodType) => IsSpecificFood(foodType) ? GetText(foodType) : "";
    public static string GetRareText(RareValue rare) => GetText(rare);
    public static string GetCurrencyText(CurrencyTypes currency) => GetText(currency);

    /// <summary>Returns the name of a kind of piece. The kind's English name is the key of the text.</summary>
    public static string GetPieceName(string pieceKey)
    {
        var name = PieceInfoManager.Global.GetInfo(pieceKey)?.Name;
        return DataStorage.GetObject<ClientTextInfo>($"{PieceNames}.{name}")?.Text ?? name ?? pieceKey;
    }

    public static string GetDishName(bool crossDish) => crossDish ? ClientText.CrossDish : ClientText.Dish;
    public static string GetDishName(DishTypes dishType) => dishType switch
    {
        DishTypes.Line or DishTypes.Horizontal or DishTypes.Vertical => ClientText.LineDish,
        DishTypes.Cross => ClientText.CrossDish,
        _ => ClientText.Dish,
    };

    public static string GetDishName(PetFoodType foodType, DishTypes dishType) => GetDishName(foodType, GetDishName(dishType));
    public static string GetDishName(PetFoodType foodType, bool crossDish) => GetDishName(foodType, GetDishName(crossDish));

    static string GetDishName(PetFoodType foodType, string dish) =>
        IsSpecificFood(foodType) && ClientText.GetPhrase_CompondDish is { } phrase
            ? phrase.GetTextFormat(GetFoodName(foodType), dish) : dish;

    static string GetText(Enum value) => ClientTextInfo.GetTextInfoByEnumValue(value)?.Text ?? "";
}

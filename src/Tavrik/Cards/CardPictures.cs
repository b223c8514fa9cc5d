namespace Tavrik;

/// <summary>Returns the keys of the drawings for records and enumerations.</summary>
public static class CardPictures
{
    public static string OfPet(string? pet) => "Pets/" + AfterPrefix(pet);
    public static string OfLevel(string? level) => "Islands/" + AfterPrefix(level);
    public static string OfSite(string? site) => "Sites/" + AfterPrefix(site);
    public static string OfItem(string? item) => ResPathHelper.Path_Inventory + item;
    public static string OfHotpot(string? hotpot) => ResPathHelper.Path_Hotpot + hotpot;

    /// <summary>Returns the sign for the content of a hotpot. The types Strengthen and All have the same sign as Card.</summary>
    public static string OfHotpotType(HotpotTypes type) =>
        $"HotpotTypes/{(type is HotpotTypes.Strengthen or HotpotTypes.All ? HotpotTypes.Card : type)}";

    public static string OfCurrency(string? currency) => "Icons/" + currency;
    public static string OfSkill(SkillIcons skill) => $"Skills/{skill}";
    public static string OfSystem(GameSystemEnum system) => $"Systems/{system}";
    public static string OfProfession(CardProfession profession) => $"Professions/{profession}";

    /// <summary>Returns the drawing of a food as it is on the board.</summary>
    public static string OfFood(PetFoodType food) => food is PetFoodType.EnergyBall or PetFoodType.Any
        ? "Foods/" + NameOf(food) : ResPathHelper.Path_Pieces + NameOf(food);

    /// <summary>Returns a part of a card's frame in the colour of its rarity.</summary>
    public static string OfRarity(RareValue rare, string part = "") =>
        $"Cards/{part}{(rare is RareValue.Rare or RareValue.Epic or RareValue.Legend ? rare : "Common")}";

    /// <summary>
    /// Returns the drawing of a stick. The folder is <c>Buffs/</c> for its icon, or <c>Sticks/Foe</c> for the defender's stick.
    /// </summary>
    public static string OfStick(string folder, int imageIndex) =>
        folder + _sticks[Math.Clamp(imageIndex, 0, _sticks.Length - 1)];

    /// <summary>Returns the drawing of a player's stall, which grows with the player's level.</summary>
    public static string OfCastle(int characterLevel) =>
        ResPathHelper.Path_Castle + Math.Clamp(characterLevel, 1, CastleCount);

    const int CastleCount = 12;
    static readonly string[] _sticks = ["Bamboo", "Iron", "Jade", "Dragon"];

    static string NameOf(PetFoodType food) => food switch
    {
        PetFoodType.EnergyBall => "Energy",
        PetFoodType.MeetBall => "Tomato",
        PetFoodType.Sushi => "Corn",
        PetFoodType.Sausage => "Pepper",
        PetFoodType.Vegetable => "Shrimp",
        PetFoodType.Crab => "Fish",
        PetFoodType.Gel => "Mushroom",
        _ => "Any",
    };

    static string? AfterPrefix(string? key) => key?[(key.IndexOf('_') + 1)..];
}

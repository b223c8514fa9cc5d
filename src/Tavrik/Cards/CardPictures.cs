namespace Tavrik;

/// <summary>Where the drawings of things lie that records and enumerations name.</summary>
public static class CardPictures
{
    public static string OfPet(string? pet) => "Pets/" + AfterPrefix(pet);
    public static string OfLevel(string? level) => "Islands/" + AfterPrefix(level);
    public static string OfSite(string? site) => "Sites/" + AfterPrefix(site);
    public static string OfItem(string? item) => "Inventory/" + item;
    public static string OfHotpot(string? hotpot) => "Hotpot/" + hotpot;

    /// <summary>The sign of what a hotpot gives. Pots that strengthen, or give anything, count as pots full of cards.</summary>
    public static string OfHotpotType(HotpotTypes type) =>
        $"HotpotTypes/{(type is HotpotTypes.Strengthen or HotpotTypes.All ? HotpotTypes.Card : type)}";

    /// <param name="state">"close", "open", or "little" for a small picture.</param>
    public static string OfChest(ChestQuality quality, string state) =>
        $"Chest/{(quality is >= ChestQuality.Quality1 and <= ChestQuality.Quality5 ? quality : ChestQuality.Quality3)}_{state}";

    public static string OfCurrency(string? currency) => "Icons/" + currency;
    public static string OfSkill(SkillIcons skill) => $"Skills/{skill}";
    public static string OfSystem(GameSystemEnum system) => $"Systems/{system}";
    public static string OfProfession(CardProfession profession) => $"Professions/{profession}";

    /// <summary>The food itself, as it lies on the board.</summary>
    public static string OfFood(PetFoodType food) => food is PetFoodType.EnergyBall or PetFoodType.Any
        ? "Foods/" + NameOf(food) : "Pieces/" + NameOf(food);

    /// <summary>A part of a card's frame in the colour of its rarity.</summary>
    public static string OfRarity(RareValue rare, string part = "") =>
        $"Cards/{part}{(rare is RareValue.Rare or RareValue.Epic or RareValue.Legend ? rare : "Common")}";

    /// <summary>A stick as a thing (<c>Buffs/</c>), or as the other side's (<c>Sticks/Foe</c>).</summary>
    public static string OfStick(string folder, int imageIndex) =>
        folder + _sticks[Math.Clamp(imageIndex, 0, _sticks.Length - 1)];

    /// <summary>A player's stall, which grows with his level.</summary>
    public static string OfCastle(int characterLevel) =>
        FormattableString.Invariant($"Castle/{Math.Clamp(characterLevel, 1, CastleCount)}");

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

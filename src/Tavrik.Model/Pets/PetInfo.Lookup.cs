namespace Tavrik.Model;

// Finds pets by the level that unlocks them, by rarity and by food.
partial class PetInfo
{
    sealed class Tables
    {
        public readonly List<(string Id, PetInfo Pet)> ByCharacterLevel = [];
        public readonly List<(string Id, PetInfo Pet)> ByRankLevel = [];
        public readonly Dictionary<PetFoodType, HashSet<string>> ByFood = [];
        public readonly HashSet<string> InCommonChest = [];
    }

    static readonly ResettableValue<Tables> _tables = new();

    public static void CreateCache()
    {
        var tables = new Tables();
        foreach (var (id, pet) in CurrentRecords.Of<PetInfo>())
        {
            if (!pet.GetIsEnabled()) continue;
            if (pet.UnlockCharacterLevel >= 1) tables.ByCharacterLevel.Add((id, pet));
            if (pet.UnlockRankLevel >= 1) tables.ByRankLevel.Add((id, pet));
            if (pet.UnlockMode == CardUnlockMode.UnlockInCommonChest) tables.InCommonChest.Add(id);
            if (!tables.ByFood.TryGetValue(pet.FavorateFood, out var pets)) tables.ByFood[pet.FavorateFood] = pets = [];
            pets.Add(id);
        }
        _tables.Value = tables;
    }

    /// <summary>Returns the pets that exactly this character level unlocks.</summary>
    public static IEnumerable<string> GetPetsInCharacterLevel(int charLevel) =>
        At(_tables.Value?.ByCharacterLevel, CharacterLevelOf, charLevel);

    /// <summary>Returns the pets that are unlocked at a character level. Lower levels than 1 count as 1.</summary>
    public static IEnumerable<string> GetPetsByCharacterLevel(int level) =>
        UpTo(_tables.Value?.ByCharacterLevel, CharacterLevelOf, level);

    public static IEnumerable<string> GetPetsByCharacterLevel(int level, RareValue rare) =>
        UpTo(_tables.Value?.ByCharacterLevel, CharacterLevelOf, level, rare);

    /// <summary>Returns the pets that exactly this rank level unlocks.</summary>
    public static IEnumerable<string> GetPetsInRankLevel(int rankLevel) =>
        At(_tables.Value?.ByRankLevel, RankLevelOf, rankLevel);

    /// <summary>Returns the pets that are unlocked at the rank level of a player with the given rank points.</summary>
    public static IEnumerable<string> GetPetsByRank(int rank) =>
        UpTo(_tables.Value?.ByRankLevel, RankLevelOf, RankLevel(rank));

    public static IEnumerable<string> GetPetsByRank(int rank, RareValue rare) =>
        UpTo(_tables.Value?.ByRankLevel, RankLevelOf, RankLevel(rank), rare);

    public static IEnumerable<string> GetPetsByFavFood(PetFoodType foodType) =>
        _tables.Value?.ByFood.GetValueOrDefault(foodType) ?? [];

    public static bool ContainsFoodPet(PetFoodType foodType, string pet) =>
        _tables.Value?.ByFood.GetValueOrDefault(foodType)?.Contains(pet) == true;

    public static bool IsUnlockableInCommonChest(string pet) =>
        _tables.Value?.InCommonChest.Contains(pet) == true;

    static int CharacterLevelOf(PetInfo pet) => pet.UnlockCharacterLevel;
    static int RankLevelOf(PetInfo pet) => pet.UnlockRankLevel;
    static int RankLevel(int rank) => (BattleConfig.Default?.GetRankIndex(rank) ?? -1) + 1;

    static IEnumerable<string> At(List<(string Id, PetInfo Pet)>? pets, Func<PetInfo, int> levelOf, int level) =>
        pets?.Where(p => levelOf(p.Pet) == level).Select(p => p.Id) ?? [];

    static IEnumerable<string> UpTo(List<(string Id, PetInfo Pet)>? pets, Func<PetInfo, int> levelOf, int level, RareValue? rare = null) =>
        pets?.Where(p => levelOf(p.Pet) <= Math.Max(1, level) && (rare == null || p.Pet.Rare == rare)).Select(p => p.Id) ?? [];
}

namespace Tavrik.Game;

// Finds out which foods the pets need.
partial class QuorlPetList
{
    public bool IsAllEnergyFullyMax =>
        _inBoardPets.TrueForAll(static pet => pet is { State: GamePetState.InBoard, IsEnergyFullyMax: true });

    public bool ContainsFavorateFood(string? key) => ContainsFavorateFood(PieceInfoManager.Global.GetInfo(key), null);

    /// <summary>Whether a pet on the board needs exactly this food. Pets that like any food don't count.</summary>
    /// <param name="except">The skill whose pet doesn't count.</param>
    public bool ContainsFavorateFood(PieceInfo? info, QuorlSkill? except) =>
        info is { FavorateFoodIndex: > 0 } && _inBoardPets.Exists(pet =>
            pet is { State: GamePetState.InBoard, IsEnergyFullyMax: false } && pet.FavorateFood == (PetFoodType)info.FavorateFoodIndex
            && (except == null || pet.Skill != except));

    /// <summary>Returns how many pets would gain energy from a food.</summary>
    public int GetEnergyMatchedPetCount(PieceInfo info) => info.FavorateFoodIndex < 1 ? 0 : _inBoardPets.Count(pet =>
        pet.CanIncreaseEnergy(true) && (AnyFavFoodMode || pet.IsFavorateFood((PetFoodType)info.FavorateFoodIndex)));

    /// <summary>Returns the favourite food of each pet on the board that still needs energy.</summary>
    public IEnumerable<string> FindFavorateFoods() => _inBoardPets
        .Where(static pet => pet is { State: GamePetState.InBoard, IsEnergyFullyMax: false })
        .Select(static pet => QuorlHelper.GetFoodKey(pet.FavorateFood)).OfType<string>();
}

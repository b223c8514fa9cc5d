namespace Tavrik.Game;

// Which foods the pets are waiting for.
partial class QuorlPetList
{
    public bool IsAllEnergyFullyMax =>
        _inBoardPets.TrueForAll(static pet => pet is { State: GamePetState.InBoard, IsEnergyFullyMax: true });

    public bool ContainsFavorateFood(string? key) => ContainsFavorateFood(PieceInfoManager.Global.GetInfo(key), null);

    /// <summary>Whether a pet on the board is hungry for exactly this food.</summary>
    /// <param name="except">The skill whose pet doesn't count.</param>
    public bool ContainsFavorateFood(PieceInfo? info, QuorlSkill? except) =>
        info is { FavorateFoodIndex: > 0 } && _inBoardPets.Exists(pet =>
            pet is { State: GamePetState.InBoard, IsEnergyFullyMax: false } && pet.FavorateFood == (PetFoodType)info.FavorateFoodIndex
            && (except == null || pet.Skill != except));

    /// <summary>How many pets would gain energy from this food.</summary>
    public int GetEnergyMatchedPetCount(PieceInfo info) => info.FavorateFoodIndex < 1 ? 0 : _inBoardPets.Count(pet =>
        pet.CanIncreaseEnergy(true) && (AnyFavFoodMode || pet.IsFavorateFood((PetFoodType)info.FavorateFoodIndex)));

    /// <summary>The foods that the pets on the board are hungry for, each as often as there are such pets.</summary>
    public IEnumerable<string> FindFavorateFoods() => _inBoardPets
        .Where(static pet => pet is { State: GamePetState.InBoard, IsEnergyFullyMax: false })
        .Select(static pet => QuorlHelper.GetFoodKey(pet.FavorateFood)).OfType<string>();
}

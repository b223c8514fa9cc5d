/*
 * Lists the pets missing from the player's data by rarity and then unlock level, in a grid that
 * also sets this object's height.
 */
namespace Tavrik;

/// <summary>The pets that the player doesn't have yet. Each card says why.</summary>
public sealed class Gui_Group_UnopenPetBehavior : ViewBehaviour<List<PlayerPetItem>>
{
    readonly PetGrid _grid = new(CardUseState.Unopen, rowHeight: 190);

    protected override void Build() => Object.Size = new(PetGrid.Width, 0);

    protected override void UpdateDisplay()
    {
        var owned = Data.Select(static pet => pet.Pet).ToHashSet();
        // The cards display a PlayerPetItem, so each pet gets a temporary one that carries just
        // its key.
        _grid.Show(Object, Get<IDataService>()!.GetPetInfosExceptWith(owned)
            .OrderBy(static pet => pet.Rare).ThenBy(static pet => pet.UnlockCharacterLevel)
            .Select(static pet => new PlayerPetItem { Pet = DataStorage.GetDataId(pet)! }));
    }
}

namespace Tavrik.Server;

partial class Player
{
    /// <summary>Each battle in which a strengthened pet stands uses up one strengthening.</summary>
    public void WearPets(IEnumerable<PlayerPetItem> pets)
    {
        foreach (var key in pets.Select(pet => pet.Pet).ToArray())
            if (GetPetItem(key) is { Strengthen: > 0 } pet)
            {
                pet.Strengthen--;
                UpdatePetItem(key);
            }
    }
}

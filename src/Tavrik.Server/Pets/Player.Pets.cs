namespace Tavrik.Server;

partial class Player
{
    /// <summary>Takes one strengthening from each pet that has fought in a battle.</summary>
    public void ReduceStrengthening(IEnumerable<PlayerPetItem> pets)
    {
        foreach (var key in pets.Select(pet => pet.Pet).ToArray())
            if (GetPetItem(key) is { Strengthen: > 0 } pet)
            {
                pet.Strengthen--;
                UpdatePetItem(key);
            }
    }
}

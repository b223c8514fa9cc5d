namespace Tavrik;

/// <summary>Shows the pets that take part in a game, close together with the first one in front.</summary>
public sealed class PetParty : Component
{
    const float Width = 420, Height = 126, Step = 76;

    public void Show(IEnumerable<PlayerPetItem> pets)
    {
        foreach (var old in Object.Children) old.Destroy();
        var party = pets.Select(static pet => pet.Pet).ToArray();
        // Starts with the outer pets, so that each pet is in front of its outer neighbour.
        for (var i = party.Length - 1; i >= 0; i--)
        {
            var side = (i % 2 == 0 ? 1 : -1) * ((i + 1) / 2);
            var size = i == 0 ? 1.36f : 1.12f - 0.04f * MathF.Abs(side);
            var pet = Image(CardPictures.OfPet(party[i]) + "Happy", 100 * size, 130 * size);
            var middle = party.Length % 2 == 0 ? 0.5f : 0;
            // The feet are a little above the lower edge of the drawing.
            Object.With(pet.Center((side + middle) * Step * MathF.Min(1, 5f / party.Length)).Bottom(-8 - 22 * size));
            pet.Object.Add(new EndlessMotion { Way = new(0, 2), Seconds = 2.2f + 0.26f * i });
        }
    }

    protected override void Build() => Object.Size = new(Width, Height);
}

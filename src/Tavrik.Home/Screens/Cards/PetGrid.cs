namespace Tavrik;

/// <summary>
/// Shows pets as cards in rows of four. Pets that stay in the list keep their cards, which makes updates of a long list faster.
/// </summary>
sealed class PetGrid(CardUseState use, float rowHeight)
{
    public const float Width = 440;
    const float ColumnWidth = 112;
    const int Columns = 4;

    Dictionary<string, Gui_CardItemBehavior> _cards = [];

    public IReadOnlyCollection<Gui_CardItemBehavior> Cards => _cards.Values;

    /// <summary>The middle of the first row, as a position for a card.</summary>
    public Vector3 Middle => _cards.Values.First().Object.Position + new Vector3((Columns - 1) * ColumnWidth / 2, 0, 0);

    public Gui_CardItemBehavior? Find(string? pet) => pet == null ? null : _cards.GetValueOrDefault(pet);

    /// <summary>Shows the pets in the given order and adjusts the height of the object.</summary>
    public void Show(SceneObject list, IEnumerable<PlayerPetItem> pets)
    {
        var before = _cards;
        _cards = [];
        foreach (var pet in pets)
        {
            if (!before.Remove(pet.Pet, out var card))
            {
                card = VuzMapper.Global.Produce<Gui_CardItemBehavior>("CardPage_" + pet.Pet)!;
                // Scripts find the card by the pet's key.
                card.Object.Name = pet.Pet;
                list.With(card);
            }
            var index = _cards.Count;
            _cards.Add(pet.Pet, card);
            card.UseState = use;
            card.At(index % Columns * ColumnWidth, index / Columns * rowHeight);
            card.PerformDisplay(pet);
        }
        foreach (var card in before.Values) card.Object.Destroy();
        list.Height = (_cards.Count + Columns - 1) / Columns * rowHeight;
    }
}

namespace Tavrik;

/// <summary>The player's pets that aren't in the deck. While the player chooses a slot for one of them, the others are hidden.</summary>
public sealed class Gui_Group_PetBehavior : ViewBehaviour<List<PlayerPetItem>>
{
    const float FocusTime = 0.5f;

    // The sign that asks for a slot covers this part of the first row.
    const float SignHeight = 44;

    readonly PetGrid _grid = new(CardUseState.UnEquip, rowHeight: 138);

    // The chosen card while it is away from its place.
    Gui_CardItemBehavior? _chosen;
    Vector3 _place;

    public IReadOnlyCollection<Gui_CardItemBehavior> PetCards => _grid.Cards;

    /// <summary>The card for which the player is choosing a slot.</summary>
    public Gui_CardItemBehavior? FocusingPetCard => _grid.Find(Rexes.FocusingPetCard.Value);

    protected override void Build() => Object.Size = new(PetGrid.Width, 0);

    protected override void OnStart()
    {
        Listeners += Rexes.FocusingPetCard.AsVuzListener().Subscribe(_ =>
        {
            if (DisplayedData != null) UpdateDisplay();
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        if (FocusingPetCard is { } chosen) ShowOnly(chosen);
        else ShowAll();
    }

    void ShowAll()
    {
        _chosen?.StopMotions(MotionKinds.Placement);
        _chosen?.Object.Position = _place;
        _chosen = null;
        var deck = DataCache.Data?.SelectedAttackCardDeck ?? default;
        _grid.Show(Object, Data.Where(pet => pet.GetIsEnabled() && !DataCache.IsPetEquiped(deck, pet.Pet))
            .OrderBy(static pet => pet.GetPetObject()?.Rare).ThenBy(static pet => pet.GetPetObject()?.Series)
            .ThenBy(static pet => pet.GetPetObject()?.UnlockCharacterLevel));
        foreach (var card in _grid.Cards) card.Active = card.MenuBtn.Interactable = true;
    }

    /// <summary>Hides the other pets and moves the chosen one to the middle of the first row.</summary>
    void ShowOnly(Gui_CardItemBehavior chosen)
    {
        // The page can also be updated while the card is moving.
        if (_chosen == chosen) return;
        (_chosen, _place) = (chosen, chosen.Object.Position);
        chosen.MenuBtn.Interactable = false;
        foreach (var card in _grid.Cards) card.Active = card == chosen;
        chosen.MoveTo(_grid.Middle - new Vector3(0, SignHeight, 0), FocusTime);
    }
}

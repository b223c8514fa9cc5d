namespace Tavrik;

/// <summary>The player's pets that aren't in the deck. While the player chooses a slot for one of them, the others are faded.</summary>
public sealed class Gui_Group_PetBehavior : ViewBehaviour<List<PlayerPetItem>>
{
    const float SteppedBack = 0.35f;

    readonly PetGrid _grid = new(CardUseState.UnEquip, rowHeight: 138);

    public IReadOnlyCollection<Gui_CardItemBehavior> PetCards => _grid.Cards;

    /// <summary>The card for which the player is choosing a slot.</summary>
    public Gui_CardItemBehavior? FocusingPetCard => _grid.Find(Rexes.FocusingPetCard.Value);

    protected override void Build() => Object.Size = new(PetGrid.Width, 0);

    protected override void OnStart()
    {
        Listeners += Rexes.FocusingPetCard.AsVuzListener().Subscribe(_ => ShowFocus());
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        var deck = DataCache.Data?.SelectedAttackCardDeck ?? default;
        _grid.Show(Object, Data.Where(pet => pet.GetIsEnabled() && !DataCache.IsPetEquiped(deck, pet.Pet))
            .OrderBy(static pet => pet.GetPetObject()?.Rare).ThenBy(static pet => pet.GetPetObject()?.Series)
            .ThenBy(static pet => pet.GetPetObject()?.UnlockCharacterLevel));
        ShowFocus();
    }

    void ShowFocus()
    {
        var focus = FocusingPetCard;
        foreach (var card in _grid.Cards)
        {
            card.Object.Alpha = focus == null || card == focus ? 1 : SteppedBack;
            card.MenuBtn.Interactable = focus == null;
        }
    }
}

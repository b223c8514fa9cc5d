namespace Tavrik;

/// <summary>
/// Moves pets into and within the deck, and switches between decks. The player chooses a pet first and then a slot.
/// This choice always ends with <see cref="EndChoice"/>, for example after a press on a slot or beside it, with Escape,
/// or when the page or the scene changes.
/// </summary>
public sealed class Gui_PageCardMediator : VuzMediator<Gui_PageCardBehavior>
{
    /// <summary>The pet for which the player is choosing a slot, or null.</summary>
    string? _choosing;

    ICardDeckService Decks => Get<ICardDeckService>()!;

    protected override void OnInitialize()
    {
        var page = Target!;
        page.EquipCardAction = EquipPetAt;
        page.EmptyButton.Active = false;
        page.EmptyButton.Clicked += EndChoice;
        page.DefendButton.Clicked += DefendWithThisDeck;
        page.ProfessionButton.Clicked += () => VuzMapper.Global.Handle(new CharacterAbilityDialogVo());
        page.CardDecks.Chosen += ChooseDeck;
        // Otherwise, the player could neither scroll nor swipe the next page.
        if (page.Object.FindAbove<ScreenDragComponent>() is { } pager) pager.PageMoving += _ => EndChoice();
        Listeners += DataCache.PetEquiped.AsVuzListener().Subscribe(_ => Redisplay());
        Listeners += DataCache.PetUpdated.AsVuzListener().Subscribe(_ => Redisplay());
        // A higher level unlocks slots, decks and pets.
        Listeners += DataCache.CharacterLevelUp.AsVuzListener().Subscribe(_ => Redisplay());
        Listeners += DataCache.EquipPetOpenSlotUpdated.AsVuzListener().Subscribe(_ => Redisplay());
        Listeners += Rexes.GuiEquipPet.AddActionListener(pet => Choose(pet, from: -1));
        Listeners += Rexes.GuiSwapPet.AddActionListener((from, pet) => Choose(pet, from));
        Listeners += Rexes.GuiSwapEquipPetToIndex.AddActionListener(TakePlace);
        if (VuzMapper.Global.Get<WindowManagerComponent>() is { } windows) windows.EscapeHandlers.Add(CancelByEscape);
    }

    protected override void OnDispose()
    {
        EndChoice();
        Target!.EquipCardAction = null;
    }

    void Redisplay() => Target?.PerformDisplay(DataCache.Data);

    void ChooseDeck(CardDeckTypes deck)
    {
        EndChoice();
        if (!Decks.RequestChangeAttackCardDeck(deck)) return;
        Redisplay();
        foreach (var slot in Target!.Slots) slot.CardSimpleFadeIn();
    }

    void DefendWithThisDeck()
    {
        if (Decks.RequestChangeDefendCardDeck(Decks.AttackCardDeck)) Redisplay();
    }

    /// <summary>Lets the player choose a slot for a pet. All slots that can take it shake.</summary>
    /// <param name="from">The pet's present slot, or -1.</param>
    void Choose(string pet, int from)
    {
        if (DataStorage.GetObject<PetInfo>(pet) == null) return;
        EndChoice();
        _choosing = pet;
        Rexes.GuiScreenDragEnabled.Value = false;
        Rexes.FocusingPetCard.Value = pet;
        Target!.EmptyButton.Active = Target.ChoiceSign.Active = true;
        Target.ChoiceText.Text = ClientText.GetChooseEquipSlot.GetTextFormat(TextHelper.GetPetName(pet));
        Target.ShowDeck();
        foreach (var slot in Target.Slots)
        {
            slot.SetEquipButtonEnabled(false);
            slot.Shake(slot.Index != from && DataCache.CanEquipPetAt(pet, Decks.AttackCardDeck, slot.Index));
        }
    }

    void EndChoice()
    {
        if (_choosing == null) return;
        _choosing = null;
        Rexes.GuiScreenDragEnabled.Value = true;
        Rexes.FocusingPetCard.Value = null;
        if (Target is not { } page) return;
        page.EmptyButton.Active = page.ChoiceSign.Active = false;
        foreach (var slot in page.Slots)
        {
            slot.Shake(false);
            slot.SetEquipButtonEnabled(true);
        }
    }

    bool CancelByEscape()
    {
        if (_choosing == null) return false;
        EndChoice();
        return true;
    }

    void TakePlace(int index)
    {
        if (_choosing is not { } pet) return;
        if (DataCache.CanEquipPetAt(pet, Decks.AttackCardDeck, index)) EquipPetAt(pet, index);
        else VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.NoEquipSlot });
        EndChoice();
    }

    void EquipPetAt(string pet, int index)
    {
        // The positions have to be read before the request, because the notification that moves the cards arrives before the reply.
        var page = Target!;
        var from = page.IndexOfEquippedCard(pet);
        var start = (from >= 0 ? page.Slots[from].Object : page.PetGroup.FocusingPetCard?.Object)?.WorldPosition;
        Sender.SendEquipPetAt(new() { Key = pet, CardDeck = Decks.AttackCardDeck, Index = index })
            .OnResult(_ =>
            {
                if (page.Object.IsDestroyed) return;
                if (start is { } place) page.Slots[index].CardEquipFadeIn(place);
                if (from >= 0) page.Slots[from].CardEquipFadeIn(page.Slots[index].Object.WorldPosition);
                Rexes.AddStat.Invoke("EquipPet", new() { ["PetKey"] = pet });
            })
            .OnError(static error => VuzMapper.Global.Handle(error));
    }
}

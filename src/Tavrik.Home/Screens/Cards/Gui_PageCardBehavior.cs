namespace Tavrik;

/// <summary>The page with the player's attack deck, their other pets, and the pets that they don't have yet.</summary>
public sealed partial class Gui_PageCardBehavior : MainPage
{
    /// <summary>Raised when the page has been updated.</summary>
    public VuzEventHandle PageUpdated { get; } = new();

    /// <summary>Puts a pet into a slot of the attack deck without asking the player. Lessons use this.</summary>
    public Action<string, int>? EquipCardAction { get; set; }

    ICardDeckService Decks => Get<ICardDeckService>()!;

    public override string Background => "Backgrounds/Pets";

    public override void UpdateCurrency(CurrencyUpdateNotify change)
    {
        if (change.CurrencyType == CurrencyTypes.Gold && IsStarted && DisplayedData != null) UpdateDisplay();
    }

    public void UpdateEquipedPetCard()
    {
        var cards = DataCache.GetAttackCardDeck()?.Cards ?? [];
        var open = DataCache.GetEquipPetSlotCount();
        foreach (var slot in Slots)
        {
            slot.SetOpenSlot(slot.Index < open, slot.Index == open && DataCache.CanPetSlotOpen(slot.Index));
            slot.PerformDisplay(DataCache.GetPetItem(cards.GetListItemSafe(slot.Index)));
        }
    }

    public int IndexOfEquippedCard(string pet) => Slots.FindIndex(slot => slot.DisplayedData?.Pet == pet);

    /// <summary>Scrolls back to the deck.</summary>
    public void ShowDeck() => Object.FindAbove<ScreenDragPageComponent>()?.ResetPosition();

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        Listeners += DataCache.ProfessionChanged.AsVuzListener().Subscribe(_ => PerformDisplay(DisplayedData));
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        ShowDecks();
        ShowFigures();
        UpdateEquipedPetCard();
        PetGroup.PerformDisplay(Data.Pets);
        UnopenGroup.PerformDisplay(Data.Pets);
        // The lists know their height once they have started.
        UnopenGroup.AddStartedAction(Arrange);
        PageUpdated.Invoke();
    }

    void ShowDecks()
    {
        CardDecks.Show(Decks.AttackCardDeck);
        foreach (var (deck, shield) in _defendIcons.Index()) shield.Active = deck == (int)Decks.DefendCardDeck;
        var isDefence = Decks.AttackCardDeck == Decks.DefendCardDeck;
        DefendButton.Interactable = !isDefence;
        DefendButton.Grey = isDefence;
        _defends.Active = isDefence;
    }

    void ShowFigures()
    {
        ProfessionButton.Face.Key = $"Professions/{DataCache.GetAttackProfession()}";
        ProfessionButton.Active = Data.CharacterAbility is { Enabled: true };
        _scoreRate.Text = $"{DataCache.GetScoreRate(BattleSides.Attack) * 100:0}%";
        _vitality.Text = $"{DataCache.GetBattleVitiality()}";
        _steps.Text = $"{DataCache.GetPlayerGameStepLimit(withCardAbilities: true)}";
    }
}

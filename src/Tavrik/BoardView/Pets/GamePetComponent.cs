namespace Tavrik.Game;

/// <summary>The view of a pet: a card beside the board. The rules never wait for it.</summary>
public sealed partial class GamePetComponent : VuzBehaviour
{
    ICardItemView? _card;

    public GamePetComponent() => PetMain = new(this);

    public QuorlPet PetMain { get; }

    public event Action<GamePetComponent>? PetClicked;

    bool IsMine => PetMain.Side == PlayerSides.MySide;

    /// <summary>Called when the player taps the card.</summary>
    public void Click() => PetClicked?.Invoke(this);

    public void ShowPet()
    {
        Active = true;
        if (!Theatre.IsWatched) return;
        DressForSide();
        _card = Produce<ICardItemView>();
        if (_card == null) return;
        PetImage.With(_card.At(0, 0));
        _card.UseState = CardUseState.Game;
        _card.PerformDisplay(PetMain.PetItem);
    }

    public void SetCardBackMode(bool showCardBack) => _card?.SetCardBackMode(showCardBack);
    public void SetGray(bool gray) => _card?.SetGray(gray);
    public void UpdateCardBackMode() => SetCardBackMode(PetMain.CardBackMode);

    /// <summary>Shows the energy, and whether the pet is ready.</summary>
    public void UpdateEnergy()
    {
        if (!Theatre.IsWatched) return;
        if (PetMain.Skill == null)
        {
            _card?.DisableSkillEnergy();
            return;
        }
        _card?.UpdateEnergyProgress(PetMain.Energy, PetMain.EnergyMax);
        _card?.UpdateSkillEnergy(PetMain.EnergyRest);
        UpdateState();
    }

    // Nothing to show here: the deck's profession is below the steps.
    public void SetCardDeckProfession(CardProfession profession) { }
    public void OverrideFoodType(PetFoodType type) => _card?.OverrideFoodType(type);
    public void CancelOverrideFoodType() => _card?.CancelOverrideFoodType();

    /// <summary>Fades the card of a pet whose skill is disabled.</summary>
    public void SetColorDisabled(bool disabled) => PetImage.Alpha = disabled ? 0.5f : 1;

    /// <summary>Removes all fingers of lessons. If <paramref name="show"/> is true, adds one that points at the card.</summary>
    public void SetFingerTipsShow(bool show)
    {
        if (!Theatre.IsWatched) return;
        Rexes.FingerTips.Value = null;
        if (show) Rexes.FingerTips.Value = new() { Direction = FingerDir.Down, Obj = Object, OffsetX = 0.2f, OffsetY = 0.2f };
    }
}

namespace Tavrik.Game;

/// <summary>One pet's card beside the board. It shows what its pet tells it, and the rules never wait for it.</summary>
public sealed partial class GamePetComponent : VuzBehaviour
{
    public GamePetComponent() => PetMain = new(this);

    public QuorlPet PetMain { get; }

    /// <summary>The card is raised: the player looks at it.</summary>
    public bool IsPressing { get; private set; }

    public event Action<GamePetComponent>? PetClicked;

    /// <summary>The player has tapped the card.</summary>
    public void Click() => PetClicked?.Invoke(this);

    public void ShowPet() => Active = true;
    public void SetCardBackMode(bool showCardBack) { }
    public void UpdateCardBackMode() => SetCardBackMode(PetMain.CardBackMode);
    public void UpdateState() { }
    public void UpdateEnergy() => UpdateState();
    public void SetCardDeckProfession(CardProfession profession) { }
    public void OverrideFoodType(PetFoodType type) { }
    public void CancelOverrideFoodType() { }
    public void SetColorDisabled(bool disabled) { }
    public void SetFingerTipsShow(bool show) { }
    public void SetIsPressing(bool pressing) => IsPressing = pressing;
    public void ShowTips(string message, float duration) { }
    public void HideTips() { }
    public void ScaleUpDownEffect() { }
    public void EnergyFillEffect() { }
    public void StartFlashEffect() { }
    public void ShowUseHint(float delay) { }

    /// <summary>Moves to the place where casting cards are shown, and stays there; the cast begins when all that time has passed.</summary>
    public void MoveFocus(Vector3 target, float delay, float moveDuration, float wait) { }

    /// <summary>
    /// Leaves the page, down or up, whichever is the pet's side. A card that is laid out again meanwhile stays, and nothing is called back.
    /// </summary>
    public void MoveOut(float delay, Action? callBack)
    {
        this.StopMotions();
        this.MoveBy(0, PetMain.Side == PlayerSides.MySide ? -300 : 300, 0.5f, Ease.InQuad).Delay(delay).Then(() =>
        {
            Active = false;
            callBack?.Invoke();
        });
    }
}

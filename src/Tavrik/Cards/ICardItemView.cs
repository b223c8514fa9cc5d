namespace Tavrik;

/// <summary>A pet's card, as the board and the screens use it.</summary>
public interface ICardItemView : INode
{
    /// <summary>Where the card is shown, which decides what it shows.</summary>
    CardUseState UseState { get; set; }

    void PerformDisplay(PlayerPetItem? pet);
    void OpenCardInfoWindow();

    /// <summary>Shows the missing energy, or no number if nothing is missing.</summary>
    void UpdateSkillEnergy(int energy);

    /// <summary>Shows a question mark in place of the energy.</summary>
    void DisableSkillEnergy();

    /// <summary>Shows the energy in the bar at the lower edge of the card.</summary>
    void UpdateEnergyProgress(int energy, int max);

    /// <summary>Writes the energy in yellow if the pet can cast its skill, otherwise in white.</summary>
    void SetCanCast(bool canCast);

    void SetGray(bool gray);
    void SetEnergyGroupVisible(bool visible);
    void SetLevelVisible(bool visible);

    /// <summary>Shows the face that the pet makes while it casts. Until it stops, the card keeps its colours.</summary>
    void SetCasting(bool casting);

    /// <summary>Turns the card over.</summary>
    void SetCardBackMode(bool isBack);

    /// <summary>Sets the size of the signs for food and level. It is 1 in lists.</summary>
    void SetIconScale(float scale);

    /// <summary>Lets the food pulse between two sizes when energy arrives.</summary>
    void EnergyFillEffect(float scaleDown, float scaleUp, float duration);

    /// <summary>Shrinks the picture for a moment, because the player has pressed the card.</summary>
    void SetCardScaleDownUpEffect();

    /// <summary>Shows another food than the pet's favourite, until it is cancelled.</summary>
    void OverrideFoodType(PetFoodType food);
    void CancelOverrideFoodType();
}

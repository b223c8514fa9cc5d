namespace Tavrik;

/// <summary>A pet's card, as the board and the screens use it.</summary>
public interface ICardItemView : INode
{
    /// <summary>Where the card is shown, which decides what it shows.</summary>
    CardUseState UseState { get; set; }

    void PerformDisplay(PlayerPetItem? pet);
    void OpenCardInfoWindow();

    /// <summary>The energy that is still missing; none from 0 on.</summary>
    void UpdateSkillEnergy(int energy);

    /// <summary>Shows a question mark in place of the energy.</summary>
    void DisableSkillEnergy();

    /// <summary>Fills the groove at the card's foot, from 0 to 1.</summary>
    void UpdateEnergyProgress(float rate);

    void SetGray(bool gray);
    void SetEnergyGroupVisible(bool visible);
    void SetLevelVisible(bool visible);

    /// <summary>Shows the face that the pet makes while it casts.</summary>
    void SetCasting(bool casting);

    /// <summary>Turns the card over.</summary>
    void SetCardBackMode(bool isBack);

    /// <summary>The size of food and level; 1 as in lists.</summary>
    void SetIconScale(float scale);

    /// <summary>Lets the food swell from one size to another and back when energy arrives.</summary>
    void EnergyFillEffect(float scaleDown, float scaleUp, float duration);

    /// <summary>Lets the picture give way under a press.</summary>
    void SetCardScaleDownUpEffect();

    /// <summary>Shows another food than the pet's favourite, until it is cancelled.</summary>
    void OverrideFoodType(PetFoodType food);
    void CancelOverrideFoodType();
}

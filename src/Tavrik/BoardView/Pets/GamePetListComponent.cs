namespace Tavrik.Game;

/// <summary>One side's pet cards and its store of energy balls.</summary>
public sealed partial class GamePetListComponent : VuzBehaviour
{
    public GamePetListComponent() => PetListMain = new(this);

    public QuorlPetList PetListMain { get; }

    // The board is made last, with the lists in it.
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }
    public QuorlBoard BoardMain => Board.BoardMain;

    /// <summary>The energy balls in store, if the scene shows them.</summary>
    public EnergyBallComponent? EnergyBall { get; set; }

    /// <summary>A new card; its pet is set up next.</summary>
    public QuorlPet CreatePet() => new SceneObject("Pet", Object).Add(new GamePetComponent()).PetMain;

    /// <summary>Where a casting card is shown.</summary>
    public Vector3 GetCastPositon() => default;

    /// <summary>Puts a drawn card to the right of its place, so that it slides in.</summary>
    public void MovePetToFillInPosition(QuorlPet pet) { }

    /// <summary>Lays out the cards on the board and the next one of the library.</summary>
    /// <param name="ignoreCasted">Cards that have been cast stay where they are.</param>
    public void UpdatePetsPosition(bool tween, bool ignoreCasted) { }
    public void UpdatePreviewPosition_InLibPets(bool tween) { }
    public void UpdatePreviewPosition(bool tween, float duration, float delay) { }

    public void FadeInFromOtherList(GamePetListComponent otherList, Action? onComplete)
    {
        if (onComplete != null) this.After(1, onComplete);
    }

    public void ShowCardInfo(QuorlPet pet) { }

    public void UpdateEnergyBall() => EnergyBall?.UpdateValue(PetListMain.EnergyBall);
    public void SetEnergyBallUsePreview(QuorlPet pet) => EnergyBall?.SetUsePreview(pet.EnergyRest, pet.PositionType, Side, false);
    public void CancelEnergyBallUsePreview() => EnergyBall?.CancelUsePreview();
}

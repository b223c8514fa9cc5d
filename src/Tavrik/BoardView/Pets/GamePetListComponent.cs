namespace Tavrik.Game;

/// <summary>
/// One side's pet cards and its energy. Games have no pets yet, so it shows nothing.
/// </summary>
public sealed class GamePetListComponent : VuzBehaviour
{
    public GamePetListComponent() => PetListMain = new(this);

    public QuorlPetList PetListMain { get; }

    // Set later: the board is created last.
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }
    public QuorlBoard BoardMain => Board.BoardMain;

    /// <summary>No energy is in flight.</summary>
    public bool IsUpdaterIdle => true;
    public bool IsUpdaterRunning => !IsUpdaterIdle;

    public void UpdatePetsPosition(bool tween, bool ignoreCasted) { }
    public void UpdatePreviewPosition_InLibPets(bool tween) { }
    public void UpdatePreviewPosition(bool tween, float duration, float delay) { }
    public void FadeInFromOtherList(GamePetListComponent otherList, Action? onComplete)
    {
        if (onComplete != null) this.After(1, onComplete);
    }

    public void UpdateEnergyBall() { }
    public void CancelEnergyBallUsePreview() { }
}

namespace Tavrik.Game;

/// <summary>One side's pet cards.</summary>
public sealed partial class GamePetListComponent : VuzBehaviour
{
    public BoardComponent Board { get; set; } = null!;
    public PlayerSides Side { get; set; }
    public QuorlPetList PetListMain => throw new NotImplementedException();
    public QuorlBoard BoardMain => throw new NotImplementedException();
    public bool IsUpdaterIdle => throw new NotImplementedException();
    public void FadeInFromOtherList(GamePetListComponent otherList, Action? onComplete) => throw new NotImplementedException();
    public void UpdateEnergyBall() => throw new NotImplementedException();
}

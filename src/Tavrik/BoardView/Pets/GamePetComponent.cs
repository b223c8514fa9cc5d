namespace Tavrik.Game;

/// <summary>One pet's card beside the board.</summary>
public sealed partial class GamePetComponent : VuzBehaviour
{
    public QuorlPet PetMain => throw new NotImplementedException();
    public void MoveOut(float delay, Action? callBack) => throw new NotImplementedException();
}

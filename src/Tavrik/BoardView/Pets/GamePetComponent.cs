namespace Tavrik.Game;

/// <summary>One pet's card beside the board.</summary>
public sealed class GamePetComponent : VuzBehaviour
{
    public GamePetComponent() => PetMain = new(this);

    public QuorlPet PetMain { get; }

    /// <summary>Moves off the page on the pet's side, down or up.</summary>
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

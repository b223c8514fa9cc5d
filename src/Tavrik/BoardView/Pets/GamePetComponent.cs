namespace Tavrik.Game;

/// <summary>One pet's card beside the board.</summary>
public sealed class GamePetComponent : VuzBehaviour
{
    public GamePetComponent() => PetMain = new(this);

    public QuorlPet PetMain { get; }

    /// <summary>Leaves the page, down or up, whichever is the pet's side.</summary>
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

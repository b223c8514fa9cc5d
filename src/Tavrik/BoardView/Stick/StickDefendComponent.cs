namespace Tavrik.Game;

/// <summary>The defender's stick.</summary>
public sealed partial class StickDefendComponent : Component
{
    public void SetupStick(PlayerPetItem? petItem) { }
    public void DoAttack() { }
    public void HandleNewTurn() { }
}

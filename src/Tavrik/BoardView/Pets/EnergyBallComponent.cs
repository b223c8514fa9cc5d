namespace Tavrik.Game;

/// <summary>The energy balls that one side has in store.</summary>
public sealed partial class EnergyBallComponent : Component
{
    public void UpdateValue(int value) { }

    /// <summary>Shows how many balls a cast would take.</summary>
    public void SetUsePreview(int value, OriginPositionTypes posType, PlayerSides side, bool doRestPreview) { }
    public void CancelUsePreview() { }
    public void EnergyBallScaleUpDownEffect() { }
}

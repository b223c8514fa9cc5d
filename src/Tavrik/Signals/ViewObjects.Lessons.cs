namespace Tavrik.ClientModel;

/// <summary>Asks for a finger that points at an object while it lies at <see cref="Rexes.FingerTips"/>.</summary>
public sealed class FingerTipsVo
{
    public FingerDir Direction;
    public SceneObject? Obj;
    public float OffsetX;
    public float OffsetY;

    /// <summary>Which finger it became.</summary>
    public int ReturnIndex;
}

/*
 * Copies the target's world position plus the offset in every update, and leaves the object where
 * it is without a target.
 */
namespace Tavrik.Game;

/// <summary>Stays beside another object.</summary>
public sealed class PositionConstrainBehaviour : Component
{
    public SceneObject? Target { get; set; }
    public Vector3 Offset { get; set; }

    protected override void OnUpdate()
    {
        if (Target.Exists()) Object.WorldPosition = Target.WorldPosition + Offset;
    }
}

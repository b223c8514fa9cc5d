namespace Stage;

/// <summary>
/// Switches off the children of its object that are below <see cref="Low"/> or above <see cref="High"/> in the world,
/// so that a long list only costs time for its visible rows. The other rows keep their space in the list.
/// </summary>
public sealed class OffscreenCuller : Component
{
    public float Low { get; set; } = -9.5f;
    public float High { get; set; } = 9.5f;

    protected override void OnStart() => OnUpdate();

    protected override void OnUpdate()
    {
        foreach (var child in Object.RawChildren)
        {
            var y = child.WorldPosition.Y;
            child.Culled = y < Low || y > High;
        }
    }

    protected override void OnDestroy()
    {
        foreach (var child in Object.RawChildren)
            child.Culled = false;
    }
}

namespace Stage;

/// <summary>
/// Switches off the children of its object while they stand outside a band of heights in the world, so that a long list costs only
/// what is seen of it. They keep their room in the list.
/// </summary>
public sealed class Band : Component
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

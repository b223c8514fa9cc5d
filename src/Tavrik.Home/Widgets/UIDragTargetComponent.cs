namespace Tavrik;

/// <summary>A page in a <see cref="UIDragComponent"/>.</summary>
public sealed class UIDragTargetComponent : Component
{
    /// <summary>How far the pages are to the right of their first position while this one is shown.</summary>
    public float TargetX { get; init; }

    public required float TargetWidth { get; init; }
}

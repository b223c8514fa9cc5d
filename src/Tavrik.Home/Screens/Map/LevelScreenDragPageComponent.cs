namespace Tavrik;

/// <summary>
/// An object that <see cref="LevelScreenDragComponent"/> scrolls. The offset is counted from the object's first position.
/// </summary>
public sealed class LevelScreenDragPageComponent : ScrolledPage
{
    float _initialY;

    public override float Offset
    {
        get => Object.Y - _initialY;
        set => Object.Y = _initialY + Math.Clamp(value, MathF.Min(0, End), MathF.Max(0, End));
    }

    /// <summary>The offset at which the end is visible. It is negative for content that continues upwards, like the map.</summary>
    public float End
    {
        get;
        set
        {
            field = value;
            Offset = Offset;
        }
    }

    protected override void OnCreate() => _initialY = Object.Y;
}

namespace Tavrik;

/// <summary>Something that <see cref="LevelScreenDragComponent"/> scrolls from the place where it was put.</summary>
public sealed class LevelScreenDragPageComponent : ScrolledPage
{
    float _initialY;

    public override float Offset
    {
        get => Object.Y - _initialY;
        set => Object.Y = _initialY + Math.Clamp(value, MathF.Min(0, End), MathF.Max(0, End));
    }

    /// <summary>The offset at which its end is seen; below zero for what is scrolled down.</summary>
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

/*
 * Three components that animate an object out of the scene and then destroy it, without further
 * calls from outside. GravityUpdater advances its motion on each update, while the other two start
 * timed motions once in OnStart. Their properties have to be set before OnStart, which reads them
 * only once.
 */
namespace Tavrik.Game;

/// <summary>Throws its object away and destroys it.</summary>
public sealed class GravityUpdater : Component
{
    public Fling Motion { get; } = new() { ScaleRate = 0.95f };

    protected override void OnStart() => Motion.Start(Object);

    protected override void OnUpdate()
    {
        var goesOn = Motion.Step(Object);
        // Resets the depth after each step, so the throw stays in the plane.
        Object.Z = 0;
        if (!goesOn) Object.Destroy();
    }
}

/// <summary>Smoke that rises, grows and fades. In the end, it destroys its parent.</summary>
public sealed class SmokeUpdater : Component
{
    public float Scale { get; set; } = 2;
    public float DistanceY { get; set; } = 1;
    public float Duration { get; set; } = 3;

    protected override void OnStart()
    {
        this.MoveBy(0, DistanceY, Duration + 0.1f);
        this.ScaleTo(Scale, Duration + 0.1f);
        // Movement and growth last 0.1 seconds longer than the fade, so the smoke is still moving
        // when it vanishes. The fade triggers the cleanup, so an object without a Sprite or a
        // parent destroys nothing here.
        Object.Get<Sprite>()?.AlphaTo(0, Duration).Then(() => Object.Parent?.Destroy());
    }
}

/// <summary>Lets its object appear, shrink and disappear.</summary>
public sealed class ScaleDownDestroyComponent : Component
{
    public static readonly Color Transparent = Color.Transparent;

    public float AlphaUpDuration { get; set; } = 0.2f;
    public float Duration { get; set; } = 0.5f;

    protected override void OnStart()
    {
        if (AlphaUpDuration > 0 && Object.Get<Sprite>() is { } sprite)
        {
            sprite.Material = Transparent;
            sprite.MaterialTo(Color.White, AlphaUpDuration);
        }
        // Shrinking starts together with the fade-in, so with the defaults the object is fully
        // visible after 0.2 of its 0.5 seconds.
        this.ScaleTo(0, Duration, Ease.Linear).Then(Object.Destroy);
    }
}

namespace Tavrik.Game;

/// <summary>Shakes its object until stopped, then restores its position.</summary>
public sealed class ShakeEffect : Component
{
    Vector3? _origin;
    float _originRotation;

    public float Strengh { get; set; } = 0.05f;

    /// <summary>The maximum rotation, in degrees.</summary>
    public float Rotate { get; set; } = 5;

    /// <summary>The time for each movement, in seconds.</summary>
    public float Vibrator { get; set; } = 0.03f;

    /// <summary>Stores the position to which the object returns. Only the first call has an effect.</summary>
    public void MarkOrigin()
    {
        if (_origin != null) return;
        _origin = Object.Position;
        _originRotation = Object.Rotation;
    }

    public void StartEffect()
    {
        MarkOrigin();
        StopEffect();
        DoEffect();
    }

    public void StopEffect()
    {
        this.StopMotions();
        if (_origin is not { } origin) return;
        Object.Position = origin;
        Object.Rotation = _originRotation;
    }

    public void DoEffect()
    {
        if (!Theatre.IsWatched || _origin is not { } origin) return;
        Tremble.MoveRandomly(Object, origin, Strengh, Rotate, Vibrator).Then(DoEffect);
    }

    protected override void OnStart() => MarkOrigin();
    protected override void OnDestroy() => StopEffect();
}

/// <summary>Shakes its object for as long as it exists.</summary>
public sealed class ShakeComponent : Component
{
    Vector3 _origin;

    public float Strengh { get; set; } = 0.05f;
    public float Rotate { get; set; } = 5;
    public float Vibrator { get; set; } = 0.03f;

    public void ShakeEffect(float strengh, float rotate, float vibrator)
    {
        if (!Theatre.IsWatched) return;
        Tremble.MoveRandomly(Object, _origin, strengh, rotate, vibrator).Then(() => ShakeEffect(strengh, rotate, vibrator));
    }

    protected override void OnStart()
    {
        _origin = Object.Position;
        ShakeEffect(Strengh, Rotate, Vibrator);
    }
}

/// <summary>Shakes its object for a moment each time <see cref="Shake"/> is called.</summary>
public sealed class SmallShakeComponent : Component
{
    Vector3? _origin;

    public float Duration { get; set; } = 2;
    public float Strengh { get; set; } = 1;
    public float Vibrato { get; set; } = 10;
    public float Randomness { get; set; } = 90;

    public void MarkOrigin() => _origin ??= Object.Position;

    public void Shake()
    {
        MarkOrigin();
        this.StopMotions();
        Object.Position = _origin!.Value;
        this.Shake(Strengh, Duration, Vibrato, Randomness);
    }

    protected override void OnStart() => MarkOrigin();
}

static class Tremble
{
    /// <summary>Moves and rotates an object to a random position near its origin.</summary>
    public static Motion MoveRandomly(SceneObject obj, Vector3 origin, float strength, float degrees, float seconds)
    {
        obj.MoveTo(origin + new Vector3(Pick(strength), Pick(strength), 0), seconds);
        return obj.RotateTo(Pick(degrees), seconds);

        float Pick(float reach) => (obj.Theatre.Random.NextSingle() * 2 - 1) * reach;
    }
}

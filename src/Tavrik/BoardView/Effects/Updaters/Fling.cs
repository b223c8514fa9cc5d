/*
 * Simulates a throw step by step, with Fling holding the motion and GravityFxUpdater tying it to
 * an object's life. Start draws speed and spin at random, and Step applies them until Duration has
 * passed on the theatre's clock. Speed and scale change per step, not per second, so the step rate
 * affects the path. Start leaves the shrunken scale as it is, so each throw needs its own Fling.
 */
namespace Tavrik.FxUpdates;

/// <summary>Throws an object away in a random direction: it falls, spins and shrinks.</summary>
public sealed class Fling
{
    Vector2 _speed;
    float _spin, _scale = 1;
    double _start;

    public float MinForce { get; set; } = 0.3f;
    public float MaxForce { get; set; } = 0.8f;
    public float Gravity { get; set; } = 0.01f;
    public float StopRate { get; set; } = 0.8f;
    public float ScaleRate { get; set; } = 0.97f;
    public float Rotation { get; set; } = 5;
    public float Duration { get; set; } = 2;

    public void Start(SceneObject obj)
    {
        var random = obj.Theatre.Random;
        _speed = new(Pick(MinForce, MaxForce), Pick(MinForce, MaxForce));
        _spin = Pick(-Rotation, Rotation);
        // The sign is drawn apart from the strength, so neither axis gets a speed between
        // -MinForce and MinForce.
        if (random.NextSingle() < 0.5f) _speed.X = -_speed.X;
        if (random.NextSingle() < 0.5f) _speed.Y = -_speed.Y;
        _start = obj.Theatre.Time;

        float Pick(float from, float to) => from + (to - from) * random.NextSingle();
    }

    /// <summary>Moves the object by one step. Returns false when the time is over.</summary>
    public bool Step(SceneObject obj)
    {
        _scale *= ScaleRate;
        // Gravity is damped along with the speed, which limits the fall: with 0.01 and 0.8 the
        // vertical speed settles at -0.04, as (-0.04 - 0.01) * 0.8 = -0.04.
        _speed = new Vector2(_speed.X, _speed.Y - Gravity) * StopRate;
        obj.Position += new Vector3(_speed, 0);
        obj.Rotation += _spin;
        // Replaces the scale the object had before the throw.
        obj.Scale = new(_scale);
        return obj.Theatre.Time - _start <= Duration;
    }
}

/// <summary>Throws its object away, and destroys it at the end.</summary>
public sealed class GravityFxUpdater : IFxUpdater
{
    public GravityFxUpdater() { }

    public GravityFxUpdater(float minForce, float maxForce, float gravity, float stopRate,
        float scaleRate, float rotation, float duration) =>
        Motion = new()
        {
            MinForce = minForce, MaxForce = maxForce, Gravity = gravity, StopRate = stopRate,
            ScaleRate = scaleRate, Rotation = rotation, Duration = duration,
        };

    public Fling Motion { get; init; } = new();

    public void Start(SceneObject obj) => Motion.Start(obj);

    public void Update(SceneObject obj)
    {
        if (!Motion.Step(obj)) obj.Destroy();
    }

    public void Stop(SceneObject obj) { }
}

/*
 * Simulates and draws many small pictures without giving each one a scene object. Particles sit in
 * one array whose first Count entries are alive, in no fixed order. Both the rate in OnUpdate and
 * calls of Burst add to it through Emit, which picks the random values once at birth. OnUpdate
 * then ages, moves and removes particles, and Paint only reads them.
 */
using Stage.Hosting;

namespace Stage;

/// <summary>Creates particles, either continuously or in bursts.</summary>
public sealed class Emitter(ParticleStyle style) : BoardGraphic
{
    struct Particle
    {
        public Picture Picture;
        public Vector2 Place, Speed;
        public float Age, Life, Size, Rotation, Spin;
    }

    readonly Picture[] _pictures = [.. style.Pictures.Select(Theatre.Current.Pictures.Get)];
    Particle[] _particles = new Particle[16];
    /// <summary>
    /// The fraction of a particle carried over to the next step. With steps of 1/60 second, a rate
    /// of 90 adds 1.5 per step, so one and two particles appear in turn.
    /// </summary>
    float _due;

    /// <summary>The number of new particles per second. If it is set to 0, the existing ones stay until the end of their life.</summary>
    public float Rate { get; set; } = style.Rate;

    public int Count { get; private set; }

    /// <summary>Whether the object is destroyed when there are no particles left.</summary>
    public bool IsDestroyedWhenDone { get; set; }

    public override Rect Bounds => default;

    public Emitter Burst(int count)
    {
        for (; count > 0; count--)
            Emit();
        return this;
    }

    internal override void CopyLook(SceneObject target) { }

    protected override void OnUpdate()
    {
        _due += Rate * Theatre.StepTime;
        for (; _due >= 1; _due--)
            Emit();
        // The drag is defined for a second, so a step needs its 60th root.
        var drag = style.Drag == 1 ? 1 : MathF.Pow(style.Drag, Theatre.StepTime);
        // Going backwards matters: the last particle, which fills the gap of a dead one, has
        // already been moved in this step. With five particles, if 2 dies, 4 takes its place and
        // isn't visited again.
        for (var i = Count - 1; i >= 0; i--)
        {
            ref var particle = ref _particles[i];
            particle.Age += Theatre.StepTime;
            if (particle.Age >= particle.Life)
            {
                particle = _particles[--Count];
                continue;
            }
            particle.Speed = (particle.Speed + style.Gravity * Theatre.StepTime) * drag;
            particle.Place += particle.Speed * Theatre.StepTime;
            particle.Rotation += particle.Spin * Theatre.StepTime;
        }
        // Without a rate, Burst has to come before the first update, or the object is destroyed
        // there.
        if (IsDestroyedWhenDone && Count == 0 && Rate <= 0) Object.Destroy();
    }

    protected internal override void Paint(Painter painter)
    {
        if (style.StaysBehind) painter.UseWorld();
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            // Stays below 1, because OnUpdate removes older particles, and Emit keeps Life above
            // zero for this division.
            var t = particle.Age / particle.Life;
            // The colour changes slowly at first, so that new particles are bright.
            var width = particle.Size * (1 + (style.Growth - 1) * t) / 2;
            var height = width * particle.Picture.Size.Y / particle.Picture.Size.X;
            var (sin, cos) = MathF.SinCos(particle.Rotation * (MathF.PI / 180));
            var (right, up) = (new Vector2(cos, sin) * width, new Vector2(-sin, cos) * height);
            painter.Quad(particle.Picture, Color.Lerp(style.Color, style.EndColor, t * t),
                particle.Place - right + up, particle.Place + right + up, particle.Place + right - up, particle.Place - right - up,
                new(0, 0), new(1, 0), new(1, 1), new(0, 1));
        }
    }

    void Emit()
    {
        if (_pictures.Length == 0) return;
        if (Count == _particles.Length) Array.Resize(ref _particles, Count * 2);
        var random = Theatre.Random;
        var (sin, cos) = MathF.SinCos(style.Direction.Pick(random) * (MathF.PI / 180));
        var place = style.Area * new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f);
        var speed = new Vector2(cos, sin) * style.Speed.Pick(random);
        var size = style.Size.Pick(random);
        // These particles are converted to world units once, so later movements of the object
        // don't affect them. Paint has to draw them in the world accordingly. A mirrored object
        // has a negative scale, which mustn't turn sizes negative.
        if (style.StaysBehind)
        {
            var factor = MathF.Abs(Object.WorldScale.X);
            (place, speed, size) = (Object.ToWorld(place), speed * factor, size * factor);
        }
        _particles[Count++] = new()
        {
            Picture = _pictures[random.Next(_pictures.Length)],
            Place = place,
            Speed = speed,
            Life = MathF.Max(Theatre.StepTime, style.Life.Pick(random)),
            Size = size,
            Rotation = style.Spin == default ? 0 : random.NextSingle() * 360,
            Spin = style.Spin.Pick(random),
        };
    }
}

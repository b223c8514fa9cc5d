/*
 * Keeps the looks of the board's particles as shared settings, which EffectTypeComponent hands to
 * an Emitter. The layout code uses styles with a Rate for effects that go on, and emits those
 * without one as a burst with a fixed count. Several styles are copies of another one made with
 * "with", so a change to Sparks, Smoke, Embers or Shards also reaches its copies, except in the
 * values they replace. Static fields are set from top to bottom, so a style has to stand below the
 * one it copies, or it would find that one still unset.
 */
namespace Tavrik.Game;

/// <summary>The particles of the board.</summary>
public static class EffectStyles
{
    /// <summary>
    /// Sets neither Color nor EndColor, because JuicyPop adds both in a copy for the colour of each
    /// food.
    /// </summary>
    public static readonly ParticleStyle Juice = new("Effects/Drop", "Effects/Splash")
    {
        Life = (0.3f, 0.6f), Speed = (1.6f, 4.2f), Gravity = new(0, -6), Drag = 0.15f,
        Size = (0.14f, 0.3f), Growth = 0.3f, Spin = (-200, 200),
    };

    public static readonly ParticleStyle Sparks = new("Effects/Spark")
    {
        Life = (0.25f, 0.5f), Speed = (2, 5), Drag = 0.05f, Size = (0.2f, 0.4f),
        Growth = 0.1f, Spin = (-180, 180), EndColor = Color.Transparent,
    };

    /// <summary>
    /// Takes Speed, Drag, Growth, Spin and the fading to transparent from Sparks, and lives up to
    /// 0.9 seconds instead of 0.5.
    /// </summary>
    public static readonly ParticleStyle Stars =
        Sparks with { Pictures = ["Effects/Star", "Effects/Spark"], Life = (0.4f, 0.9f), Size = (0.2f, 0.45f) };

    public static readonly ParticleStyle Puffs = new("Effects/Puff")
    {
        Life = (0.3f, 0.6f), Speed = (0.3f, 1.2f), Drag = 0.1f, Size = (0.25f, 0.5f), Growth = 1.6f, Spin = (-60, 60),
        Color = Color.White with { A = 0.7f }, EndColor = Color.Transparent,
    };

    public static readonly ParticleStyle Smoke = new("Effects/Puff")
    {
        Rate = 3, Life = (0.8f, 1.4f), Speed = (0.4f, 0.8f), Direction = (75, 105),
        Size = (0.2f, 0.35f), Growth = 2, Area = new(0.5f, 0.1f),
        Color = Color.White with { A = 0.5f }, EndColor = Color.Transparent, Spin = (-30, 30),
    };

    /// <summary>
    /// Keeps the Rate of 3 from Smoke, so it goes on like smoke, and also its Direction, Area and
    /// half transparent white.
    /// </summary>
    public static readonly ParticleStyle Bubbles = Smoke with { Pictures = ["Effects/Light"], Size = (0.2f, 0.4f), Growth = 0.5f };

    /// <summary>
    /// Without a Rate, this is for bursts. Fuse is the copy that goes on, with a Rate of 26.
    /// </summary>
    public static readonly ParticleStyle Embers = new("Effects/Spark")
    {
        Life = (0.4f, 0.9f), Speed = (0.8f, 2.2f), Direction = (50, 130), Size = (0.1f, 0.25f), Growth = 0.2f, Area = new(0.8f, 0.8f),
        Color = Palette.Lantern, EndColor = Palette.Chilli with { A = 0 },
    };

    /// <summary>Sparks before an explosion.</summary>
    public static readonly ParticleStyle Fuse = Embers with { Rate = 26, Life = (0.25f, 0.55f), Size = (0.15f, 0.35f) };

    public static readonly ParticleStyle Shards = new("Effects/Shard")
    {
        Life = (0.4f, 0.8f), Speed = (1.5f, 4), Gravity = new(0, -10), Drag = 0.3f,
        Size = (0.14f, 0.32f), Growth = 0.6f, Spin = (-400, 400),
        EndColor = Color.Transparent,
    };

    /// <summary>
    /// Replaces the gravity of -10 with -3, so leaves sink more slowly than shards, but spin as
    /// fast.
    /// </summary>
    public static readonly ParticleStyle Leaves = Shards with { Pictures = ["Effects/Leaf"], Gravity = new(0, -3), Speed = (1, 3) };

    public static readonly ParticleStyle Wind = new("Effects/Trail")
    {
        Rate = 3, Life = (1.5f, 2), Speed = (5, 7), Direction = 180, Size = (0.8f, 1.8f), Growth = 1, Area = new(1, 0.7f),
        Color = Color.White with { A = 0.55f }, EndColor = Color.Transparent,
    };

    public static readonly ParticleStyle Confetti = new("Effects/Confetti1", "Effects/Confetti2", "Effects/Confetti3", "Effects/Confetti4")
    {
        Life = (1.6f, 3.2f), Speed = (8, 22), Direction = (60, 120), Gravity = new(0, -9), Drag = 0.35f, Size = (0.3f, 0.5f), Growth = 0.8f,
        Spin = (-400, 400), EndColor = Color.Transparent,
    };

    public static readonly ParticleStyle Trail = new("Effects/Spark")
    {
        Rate = 60, Life = (0.25f, 0.6f), Speed = (0, 0.4f), Size = (0.2f, 0.45f), Growth = 0.1f, StaysBehind = true,
        Color = Palette.Lantern, EndColor = Palette.Chilli with { A = 0 },
    };

    /// <summary>Lights of the night market behind the board.</summary>
    public static readonly ParticleStyle Lights = new("Effects/Light")
    {
        Rate = 1.5f, Life = (6, 12), Speed = (0.1f, 0.3f), Direction = (60, 120), Size = (0.5f, 1.6f), Growth = 0.6f, Area = new(10, 17.8f),
        Color = Color.White with { A = 0.5f }, EndColor = Color.Transparent,
    };
}

/*
 * Builds a page with a steaming pot over embers, a comet with a trail, and confetti that returns
 * at intervals. The styles with a Rate go to emitters that Show creates once. Confetti and pop
 * have no Rate and go through Burst, which creates a new emitter for each call. The Fingers
 * component on the page calls Burst wherever the pointer is pressed.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Shows continuous particles, bursts and a trail. A press anywhere creates sparks.</summary>
static class Sparks
{
    static readonly ParticleStyle _steam = new("Effects/Puff")
    {
        Rate = 7, Life = (1.2f, 2f), Speed = (0.5f, 0.9f), Direction = (80, 100), Size = (0.3f, 0.5f), Growth = 2.2f,
        Area = new(1.4f, 0.1f), Color = Color.White with { A = 0.5f }, EndColor = Color.Transparent, Spin = (-30, 30),
    };

    /// <summary>
    /// EndColor keeps the chilli tone and clears only the alpha, so the embers shift towards that
    /// colour while they fade.
    /// </summary>
    static readonly ParticleStyle _embers = new("Effects/Spark")
    {
        Rate = 22, Life = (0.6f, 1.3f), Speed = (1f, 2.4f), Direction = (70, 110), Size = (0.08f, 0.2f), Growth = 0.2f,
        Area = new(1.1f, 0.2f), Color = Palette.Lantern, EndColor = Palette.Chilli with { A = 0 },
    };

    static readonly ParticleStyle _confetti = new("Effects/Confetti1", "Effects/Confetti2", "Effects/Confetti3", "Effects/Confetti4")
    {
        Life = (1.5f, 2.6f), Speed = (5, 10), Direction = (55, 125), Gravity = new(0, -9), Drag = 0.35f, Size = (0.3f, 0.5f), Growth = 0.8f,
        Spin = (-400, 400), EndColor = Color.Transparent,
    };

    static readonly ParticleStyle _pop = new("Effects/Spark", "Effects/Star")
    {
        Life = (0.35f, 0.7f), Speed = (2, 5), Drag = 0.05f, Size = (0.15f, 0.4f),
        Growth = 0.1f, Spin = (-200, 200), EndColor = Color.Transparent,
    };

    /// <summary>
    /// StaysBehind leaves the particles where they were emitted; if they moved along with the
    /// comet, there would be no trail.
    /// </summary>
    static readonly ParticleStyle _trail = new("Effects/Spark")
    {
        Rate = 70, Life = (0.3f, 0.7f), Speed = (0, 0.4f), Size = (0.15f, 0.35f), Growth = 0.1f, StaysBehind = true,
        Color = Palette.Lantern, EndColor = Palette.Chilli with { A = 0 },
    };

    public static void Show()
    {
        var page = SamplePage.Show("Particles", Label("Press anywhere", 22, Palette.Paper).Bottom(40));

        // The empty parent carries the place of the whole group, and its children are placed
        // relative to it: the steam's 1.5 is at -4.2 + 1.5 = -2.7 in the scene. Moving the pot
        // therefore takes one change.
        var pot = new SceneObject("Pot") { Position = new(0, -4.2f, -1) };
        new SceneObject("Stove", pot) { Position = new(0, -0.75f, 0) }.Add(new Sprite("Home/Stove"));
        new SceneObject("Hotpot", pot) { Position = new(0, 0.6f, -0.1f) }.Add(new Sprite("Home/Hotpot"));
        new SceneObject("Steam", pot) { Position = new(0, 1.5f, -0.2f) }.Add(new Emitter(_steam));
        new SceneObject("Embers", pot) { Position = new(0, -1.1f, -0.2f) }.Add(new Emitter(_embers));

        var comet = new SceneObject("Comet") { Position = new(0, 2.2f, -2) };
        comet.Add(new Emitter(_trail));
        comet.Add(new Sprite("Effects/Star"));
        comet.Fly((o, t) =>
        {
            // The height swings twice as fast as x (3.4 against 1.7), which draws a figure eight
            // on its side. x stays within 3.6 of the middle, and y between 0.8 and 4.
            o.Position = new(MathF.Sin(t * 1.7f) * 3.6f, 2.4f + MathF.Sin(t * 3.4f) * 1.6f, -2);
            return false;
        });

        page.Every(2.5f, () => Burst(_confetti, new(0, -1, -3), 60));
        // The timer fires only after its first interval, so this burst opens the show.
        Burst(_confetti, new(0, -1, -3), 60);
        page.Add<Fingers>();
    }

    /// <summary>
    /// Each call leaves a new object in the scene. IsDestroyedWhenDone removes it after its
    /// particles are gone; otherwise the timer and the presses would pile them up.
    /// </summary>
    static void Burst(ParticleStyle style, Vector3 place, int count) =>
        new SceneObject("Burst") { Position = place }.Add(new Emitter(style) { IsDestroyedWhenDone = true, Order = 1 }).Burst(count);

    sealed class Fingers : Component
    {
        protected override void OnUpdate()
        {
            // The pointer gives x and y; -4 adds the depth, one step beyond the confetti at -3.
            if (Theatre.Pointer.WasPressed) Burst(_pop, new(Theatre.Pointer.World, -4), 24);
        }
    }
}

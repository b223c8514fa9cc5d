/*
 * Three arrows are created once and start hidden; StartEffect and StopEffect then only show or
 * hide them and control their colour motions. The pulse loops until StopEffect is called, so
 * whoever starts it also has to end it, as StrengthenComponent does after its EffectTime.
 */
namespace Tavrik;

/// <summary>Arrows that pulse red, one after the other, while a pet grows stronger.</summary>
public sealed class StrengthenEffect : Component
{
    const float PulseTime = 0.3f, Interval = 0.1f;

    public IReadOnlyList<Image> Strengthens { get; } =
        [.. Enumerable.Range(0, 3).Select(static _ => Image("Icons/LevelUpOff", 72, 72).Hidden())];

    /// <summary>
    /// The first arrow can stand for all three, because they are switched on and off together.
    /// </summary>
    public bool IsPlaying => Strengthens[0].Active;

    public void StartEffect()
    {
        foreach (var (i, arrow) in Strengthens.Index())
        {
            arrow.Active = true;
            // Ends a pulse that may still run and returns to white, so that a restart doesn't
            // begin from a half-red arrow.
            arrow.StopMotions(MotionKinds.Color);
            arrow.Color = Color.White;
            // The arrows begin after 0, 0.1 and 0.2 seconds, which makes the pulse wander along
            // the row.
            arrow.ColorTo(Palette.Chilli, PulseTime).Delay(i * Interval).Loop(repeat: Repeat.BackAndForth);
        }
    }

    public void StopEffect()
    {
        foreach (var arrow in Strengthens)
        {
            arrow.StopMotions(MotionKinds.Color);
            arrow.Active = false;
        }
    }

    protected override void Build() => Frame(240, 72, null, Row(12, [.. Strengthens]).Center());
}

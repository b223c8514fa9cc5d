/*
 * Fades an image out and back in an endless loop while it is shown; Show starts and stops it, and
 * repeating the same state does not restart the fade.
 */
namespace Tavrik;

/// <summary>A blinking light on something that the player can get now.</summary>
public sealed class BlinkingLight : Component
{
    Image _light = null!;

    public static BlinkingLight Create(string drawing)
    {
        var light = Make<BlinkingLight>();
        light._light.Key = drawing;
        return light;
    }

    public void Show(bool on)
    {
        if (Active == on) return;
        Active = on;
        _light.StopMotions(MotionKinds.Color);
        // A stopped fade may leave the light half transparent.
        _light.Object.Alpha = 1;
        if (on) _light.FadeTo(0, 0.5f, Ease.Linear).Loop(repeat: Repeat.BackAndForth);
    }

    protected override void Build()
    {
        Object.With(_light = Image().Fill());
        Active = false;
    }
}

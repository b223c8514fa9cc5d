namespace Tavrik;

/// <summary>Turns the rays behind something to celebrate.</summary>
public sealed class HaloEffect : Component
{
    public void Play()
    {
        Object.Active = true;
        EffectHelper.RotationEffect(Object, true);
    }

    public void Stop()
    {
        EffectHelper.RotationEffect(Object, false);
        Object.Active = false;
    }
}

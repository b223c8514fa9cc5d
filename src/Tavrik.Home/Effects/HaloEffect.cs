namespace Tavrik;

/// <summary>Shows and turns the rays behind something that is celebrated.</summary>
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

namespace Tavrik;

/// <summary>
/// A black screen for scripts. <see cref="FadeIn"/> hides the game behind it, and <see cref="FadeOut"/> shows the game again.
/// </summary>
public sealed class BlackFadeScreen : VuzBehaviour
{
    const int Order = 90;

    Image _image = null!;

    public void FadeIn(float duration) => Fade(0, 1, duration);
    public void FadeOut(float duration) => Fade(1, 0, duration).Then(() => Active = false);

    protected override void Build()
    {
        _image = PageCover(1);
        Object.With(Page("BlackFade", Order, _image));
        Active = false;
    }

    Motion Fade(float from, float to, float duration)
    {
        Active = true;
        _image.StopMotions(MotionKinds.Color);
        _image.Color = _image.Color with { A = from };
        return _image.AlphaTo(to, duration).Ease(Ease.Linear);
    }
}

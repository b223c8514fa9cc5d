namespace Tavrik;

partial class PopUpWindowComponent
{
    const float SmallSize = 0.8f;

    /// <summary>The time in which the window grows to its full size, in seconds.</summary>
    public float OpenWindowDuration { get; init; } = 0.3f;

    /// <summary>
    /// The time for closing, in seconds. The page brightens immediately, and the window disappears within the first third.
    /// </summary>
    public float CloseWindowDuration { get; init; } = 0.15f;

    void AnimateOpening()
    {
        _body.StopMotions(MotionKinds.All);
        _body.Scale = new(SmallSize);
        _body.Alpha = 0;
        _body.ScaleTo(1, OpenWindowDuration, Ease.OutBack);
        _body.FadeTo(1, OpenWindowDuration / 3);
        _mask.StopMotions(MotionKinds.All);
        _mask.Color = Palette.Night with { A = 0 };
        _mask.AlphaTo(MaskTransparent ? 0 : Dimming, OpenWindowDuration / 2);
    }

    void AnimateClosing()
    {
        _mask.Active = false;
        _body.StopMotions(MotionKinds.All);
        _body.FadeTo(0, CloseWindowDuration * 0.3f);
        _body.ScaleTo(SmallSize, CloseWindowDuration * 0.3f, Ease.Linear).Then(() => Active = _isClosing = false);
    }
}

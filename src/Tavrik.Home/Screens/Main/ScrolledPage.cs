namespace Tavrik;

/// <summary>Long content that the player can scroll. When the player lets go during a drag, it scrolls on for a moment.</summary>
public abstract class ScrolledPage : Component
{
    const float WheelStep = 60, SlowDown = 0.93f, Standstill = 0.05f;

    float _pointerFrom, _pageFrom, _speed;
    Action? _arrived;

    public bool CanMove { get; set; } = true;

    /// <summary>How far the content is scrolled. The value is limited to the length of the content.</summary>
    public abstract float Offset { get; set; }

    /// <summary>Lets the content scroll on automatically, more and more slowly. The speed is in units per step.</summary>
    public void SetSpeed(float speed) => _speed = speed;

    public void PageMouseDown(float pointer) => (_pointerFrom, _pageFrom) = (pointer, Offset);
    public void PageMoveUpdate(float pointer) => Offset = _pageFrom + pointer - _pointerFrom;

    /// <summary>Scrolls with the wheel or the remaining speed. Called in each step without a press or a drag.</summary>
    public void PageUpdate(float wheel)
    {
        if (!CanMove) return;
        if (wheel != 0)
        {
            StopScrolling();
            Offset -= wheel * WheelStep;
        }
        if (_speed == 0) return;
        Offset += _speed;
        _speed *= SlowDown;
        if (MathF.Abs(_speed) < Standstill) _speed = 0;
    }

    /// <summary>Scrolls to an offset. The callback is called at the end, even if the player interrupts this by scrolling.</summary>
    public void TweenToPosition(float offset, float duration, float delay = 0, Action? callback = null)
    {
        StopScrolling();
        _arrived = callback;
        if (duration > 0)
            this.Animate(Offset, offset, duration, value => Offset = value, Ease.InOutQuad).Delay(delay).Then(StopScrolling);
        else
        {
            Offset = offset;
            StopScrolling();
        }
    }

    public void StopScrolling()
    {
        _speed = 0;
        this.StopMotions(MotionKinds.Value);
        var arrived = _arrived;
        _arrived = null;
        arrived?.Invoke();
    }
}

namespace Tavrik;

/// <summary>Something long that is scrolled up and down, with the finger or the wheel. Let go in motion it coasts on.</summary>
public abstract class ScrolledPage : Component
{
    const float WheelStep = 60, SlowDown = 0.93f, Standstill = 0.05f;

    float _pointerFrom, _pageFrom, _speed;
    Action? _arrived;

    public bool CanMove { get; set; } = true;

    /// <summary>How far it is scrolled from its beginning, no further than to its end.</summary>
    public abstract float Offset { get; set; }

    /// <summary>In units a step.</summary>
    public void SetSpeed(float speed) => _speed = speed;

    public void PageMouseDown(float pointer) => (_pointerFrom, _pageFrom) = (pointer, Offset);
    public void PageMoveUpdate(float pointer) => Offset = _pageFrom + pointer - _pointerFrom;

    /// <summary>Coasts on, or follows the wheel.</summary>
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

    /// <summary>Scrolls to an offset by itself. Whoever waits for that goes on, too, when the player scrolls elsewhere.</summary>
    public void TweenToPosition(float offset, float duration, float delay = 0, Action? callback = null)
    {
        StopScrolling();
        _arrived = callback;
        if (duration > 0) this.Animate(Offset, offset, duration, value => Offset = value, Ease.InOutQuad).Delay(delay).Then(StopScrolling);
        else
        {
            Offset = offset;
            StopScrolling();
        }
    }

    public void StopScrolling()
    {
        _speed = 0;
        this.StopMotions(Channel.Value);
        var arrived = _arrived;
        _arrived = null;
        arrived?.Invoke();
    }
}

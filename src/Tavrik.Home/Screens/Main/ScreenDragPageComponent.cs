using static Stage.Widgets;

namespace Tavrik;

/// <summary>One page of the main screen. A long one is scrolled by the pager that holds it, with the finger or the wheel.</summary>
public sealed class ScreenDragPageComponent : Component
{
    const float WheelStep = 60, SlowDown = 0.93f, Standstill = 0.05f;

    SceneObject _content = null!;
    float _pointerFrom, _contentFrom, _speed;

    /// <summary>A page move has ended on this page.</summary>
    public event Action? PageFocus;

    public bool CanMove { get; set; } = true;

    /// <summary>What the page shows, from its top.</summary>
    public static ScreenDragPageComponent Of(SceneObject content)
    {
        var page = new SceneObject(content.Name) { Size = new(PageWidth, PageHeight) }.Add(new ScreenDragPageComponent());
        page._content = content;
        page.Object.With(content.Top());
        return page;
    }

    /// <summary>How far it is scrolled from its top.</summary>
    public float Offset
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, MaxY);
            _content.Top(-field);
        }
    }

    /// <summary>The offset at which its end is seen.</summary>
    public float MaxY => MathF.Max(0, _content.Height - PageHeight);

    public void ResetPosition()
    {
        if (!CanMove) return;
        _speed = 0;
        Offset = 0;
    }

    public void SetSpeed(float speed) => _speed = speed;

    public void PageMouseDown(float pointer) => (_pointerFrom, _contentFrom) = (pointer, Offset);
    public void PageMoveUpdate(float pointer) => Offset = _contentFrom + pointer - _pointerFrom;

    /// <summary>Coasts on, or follows the wheel.</summary>
    public void PageUpdate(float wheel)
    {
        if (!CanMove) return;
        if (wheel != 0) Offset -= wheel * WheelStep;
        if (_speed == 0) return;
        Offset += _speed;
        _speed *= SlowDown;
        if (MathF.Abs(_speed) < Standstill) _speed = 0;
    }

    public void TweenToPosition(float offset, float duration, float delay, Action? callback)
    {
        this.StopMotions(Channel.Value);
        this.Animate(Offset, offset, duration, value => Offset = value, Ease.InOutQuad).Delay(delay).Then(() => callback?.Invoke());
    }

    public void OnPageFocus() => PageFocus?.Invoke();
}

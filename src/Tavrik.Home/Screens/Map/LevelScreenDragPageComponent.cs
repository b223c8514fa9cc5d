namespace Tavrik;

/// <summary>Something long that <see cref="LevelScreenDragComponent"/> scrolls up and down: the map, or the list of levels.</summary>
public sealed class LevelScreenDragPageComponent : Component
{
    const float Standstill = 0.001f;

    float _pressedAt, _pressedY, _speed, _speedReduce;

    /// <summary>Where it lies when its beginning is seen.</summary>
    public float InitialY { get; private set; }

    /// <summary>How far it has been scrolled up.</summary>
    public float Offset => Object.Y - InitialY;

    public bool CanMove { get; set; } = true;

    /// <summary>Where it lies when its end is seen, above its place at the beginning or below.</summary>
    public float MaxY { get; set; }

    public float GetYPosition() => Object.Y;

    /// <summary>Moves it no further than to its ends.</summary>
    public void SetYPosition(float y) => Object.Y = Clamp(y);

    public void TweenToYPosition(float y, float duration)
    {
        this.StopMotions();
        _speed = 0;
        if (duration > 0) this.MoveY(Clamp(y), duration, Ease.InOutQuad);
        else SetYPosition(y);
    }

    public void SetSpeed(float speed, float reduce) => (_speed, _speedReduce) = (speed, MathF.Abs(reduce));

    public void PageMouseDown(float pointer) => (_pressedAt, _pressedY) = (pointer, Object.Y);
    public void PageMoveUpdate(float pointer) => SetYPosition(_pressedY + pointer - _pressedAt);

    /// <summary>Coasts on, a little slower in each step.</summary>
    public void PageUpdate()
    {
        if (_speed == 0) return;
        SetYPosition(Object.Y + _speed);
        _speed *= _speedReduce;
        if (MathF.Abs(_speed) < Standstill) _speed = 0;
    }

    float Clamp(float y) => Math.Clamp(y, MathF.Min(InitialY, MaxY), MathF.Max(InitialY, MaxY));

    protected override void OnCreate() => MaxY = InitialY = Object.Y;
}

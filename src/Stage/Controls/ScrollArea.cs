namespace Stage;

/// <summary>
/// Shows a part of a longer content, which the user can drag or scroll with the wheel. The visible part is as large as
/// the object's box.
/// </summary>
public sealed class ScrollArea : Control
{
    const float WheelStep = 60;
    const float Friction = 0.94f;

    float _speed;
    float _dragged;

    /// <summary>
    /// The object that is scrolled. It starts at the upper edge of the area, or at the left edge if the area is horizontal.
    /// </summary>
    public SceneObject? Content { get; internal set; }

    public bool IsHorizontal { get; init; }

    /// <summary>The distance from the start of the content, in interface units.</summary>
    public float Offset
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, MaxOffset);
            Place();
        }
    }

    /// <summary>The largest offset, which shows the end of the content.</summary>
    public float MaxOffset =>
        Content == null ? 0 : MathF.Max(0, IsHorizontal ? Content.Width - Object.Width : Content.Height - Object.Height);

    internal override bool TakesDrags => true;

    internal void ScrollBy(float notches)
    {
        _speed = 0;
        Offset -= notches * WheelStep;
    }

    protected override void OnPress() => _speed = 0;

    protected override void OnDrag(Vector2 way)
    {
        var factor = Object.WorldScale;
        _dragged += IsHorizontal ? -way.X / factor.X : way.Y / factor.Y;
    }

    protected override void OnUpdate()
    {
        if (IsHeld) _speed = _speed * 0.4f + _dragged * 0.6f;
        else _speed *= Friction;
        var move = IsHeld ? _dragged : _speed;
        _dragged = 0;
        if (MathF.Abs(_speed) < 0.05f) _speed = 0;
        // If the content has become shorter, the old offset may be too large.
        if (move != 0 || Offset > MaxOffset) Offset += move;
        else Place();
    }

    void Place()
    {
        if (Content is not { } content) return;
        var box = Object.Box;
        content.Position = IsHorizontal
            ? new(box.Left - content.Box.Left - Offset, box.Center.Y - content.Box.Center.Y, content.Z)
            : new(box.Center.X - content.Box.Center.X, box.Top - content.Box.Top + Offset, content.Z);
    }
}

/*
 * Turns the pointer's position into a value, and the value back into the position of the knob. A
 * press or a drag calls FollowPointer, which sets Value; the setter rounds, limits and stores it,
 * then calls Place and raises Changed. FollowPointer and Place both keep the knob's centre half a
 * knob away from the ends, so they must change together.
 */
namespace Stage;

/// <summary>A knob on a track, which sets a value between two limits.</summary>
public sealed class Slider : Control
{
    Image _fill = null!;
    Image _knob = null!;

    /// <summary>Raised with the new value when the user or code changes it.</summary>
    public event Action<float>? Changed;

    public float Min { get; init; }
    public float Max { get; init; } = 1;

    /// <summary>The distance between two possible values, or 0 if all values are possible.</summary>
    public float Step { get; init; }

    public float Value
    {
        get;
        set
        {
            // Steps count from Min, and the limits apply after rounding: with Min 0, Max 11 and
            // Step 4, 11 rounds to 12 and ends as 11.
            if (Step > 0) value = Min + MathF.Round((value - Min) / Step) * Step;
            value = Math.Clamp(value, Min, Max);
            if (field == value) return;
            field = value;
            Place();
            Raise(Changed, value);
        }
    }

    internal override bool TakesDrags => true;

    protected override void Build()
    {
        var track = Widgets.Image(Skin.SliderTrack.Picture);
        track.CatchesPointer = true;
        _fill = Widgets.Image(Skin.SliderFill.Picture);
        _knob = Widgets.Image(Skin.SliderKnob.Picture);
        _knob.CatchesPointer = true;
        Object.Size = new(200, _knob.Object.Height);
        Object.With(track.FillWidth(), _fill.Left(3), _knob);
        Place();
    }

    protected override void OnPress()
    {
        _knob.ScaleTo(1.15f, 0.1f, Ease.OutBack);
        FollowPointer();
    }

    protected override void OnDrag(Vector2 way) => FollowPointer();

    protected override void LookChanged()
    {
        if (!IsHeld) _knob.ScaleTo(1, 0.15f);
    }

    void FollowPointer()
    {
        var box = Object.Box;
        var margin = _knob.Object.Width / 2;
        var x = Object.ToLocal(Theatre.Pointer.World).X;
        // With a box of 200 and a knob of 40, a pointer 100 from the left gives (100 - 20) / 160,
        // the middle. The lower limit of 1 prevents a division by zero when the box is no wider
        // than the knob.
        Value = Min + (x - box.Left - margin) / MathF.Max(1, box.Width - 2 * margin) * (Max - Min);
    }

    void Place()
    {
        var share = Max > Min ? (Value - Min) / (Max - Min) : 0;
        var margin = _knob.Object.Width / 2;
        // The offset runs from +margin at share 0 to -margin at share 1.
        _knob.Pin(Pin.At(share, 0.5f, margin * (1 - 2 * share)), Pin.Middle());
        _fill.Object.PinX = Pin.Stretch(3, -margin * (1 - 2 * share), 0, share);
    }
}

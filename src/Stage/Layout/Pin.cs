namespace Stage;

/// <summary>
/// Connects a box with its parent's box along one axis, which starts at the left or at the bottom. Either a point of
/// the box is fixed to a point of the parent, or both edges follow the parent's.
/// </summary>
public readonly record struct Pin
{
    internal bool IsSet { get; private init; }
    bool IsStretched { get; init; }

    /// <summary>The points of the parent that the box is fixed to, as fractions of its size.</summary>
    float From { get; init; }
    float To { get; init; }

    /// <summary>The point of the box that is fixed to the parent, as a fraction of the box's size.</summary>
    float Self { get; init; }

    float Low { get; init; }
    float High { get; init; }

    /// <summary>
    /// Puts the point <paramref name="self"/> of the box at the point <paramref name="parent"/> of the parent, plus an
    /// offset. Both points are fractions from 0 to 1.
    /// </summary>
    public static Pin At(float parent, float self, float offset = 0) => new() { IsSet = true, From = parent, Self = self, Low = offset };

    /// <summary>Puts the left or lower edge at that of the parent, plus an offset.</summary>
    public static Pin Start(float offset = 0) => At(0, 0, offset);
    public static Pin Middle(float offset = 0) => At(0.5f, 0.5f, offset);
    public static Pin End(float offset = 0) => At(1, 1, -offset);

    /// <summary>
    /// Fixes the edges to the points <paramref name="from"/> and <paramref name="to"/> of the parent, with margins inside.
    /// </summary>
    public static Pin Stretch(float low = 0, float high = 0, float from = 0, float to = 1) =>
        new() { IsSet = true, IsStretched = true, Low = low, High = high, From = from, To = to };

    /// <summary>Calculates the size of the box and the position of its pivot.</summary>
    internal (float Size, float Place) Resolve(float parentLow, float parentSize, float size, float pivot)
    {
        if (!IsStretched) return (size, parentLow + From * parentSize + Low + (pivot - Self) * size);
        var low = parentLow + From * parentSize + Low;
        var stretched = MathF.Max(0, parentLow + To * parentSize - High - low);
        return (stretched, low + pivot * stretched);
    }
}

namespace Stage;

/// <summary>
/// How a box stands in its parent's box along one axis, measured from the left or from the bottom. Either a point of the box lies
/// at a point of the parent, or both its edges follow the parent's.
/// </summary>
public readonly record struct Pin
{
    bool IsSet { get; init; }
    bool IsStretched { get; init; }

    /// <summary>Fractions of the parent.</summary>
    float From { get; init; }
    float To { get; init; }

    /// <summary>Fraction of the box that lies there.</summary>
    float Self { get; init; }

    float Low { get; init; }
    float High { get; init; }

    internal bool Exists => IsSet;

    /// <summary>
    /// Puts the box's point <paramref name="self"/> at the parent's point <paramref name="parent"/> (0 to 1 each), moved by an offset.
    /// </summary>
    public static Pin At(float parent, float self, float offset = 0) => new() { IsSet = true, From = parent, Self = self, Low = offset };

    /// <summary>Low edges together.</summary>
    public static Pin Start(float offset = 0) => At(0, 0, offset);
    public static Pin Middle(float offset = 0) => At(0.5f, 0.5f, offset);
    public static Pin End(float offset = 0) => At(1, 1, -offset);

    /// <summary>Both edges follow the parent's points <paramref name="from"/> and <paramref name="to"/>, with margins inside.</summary>
    public static Pin Stretch(float low = 0, float high = 0, float from = 0, float to = 1) =>
        new() { IsSet = true, IsStretched = true, Low = low, High = high, From = from, To = to };

    /// <summary>The size it gives the box, and the place of the box's pivot.</summary>
    internal (float Size, float Place) Resolve(float parentLow, float parentSize, float size, float pivot)
    {
        if (!IsStretched)
            return (size, parentLow + From * parentSize + Low + (pivot - Self) * size);
        var low = parentLow + From * parentSize + Low;
        var stretched = MathF.Max(0, parentLow + To * parentSize - High - low);
        return (stretched, low + pivot * stretched);
    }
}

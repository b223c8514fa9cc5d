namespace Halvex.Collections;

/// <summary>A value for a range of whole numbers. Both limits belong to the range.</summary>
public sealed class RangeGroup<T>(T value, int lowValue, int highValue)
{
    public T Value { get; set; } = value;
    public int LowValue { get; } = lowValue;
    public int HighValue { get; } = highValue;

    /// <summary>Returns 1 if the range is above the number, -1 if it is below the number, and 0 if it contains the number.</summary>
    public int CompareTo(int number) => number < LowValue ? 1 : number > HighValue ? -1 : 0;

    public override string ToString() => $"Low:{LowValue} High:{HighValue} Value:{Value}";
}

/// <summary>
/// Finds values by ranges of whole numbers. Define all ranges of a collection either by their low values or by their
/// high values. The other end then follows from the neighbouring range.
/// </summary>
public sealed class RangeCollection<T>
{
    readonly List<RangeGroup<T>> _groups = [];

    public int Count => _groups.Count;
    public RangeGroup<T> this[int index] => _groups[index];
    public IEnumerable<RangeGroup<T>> RangeGroups => _groups.Pass();
    public IEnumerable<T> Values => _groups.Select(group => group.Value);

    public int IndexOf(RangeGroup<T> group) => _groups.IndexOf(group);
    public void Clear() => _groups.Clear();

    public int FindIndex(int number)
    {
        var (low, high) = (0, _groups.Count - 1);
        while (low <= high)
        {
            var middle = (low + high) / 2;
            var order = _groups[middle].CompareTo(number);
            if (order == 0) return middle;
            if (order < 0) low = middle + 1;
            else high = middle - 1;
        }
        return -1;
    }

    public RangeGroup<T>? FindRangeGroup(int number) => FindIndex(number) is >= 0 and var index ? _groups[index] : null;
    public T? FindValue(int number) => FindRangeGroup(number) is { } group ? group.Value : default;

    public void AddByLowValue(int lowValue, T value) => AddByLowValue(lowValue, value, replace: false);

    /// <summary>Adds a range. If one already starts at this value, it gets the new value.</summary>
    public RangeGroup<T> GetOrAddByLowValue(int lowValue, T value) => AddByLowValue(lowValue, value, replace: true);

    public void AddByHighValue(int highValue, T value) => AddByHighValue(highValue, value, replace: false);

    /// <summary>Adds a range. If one already ends at this value, it gets the new value.</summary>
    public RangeGroup<T> GetOrAddByHighValue(int highValue, T value) => AddByHighValue(highValue, value, replace: true);

    RangeGroup<T> AddByLowValue(int low, T value, bool replace)
    {
        var index = FindIndex(low);
        // A number outside all ranges has to be below them, because the last range has no upper limit.
        if (index < 0) return Insert(0, new RangeGroup<T>(value, low, Count == 0 ? int.MaxValue : _groups[0].LowValue - 1));

        var old = _groups[index];
        if (old.LowValue == low) return Replace(old, value, replace, "Low value exist : ", low);
        _groups[index] = new RangeGroup<T>(old.Value, old.LowValue, low - 1);
        return Insert(index + 1, new RangeGroup<T>(value, low, old.HighValue));
    }

    RangeGroup<T> AddByHighValue(int high, T value, bool replace)
    {
        var index = FindIndex(high);
        // A number outside all ranges has to be above them, because the first range has no lower limit.
        if (index < 0)
            return Insert(Count, new RangeGroup<T>(value, Count == 0 ? int.MinValue : _groups[^1].HighValue + 1, high));

        var old = _groups[index];
        if (old.HighValue == high) return Replace(old, value, replace, "High value exist : ", high);
        _groups[index] = new RangeGroup<T>(old.Value, high + 1, old.HighValue);
        return Insert(index, new RangeGroup<T>(value, old.LowValue, high));
    }

    RangeGroup<T> Insert(int index, RangeGroup<T> group)
    {
        _groups.Insert(index, group);
        return group;
    }

    static RangeGroup<T> Replace(RangeGroup<T> group, T value, bool replace, string message, int number)
    {
        if (!replace) throw new InvalidOperationException(message + number);
        group.Value = value;
        return group;
    }
}

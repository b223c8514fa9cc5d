using Halvex.Collections;

namespace Halvex;

// Methods for lists, stacks and ranges.
public static partial class CollectionExtensions
{
    public static T? GetValueOrDefault<T>(this IList<T> list, int index) => index >= 0 && index < list.Count ? list[index] : default;

    public static int IndexOf<T>(this IList<T> list, Func<T, bool> predicate)
    {
        for (var i = 0; i < list.Count; i++)
            if (predicate(list[i])) return i;
        return -1;
    }

    /// <summary>Inserts an item in front of the first greater one, and behind all equal ones.</summary>
    public static void InsertSorted<T>(this IList<T> list, T item, Comparison<T> compare)
    {
        var index = list.IndexOf(other => compare(item, other) < 0);
        list.Insert(index < 0 ? list.Count : index, item);
    }

    public static bool ElementEquals<T>(this IList<T>? list, IList<T>? other) => list != null && other != null && list.SequenceEqual(other);

    public static void AddRange<T>(this ICollection<T> collection, IEnumerable<T>? other)
    {
        foreach (var item in other ?? []) collection.Add(item);
    }

    public static T PopOrCreate<T>(this Stack<T> stack, Func<T> creation) => stack.TryPop(out var item) ? item : creation();

    public static T? GetItemSafe<T>(this RangeCollection<T> collection, int index) =>
        index >= 0 && index < collection.Count ? collection[index].Value : default;

    /// <summary>Returns the value at an index. Outside the collection, returns the first or the last value.</summary>
    public static T? GetItemMinMax<T>(this RangeCollection<T> collection, int index) =>
        collection.Count == 0 ? default : collection[Math.Clamp(index, 0, collection.Count - 1)].Value;

    /// <summary>
    /// Returns the index of the range that contains a number. Numbers outside all ranges belong to the first or the
    /// last range. An empty collection returns -1.
    /// </summary>
    public static int FindIndexMinMax<T>(this RangeCollection<T> collection, int number)
    {
        if (collection.Count == 0) return -1;
        if (number <= collection[0].HighValue) return 0;
        return number >= collection[^1].LowValue ? collection.Count - 1 : collection.FindIndex(number);
    }
}

namespace Halvex;

/// <summary>Methods for lists and arrays that can be null or shorter than expected.</summary>
public static partial class ArrayHelper
{
    /// <summary>Returns the item at an index, or the default value if there is none.</summary>
    public static T? GetListItemSafe<T>(this IList<T>? list, int index) =>
        list != null && index >= 0 && index < list.Count ? list[index] : default;

    /// <summary>
    /// Returns the item at an index. Outside the list, returns the nearest item, so that a level beyond the end of a
    /// table uses the last row.
    /// </summary>
    public static T? GetListItemMinMax<T>(this IList<T>? list, int index) =>
        list == null || list.Count == 0 ? default : list[Math.Clamp(index, 0, list.Count - 1)];

    /// <inheritdoc cref="GetListItemSafe"/>
    public static T? GetArrayItemSafe<T>(this T[]? ary, int index) => GetListItemSafe(ary, index);

    /// <inheritdoc cref="GetListItemMinMax"/>
    public static T? GetArrayItemMinMax<T>(this T[]? ary, int index) => GetListItemMinMax(ary, index);

    /// <summary>Appends default values until the list has at least <paramref name="size"/> items.</summary>
    public static void EnsureListSize<T>(this IList<T?> list, int size)
    {
        while (list.Count < size) list.Add(default);
    }

    public static bool ArrayEquals<T>(T[]? aryA, T[]? aryB) => aryA == aryB || CollectionExtensions.ElementEquals(aryA, aryB);

    /// <summary>Returns those of the first <paramref name="count"/> items that meet the condition.</summary>
    public static IEnumerable<T> TakeSafe<T>(this IList<T> source, int count, Func<T, bool>? condition = null) =>
        source.Take(count).Where(condition ?? (_ => true));

    /// <summary>Returns those of the last <paramref name="count"/> items that meet the condition, starting with the last one.</summary>
    public static IEnumerable<T> TakeLastSafe<T>(this IList<T> source, int count, Func<T, bool>? condition = null) =>
        source.TakeLast(count).Reverse().Where(condition ?? (_ => true));

    public static IEnumerable<T> ExceptHashSet<T>(this IEnumerable<T> source, HashSet<T> except) =>
        source.Where(item => !except.Contains(item));

    /// <summary>Returns the number of pages. An empty list has one page.</summary>
    public static int GetPageCount(int totalItemCount, int pageItemCount) =>
        totalItemCount == 0 || pageItemCount == 0 ? 1 : (totalItemCount - 1) / pageItemCount + 1;

    public static IEnumerable<T> GetPagedItems<T>(this IList<T> list, int pageIndex, int pageItemCount)
    {
        var start = pageIndex * pageItemCount;
        return start < 0 ? [] : list.Skip(start).Take(pageItemCount);
    }

    /// <summary>Returns a random item. An empty list returns the default value, and no random number is drawn.</summary>
    public static T? GetRandomListItem<T>(this IList<T> list, Random rnd) => list.Count == 0 ? default : list[rnd.Next(list.Count)];

    /// <inheritdoc cref="GetRandomListItem{T}(IList{T}, Random)"/>
    public static T? GetRandomListItem<T>(this Random rnd, IList<T> list) => list.GetRandomListItem(rnd);

    /// <inheritdoc cref="GetRandomListItem{T}(IList{T}, Random)"/>
    public static T? GetRandomArrayItem<T>(this T[] list, Random rnd) => list.GetRandomListItem(rnd);

    /// <inheritdoc cref="GetRandomListItem{T}(IList{T}, Random)"/>
    public static T? GetRandomArrayItem<T>(this Random rnd, T[] list) => list.GetRandomListItem(rnd);
}

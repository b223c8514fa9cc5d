using System.Collections;
using System.Runtime.CompilerServices;

namespace Halvex;

// Variants for lists with an unknown type of items, as in scripts and tools, and for lists that are only known as an
// IList. The compiler prefers the typed methods if the type is known.
partial class ArrayHelper
{
    /// <inheritdoc cref="GetListItemSafe{T}"/>
    [OverloadResolutionPriority(-1)]
    public static object? GetListItemSafe(this IList? list, int index) =>
        list != null && index >= 0 && index < list.Count ? list[index] : null;

    /// <inheritdoc cref="GetListItemMinMax{T}"/>
    [OverloadResolutionPriority(-1)]
    public static object? GetListItemMinMax(this IList? list, int index) =>
        list == null || list.Count == 0 ? null : list[Math.Clamp(index, 0, list.Count - 1)];

    /// <inheritdoc cref="GetListItemSafe{T}"/>
    [OverloadResolutionPriority(-1)]
    public static object? GetArrayItemSafe(this Array? ary, int index) => GetListItemSafe((IList?)ary, index);

    /// <inheritdoc cref="GetListItemMinMax{T}"/>
    [OverloadResolutionPriority(-1)]
    public static object? GetArrayItemMinMax(this Array? ary, int index) => GetListItemMinMax((IList?)ary, index);

    /// <summary>Appends nulls until the list has at least <paramref name="size"/> items.</summary>
    [OverloadResolutionPriority(-1)]
    public static void EnsureListSize(this IList list, int size)
    {
        while (list.Count < size) list.Add(null);
    }

    /// <inheritdoc cref="GetListItemSafe{T}"/>
    public static T? GetIListItemSafe<T>(this IList<T>? list, int index) => list.GetListItemSafe(index);

    /// <inheritdoc cref="GetListItemMinMax{T}"/>
    public static T? GetIListItemMinMax<T>(this IList<T>? list, int index) => list.GetListItemMinMax(index);

    /// <inheritdoc cref="EnsureListSize{T}"/>
    public static void EnsureIListSize<T>(this IList<T?> list, int size) => list.EnsureListSize(size);
}

/*
 * Copies, deep-clones and compares the list fields of records, reusing the target list where there
 * is one.
 */
namespace Halvex;

/// <summary>The operations for lists that the generated code calls. Null counts as an empty list.</summary>
public static class RecordLists
{
    public static List<T> Copy<T>(List<T>? source, List<T>? target)
    {
        // The target is cleared before the source is read, so the two must be different lists.
        target ??= [];
        target.Clear();
        if (source != null) target.AddRange(source);
        return target;
    }

    public static List<T> Clone<T>(List<T>? source, List<T>? target, bool autoNew, Func<object?, object?, bool, T> clone)
    {
        target ??= [];
        target.Clear();
        if (source == null) return target;
        foreach (var item in source) target.Add(clone(item, null, autoNew));
        return target;
    }

    public static bool Equal<T>(List<T>? a, List<T>? b, Func<T, T, bool> equal)
    {
        // Null and empty both count as 0, so they are equal and the loop never touches a null
        // list.
        var count = a?.Count ?? 0;
        if (count != (b?.Count ?? 0)) return false;
        for (var i = 0; i < count; i++)
            if (!equal(a![i], b![i])) return false;
        return true;
    }
}

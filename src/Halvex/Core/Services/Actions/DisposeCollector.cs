namespace Halvex;

/// <summary>
/// A collection of handles that are released together. <c>collector += handle</c> creates the collector if it is null,
/// and <c>-=</c> returns null when it becomes empty.
/// </summary>
public sealed class DisposeCollector : IDisposable
{
    readonly List<object> _list = [];

    public static DisposeCollector? operator +(DisposeCollector? collector, object? item)
    {
        if (item == null) return collector;
        collector ??= new DisposeCollector();
        collector._list.Add(item);
        return collector;
    }

    public static DisposeCollector? operator +(DisposeCollector? collector, IEnumerable<object?>? items)
    {
        if (items == null) return collector;
        collector ??= new DisposeCollector();
        collector._list.AddRange(items.OfType<object>());
        return collector;
    }

    public static DisposeCollector? operator -(DisposeCollector? collector, object? item)
    {
        if (item != null) collector?._list.Remove(item);
        return collector?._list.Count > 0 ? collector : null;
    }

    public static DisposeCollector? operator -(DisposeCollector? collector, IEnumerable<object?>? items)
    {
        foreach (var item in items ?? [])
            if (item != null) collector?._list.Remove(item);
        return collector?._list.Count > 0 ? collector : null;
    }

    /// <summary>Releases all handles in the order in which they were added. After that, the collector can be used again.</summary>
    public void Dispose()
    {
        object[] items = [.. _list];
        _list.Clear();
        foreach (var item in items) Guard.Run(Release, item);
    }

    static void Release(object item)
    {
        if (item is Object obj) obj.Destroy();
        else (item as IDisposable)?.Dispose();
    }
}

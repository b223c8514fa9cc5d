/*
 * Carries out one operation per call on a list, chosen by the visitor's Mode. Values go through
 * the visitor's Sync method, which receives the current item and returns the one to store; when
 * reading, the returned value is ignored. SyncGenericIList changes the list directly, with
 * optional checks and callbacks, and SyncIList is its untyped entry. SyncListOperation leaves the
 * storage to the list itself.
 */
namespace Halvex.Synchonizing;

// Lets visitors read and change lists.
partial class SyncExtensions
{
    /// <inheritdoc cref="SyncGenericIList"/>
    public static void SyncIList(this IIndexSync sync, IList<object?> list, Type elementType, Predicate<object?>? check = null,
        Func<object?>? createNew = null, Action<object?>? added = null, Action<object?>? removed = null)
    {
        ArgumentNullException.ThrowIfNull(sync);
        ArgumentNullException.ThrowIfNull(list);
        ArgumentNullException.ThrowIfNull(elementType);
        // T is object here, so the items' real type is known only from elementType.
        sync.SyncGenericIList(list, elementType, check, createNew, added, removed);
    }

    /// <summary>Carries out a visitor's operation on a list.</summary>
    /// <param name="check">Whether an item is accepted. Other items are ignored.</param>
    /// <param name="createNew">Creates a new item. By default, it has the element type.</param>
    /// <param name="added">Called for each item that was added.</param>
    /// <param name="removed">Called for each item that is removed.</param>
    public static void SyncGenericIList<T>(this IIndexSync sync, IList<T?> list, Type? elementType = null, Predicate<T?>? check = null,
        Func<T?>? createNew = null, Action<T?>? added = null, Action<T?>? removed = null)
    {
        ArgumentNullException.ThrowIfNull(sync);
        ArgumentNullException.ThrowIfNull(list);
        var index = sync.Index;
        switch (sync.Mode)
        {
            case SyncMode.RequestElementType:
                sync.Sync(0, elementType ?? typeof(T));
                break;
            case SyncMode.Get or SyncMode.GetAll:
                sync.SyncGenericIListReadOnly(list);
                break;
            case SyncMode.Set:
                var old = list.GetValueOrDefault(index);
                var value = sync.Sync(index, old);
                // A rejected value leaves the list untouched, and neither callback runs.
                if (check?.Invoke(value) == false) break;
                // The old item is reported while it is still in the list. Then defaults fill the
                // list up to the index: with 2 items and index 4, three are added, and the last is
                // overwritten.
                if (old != null) removed?.Invoke(old);
                while (list.Count <= index) list.Add(default);
                list[index] = value;
                added?.Invoke(value);
                break;
            case SyncMode.SetAll:
                if (removed != null) list.Foreach(removed);
                list.Clear();
                // Items are read at i but appended at the end, so rejected ones leave no gap: if
                // the second of three is rejected, the third is read at 2 and inserted at 1.
                for (var i = 0; i < sync.Count; i++) Insert(i, list.Count);
                break;
            case SyncMode.Insert:
                Insert(index, index);
                break;
            case SyncMode.RemoveAt:
                if (list.GetValueOrDefault(index) is { } item) removed?.Invoke(item);
                list.RemoveAt(index);
                break;
            case SyncMode.CreateNew:
                // The new object is only handed to the visitor; the list stays as it is.
                sync.Sync(0, createNew == null ? Create<T>(elementType) : createNew());
                break;
        }

        void Insert(int from, int to)
        {
            var item = sync.Sync<T?>(from, default);
            // Without a check, this compares null with false, so the item is accepted.
            if (check?.Invoke(item) == false) return;
            list.Insert(to, item);
            added?.Invoke(item);
        }
    }

    /// <summary>Shows the items to a visitor, but ignores all changes.</summary>
    public static void SyncGenericIListReadOnly<T>(this IIndexSync sync, IList<T?> list)
    {
        ArgumentNullException.ThrowIfNull(sync);
        ArgumentNullException.ThrowIfNull(list);
        for (var i = 0; i < list.Count; i++)
            if (sync.IsGetterOf(i)) sync.Sync(i, list[i]);
    }

    /// <summary>Lets a list carry out a visitor's operation itself.</summary>
    public static void SyncListOperation(this IIndexSync sync, IIndexSyncOperation list)
    {
        ArgumentNullException.ThrowIfNull(sync);
        ArgumentNullException.ThrowIfNull(list);
        var index = sync.Index;
        switch (sync.Mode)
        {
            case SyncMode.RequestElementType:
                sync.Sync(0, list.GetElementType(sync));
                break;
            case SyncMode.Get or SyncMode.GetAll:
                for (var i = 0; i < list.Count(sync); i++)
                    if (sync.IsGetterOf(i)) sync.Sync(i, list.GetItem(sync, i));
                break;
            case SyncMode.Set:
                // The index is passed on without padding, so GetItem and SetItem must handle one
                // past the end themselves.
                list.SetItem(sync, index, sync.Sync(index, list.GetItem(sync, index)));
                break;
            case SyncMode.SetAll:
                list.Clear(sync);
                // Each item keeps index i, so an Insert that drops items must cope with later
                // indexes past its count.
                for (var i = 0; i < sync.Count; i++) list.Insert(sync, i, sync.Sync<object?>(i, null));
                break;
            case SyncMode.Insert:
                list.Insert(sync, index, sync.Sync<object?>(index, null));
                break;
            case SyncMode.RemoveAt:
                list.RemoveAt(sync, index);
                break;
            case SyncMode.CreateNew:
                sync.Sync(0, list.CreateNew(sync));
                break;
        }
    }

    /// <summary>
    /// A class needs a public parameterless constructor. String has none, so it is a case of its
    /// own. The result must also fit T, or the cast throws.
    /// </summary>
    static T? Create<T>(Type? elementType)
    {
        var type = elementType ?? typeof(T);
        return type == typeof(string) ? (T)(object)"" : (T?)Activator.CreateInstance(type);
    }
}

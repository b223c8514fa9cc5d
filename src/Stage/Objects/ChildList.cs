namespace Stage;

/// <summary>
/// The children that an object had when the list was requested. The list stays the same during a loop, even if children
/// are added, moved or destroyed.
/// </summary>
public readonly struct ChildList
{
    readonly SceneObject[] _items;

    internal ChildList(SceneObject[] items, int count)
    {
        _items = items;
        Count = count;
    }

    public int Count { get; }

    public SceneObject this[int index] => index < Count ? _items[index] : throw new ArgumentOutOfRangeException(nameof(index));

    public Enumerator GetEnumerator() => new(_items, Count);

    /// <summary>Skips children that have been destroyed since the list was requested.</summary>
    public struct Enumerator(SceneObject[] items, int count)
    {
        int _index = -1;

        public readonly SceneObject Current => items[_index];

        public bool MoveNext()
        {
            while (++_index < count)
                if (!items[_index].IsDestroyed) return true;
            return false;
        }
    }
}

namespace Stage;

/// <summary>The children of an object as they were when asked for. Walking it is safe whatever happens to them meanwhile.</summary>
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

    /// <summary>Passes over those that were destroyed since.</summary>
    public struct Enumerator(SceneObject[] items, int count)
    {
        int _index = -1;

        public readonly SceneObject Current => items[_index];

        public bool MoveNext()
        {
            while (++_index < count)
                if (!items[_index].IsDestroyed)
                    return true;
            return false;
        }
    }
}

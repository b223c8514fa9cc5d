namespace Stage;

/// <summary>The children of an object as they were when asked for. Walking it is safe whatever happens to them meanwhile.</summary>
public readonly struct ChildList
{
    readonly SceneObject[] items;

    internal ChildList(SceneObject[] items, int count)
    {
        this.items = items;
        Count = count;
    }

    public int Count { get; }

    public SceneObject this[int index] => index < Count ? items[index] : throw new ArgumentOutOfRangeException(nameof(index));

    public Enumerator GetEnumerator() => new(items, Count);

    /// <summary>Passes over those that were destroyed since.</summary>
    public struct Enumerator(SceneObject[] items, int count)
    {
        int index = -1;

        public readonly SceneObject Current => items[index];

        public bool MoveNext()
        {
            while (++index < count)
                if (!items[index].IsDestroyed)
                    return true;
            return false;
        }
    }
}

namespace Halvex;

/// <summary>Objects for reuse, the last recycled first. Whoever recycles one has emptied it.</summary>
public sealed class Pool<T> where T : new()
{
    readonly Stack<T> _pool = [];

    public T Get() => _pool.TryPop(out var value) ? value : new T();
    public void Recycle(T value) => _pool.Push(value);
}

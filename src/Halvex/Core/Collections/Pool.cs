namespace Halvex;

/// <summary>A pool of objects for reuse. Objects have to be cleared before they are recycled.</summary>
public sealed class Pool<T> where T : new()
{
    readonly Stack<T> _pool = [];

    public T Get() => _pool.TryPop(out var value) ? value : new T();
    public void Recycle(T value) => _pool.Push(value);
}

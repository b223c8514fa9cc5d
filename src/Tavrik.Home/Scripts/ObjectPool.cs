namespace Halvex.Extensions;

/// <summary>
/// A pool of objects for reuse. Override <see cref="OnCreate"/> to prepare an object before each use, and
/// <see cref="OnRecycle"/> to clear it afterwards.
/// </summary>
/// <param name="creation">Creates an object when the pool is empty.</param>
public class ObjectPool<T>(Func<T?> creation) where T : class
{
    readonly Func<T?> _creation = creation ?? throw new ArgumentNullException(nameof(creation));
    readonly Stack<T> _pool = [];

    /// <summary>Creates a pool that only returns recycled objects.</summary>
    public ObjectPool() : this(static () => null) { }

    /// <summary>How many objects the pool keeps at most. With 0, there is no limit.</summary>
    public int MaxSize { get; set; }

    public T? GetObject()
    {
        var obj = _pool.TryPop(out var used) ? used : _creation();
        if (obj != null) OnCreate(obj);
        return obj;
    }

    /// <summary>Takes back an object. Returns false if the pool is full.</summary>
    public bool Recycle(T obj)
    {
        ArgumentNullException.ThrowIfNull(obj);
        if (MaxSize > 0 && _pool.Count >= MaxSize) return false;
        _pool.Push(obj);
        OnRecycle(obj);
        return true;
    }

    protected virtual void OnCreate(T obj) { }
    protected virtual void OnRecycle(T obj) { }
}

namespace Halvex.Vuz.VirtualDom;

partial class VuzTree
{
    /// <summary>Stores a value and tells the listeners of exactly this path, also when it equals the old one.</summary>
    public void SetData(VuzPath path, object? value)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSet?.Invoke(this, new(path, value));
        EnsureNode(path).SetData(value);
    }

    /// <summary>Stores a record or a list together with all that is in it, each part at its own path below.</summary>
    public void SetDataDeep(VuzPath path, object? value)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSet?.Invoke(this, new(path, value));
        EnsureNode(path).SetDataDeep(value);
    }

    /// <summary>Stores a value where there is none yet.</summary>
    public void SetDefaultData(VuzPath path, object? value)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSet?.Invoke(this, new(path, value));
        EnsureNode(path).SetDefaultData(value);
    }

    /// <summary>Stores a value in the next step; may be called from any thread.</summary>
    public void SetDataQueued(VuzPath path, object? value) => QueuedAction.Do(() => SetData(path, value));

    /// <summary>
    /// Lets reads of the path call a getter and writes a setter; with neither, the path holds a value of its own again.
    /// Nobody is told of a write then: call <see cref="UpdateData"/> or map the paths that the getter depends on.
    /// </summary>
    public IDisposable SetComputedData<T>(VuzPath path, Func<T>? getter, Action<T>? setter = null)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSetComputed?.Invoke(this, new(path));
        return EnsureNode(path).SetComputed(getter == null && setter == null ? null : new ComputedData<T>(getter, setter));
    }

    /// <summary>The value at the path, or null.</summary>
    public object? GetData(VuzPath path)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathGet?.Invoke(this, new(path));
        return GetNode(path)?.GetData();
    }

    /// <summary>The value at the path when it is a T, else the default of T: numbers aren't converted.</summary>
    public T? GetData<T>(VuzPath path) => GetData(path) is T value ? value : default;

    /// <summary>Tells the listeners the path's current value again.</summary>
    public void UpdateData(VuzPath path)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathUpdate?.Invoke(this, new(path));
        GetNode(path)?.UpdateData();
    }
}

namespace Halvex.Vuz.VirtualDom;

partial class VuzTree
{
    /// <summary>Stores a value and notifies the listeners of exactly this path, even if the value is the same as before.</summary>
    public void SetData(VuzPath path, object? value)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSet?.Invoke(this, new(path, value));
        EnsureNode(path).SetData(value);
    }

    /// <summary>Stores a record or a list, and each of its parts at a path of its own below this one.</summary>
    public void SetDataDeep(VuzPath path, object? value)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSet?.Invoke(this, new(path, value));
        EnsureNode(path).SetDataDeep(value);
    }

    /// <summary>Stores a value if there is none yet.</summary>
    public void SetDefaultData(VuzPath path, object? value)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSet?.Invoke(this, new(path, value));
        EnsureNode(path).SetDefaultData(value);
    }

    /// <summary>Queues the write for the main thread. Can be called from any thread.</summary>
    public void SetDataQueued(VuzPath path, object? value) => QueuedAction.Do(() => SetData(path, value));

    /// <summary>
    /// Replaces the value at a path by a getter, a setter or both. If both are null, the path stores a value again.
    /// Writing doesn't notify the listeners: call <see cref="UpdateData"/>, or use <see cref="AddMappingsFrom"/> for
    /// the paths on which the getter depends.
    /// </summary>
    public IDisposable SetComputedData<T>(VuzPath path, Func<T>? getter, Action<T>? setter = null)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathSetComputed?.Invoke(this, new(path));
        return EnsureNode(path).SetComputed(getter == null && setter == null ? null : new ComputedData<T>(getter, setter));
    }

    /// <summary>Returns the value at a path, or null if there is none.</summary>
    public object? GetData(VuzPath path)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathGet?.Invoke(this, new(path));
        return GetNode(path)?.GetData();
    }

    /// <summary>
    /// Returns the value at a path if it is a <typeparamref name="T"/>, otherwise the default value. Numbers aren't converted.
    /// </summary>
    public T? GetData<T>(VuzPath path) => GetData(path) is T value ? value : default;

    /// <summary>Sends the current value of a path to its listeners again.</summary>
    public void UpdateData(VuzPath path)
    {
        ArgumentNullException.ThrowIfNull(path);
        PathUpdate?.Invoke(this, new(path));
        GetNode(path)?.UpdateData();
    }
}

namespace Halvex.Vuz.VirtualDom;

partial class VuzTree
{
    /// <summary>
    /// Adds a listener for the values of type <typeparamref name="T"/> at exactly this path. Dispose the handle to remove it.
    /// </summary>
    public IVuzHandle AddDataListener<T>(VuzPath path, Action<T> callback, string? tag = null) =>
        Add(path, new VuzNodeDataListener<T>(callback), tag);

    /// <summary>
    /// Adds a listener for the actions at exactly this path that have values of exactly these types. Dispose the handle
    /// to remove it.
    /// </summary>
    public IDisposable AddActionListener(VuzPath path, Action callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener(callback), tag);

    public IDisposable AddActionListener<T>(VuzPath path, Action<T> callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener<T>(callback), tag);

    public IDisposable AddActionListener<T1, T2>(VuzPath path, Action<T1, T2> callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener<T1, T2>(callback), tag);

    public IDisposable AddActionListener<T1, T2, T3>(VuzPath path, Action<T1, T2, T3> callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener<T1, T2, T3>(callback), tag);

    /// <summary>Removes the newest listener with this callback. Use this if you don't have its handle.</summary>
    public bool RemoveListener<T>(VuzPath path, Action<T> callback) => RemoveDelegateListener(path, callback);

    /// <inheritdoc cref="RemoveListener{T}"/>
    public bool RemoveDelegateListener(VuzPath path, Delegate callback)
    {
        ArgumentNullException.ThrowIfNull(path);
        return GetListener(path)?.RemoveListener(callback) ?? false;
    }

    /// <summary>
    /// Removes all listeners with a tag and returns their number. Paths without a node are skipped, for example those
    /// that are only used for actions.
    /// </summary>
    public int RemoveListenersByTag(string? tag) => RootNode.RemoveListenersByTagDeep(tag);

    /// <summary>Whenever something happens at the path, sends the current value of each target to the target's listeners again.</summary>
    public void AddMappings(VuzPath path, params IEnumerable<VuzPath?> targets)
    {
        var listeners = EnsureListener(path);
        foreach (var target in targets)
            if (target != null) listeners.AddMapping(target);
    }

    /// <summary>Whenever something happens at one of the sources, sends the target's current value to its listeners again.</summary>
    public void AddMappingsFrom(VuzPath target, params IEnumerable<VuzPath?> sources)
    {
        ArgumentNullException.ThrowIfNull(target);
        foreach (var source in sources)
            if (source != null) EnsureListener(source).AddMapping(target);
    }

    public VuzNodeListenerSet? GetListener(VuzPath path) => _listeners.GetValueOrDefault(path);

    public VuzNodeListenerSet EnsureListener(VuzPath path)
    {
        ArgumentNullException.ThrowIfNull(path);
        if (_listeners.TryGetValue(path, out var listeners)) return listeners;
        _listeners.Add(path, listeners = new(this, path));
        GetNode(path)?.Attach(listeners);
        return listeners;
    }

    T Add<T>(VuzPath path, T listener, string? tag) where T : VuzNodeListener
    {
        listener.Tag = tag;
        return EnsureListener(path).Add(listener);
    }
}

namespace Halvex.Vuz.VirtualDom;

partial class VuzTree
{
    /// <summary>Listens to the values at exactly this path that are a T. Disposing the handle ends it.</summary>
    public IVuzHandle AddDataListener<T>(VuzPath path, Action<T> callback, string? tag = null) =>
        Add(path, new VuzNodeDataListener<T>(callback), tag);

    /// <summary>Listens to the actions at exactly this path that carry these types. Disposing the handle ends it.</summary>
    public IDisposable AddActionListener(VuzPath path, Action callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener(callback), tag);

    public IDisposable AddActionListener<T>(VuzPath path, Action<T> callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener<T>(callback), tag);

    public IDisposable AddActionListener<T1, T2>(VuzPath path, Action<T1, T2> callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener<T1, T2>(callback), tag);

    public IDisposable AddActionListener<T1, T2, T3>(VuzPath path, Action<T1, T2, T3> callback, string? tag = null) =>
        Add(path, new VuzNodeActionListener<T1, T2, T3>(callback), tag);

    /// <summary>Ends the latest listener with this callback; for whoever didn't keep its handle.</summary>
    public bool RemoveListener<T>(VuzPath path, Action<T> callback) => RemoveDelegateListener(path, callback);

    /// <inheritdoc cref="RemoveListener{T}"/>
    public bool RemoveDelegateListener(VuzPath path, Delegate callback)
    {
        ArgumentNullException.ThrowIfNull(path);
        return GetListener(path)?.RemoveListener(callback) ?? false;
    }

    /// <summary>Ends all listeners with this tag at paths that hold a value, and tells how many there were.</summary>
    public int RemoveListenersByTag(string? tag) => RootNode.RemoveListenersByTagDeep(tag);

    /// <summary>Whenever something happens at the path, the targets tell their own current values again.</summary>
    public void AddMappings(VuzPath path, params IEnumerable<VuzPath?> targets)
    {
        var listeners = EnsureListener(path);
        foreach (var target in targets)
            if (target != null) listeners.AddMapping(target);
    }

    /// <summary>Whenever something happens at one of the sources, the target tells its own current value again.</summary>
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

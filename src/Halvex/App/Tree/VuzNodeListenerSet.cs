namespace Halvex.Vuz.VirtualDom;

/// <summary>When a listener of a path is called.</summary>
public enum VuzStage { Before, Normal, After }

/// <summary>
/// All listeners of a path, in the order in which they were added. One removed while its stage is running is still called
/// by it, one added then is called the next time.
/// </summary>
public sealed class VuzNodeListenerSet(VuzTree tree, VuzPath path)
{
    static readonly ProcessValue<bool> _setNullWhenEmpty = new();

    ListenerList _before;
    ListenerList _normal;
    ListenerList _after;

    /// <summary>Gives back the memory of a stage that has lost its last listener.</summary>
    public static bool SetNullWhenEmtpy { get => _setNullWhenEmpty.Value; set => _setNullWhenEmpty.Value = value; }

    public VuzTree Tree => tree;
    public VuzPath Path => path;
    public int ListenerCount => _before.Count + _normal.Count + _after.Count;

    /// <summary>
    /// Adds a data listener. One in the first stage can keep the others from hearing, with a <see cref="VuzCancelException"/>.
    /// </summary>
    public IVuzHandle AddDataListener<T>(Action<T> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeDataListener<T>(callback), stage);

    /// <summary>Adds a listener of the actions without values.</summary>
    public IDisposable AddActionListener(Action callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener(callback), stage);

    public IDisposable AddActionListener<T>(Action<T> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener<T>(callback), stage);

    public IDisposable AddActionListener<T1, T2>(Action<T1, T2> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener<T1, T2>(callback), stage);

    public IDisposable AddActionListener<T1, T2, T3>(Action<T1, T2, T3> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener<T1, T2, T3>(callback), stage);

    /// <summary>Adds a listener that makes the target tell its value again; one is enough for each target.</summary>
    public VuzNodeListener AddMapping(VuzPath target)
    {
        ArgumentNullException.ThrowIfNull(target);
        foreach (var known in _normal.Items)
            if (known is VuzNodeMappingListener mapping && mapping.PathTo == target) return known;
        return Add(new VuzNodeMappingListener(target));
    }

    internal T Add<T>(T listener, VuzStage stage = VuzStage.Normal) where T : VuzNodeListener
    {
        listener.Node = this;
        Stage(stage).Add(listener);
        return listener;
    }

    internal void RemoveListener(VuzNodeListener listener)
    {
        if (!_normal.Remove(listener) && !_before.Remove(listener)) _after.Remove(listener);
    }

    /// <summary>Ends the latest listener with this callback; for whoever didn't keep its handle.</summary>
    public bool RemoveListener(Delegate? callback) => _normal.Remove(callback);

    /// <inheritdoc cref="RemoveListener(Delegate)"/>
    public bool RemoveBeforeListener(Delegate? callback) => _before.Remove(callback);

    /// <inheritdoc cref="RemoveListener(Delegate)"/>
    public bool RemoveAfterListener(Delegate? callback) => _after.Remove(callback);

    internal int RemoveByTag(string? tag) => _normal.RemoveByTag(tag) + _before.RemoveByTag(tag) + _after.RemoveByTag(tag);

    /// <summary>Dispatches a value. An exception in a listener stops the dispatch and reaches the writer.</summary>
    internal void DispatchData(object? value)
    {
        try
        {
            _before.Invoke(value);
        }
        catch (VuzCancelException)
        {
            return;
        }
        _normal.Invoke(value);
        _after.Invoke(value);
    }

    /// <summary>Dispatches an action. An exception in a listener is logged, and the others run.</summary>
    internal void DispatchAction(ActionArguments arguments)
    {
        try
        {
            _before.InvokeGuarded(arguments, mayCancel: true);
        }
        catch (VuzCancelException)
        {
            return;
        }
        _normal.InvokeGuarded(arguments);
        _after.InvokeGuarded(arguments);
    }

    ref ListenerList Stage(VuzStage stage)
    {
        switch (stage)
        {
            case VuzStage.Before: return ref _before;
            case VuzStage.After: return ref _after;
            default: return ref _normal;
        }
    }
}

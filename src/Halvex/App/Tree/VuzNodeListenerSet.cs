namespace Halvex.Vuz.VirtualDom;

/// <summary>The order in which the listeners of a path are called.</summary>
public enum VuzStage { Before, Normal, After }

/// <summary>
/// All listeners of a path, in the order in which they were added. Changes take effect after the current stage: until
/// then, removed listeners are still called, and new ones aren't.
/// </summary>
public sealed class VuzNodeListenerSet(VuzTree tree, VuzPath path)
{
    static readonly ResettableValue<bool> _setNullWhenEmpty = new();

    ListenerList _before;
    ListenerList _normal;
    ListenerList _after;

    /// <summary>Whether a stage releases its memory when the last listener is removed.</summary>
    public static bool SetNullWhenEmtpy { get => _setNullWhenEmpty.Value; set => _setNullWhenEmpty.Value = value; }

    public VuzTree Tree => tree;
    public VuzPath Path => path;
    public int ListenerCount => _before.Count + _normal.Count + _after.Count;

    /// <summary>
    /// Adds a listener for values. In the stage <see cref="VuzStage.Before"/>, it can throw a
    /// <see cref="VuzCancelException"/> so that the following listeners aren't called.
    /// </summary>
    public IVuzHandle AddDataListener<T>(Action<T> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeDataListener<T>(callback), stage);

    /// <summary>Adds a listener for actions without values.</summary>
    public IDisposable AddActionListener(Action callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener(callback), stage);

    public IDisposable AddActionListener<T>(Action<T> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener<T>(callback), stage);

    public IDisposable AddActionListener<T1, T2>(Action<T1, T2> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener<T1, T2>(callback), stage);

    public IDisposable AddActionListener<T1, T2, T3>(Action<T1, T2, T3> callback, VuzStage stage = VuzStage.Normal) =>
        Add(new VuzNodeActionListener<T1, T2, T3>(callback), stage);

    /// <summary>
    /// Adds a mapping: whenever something happens at this path, the target's current value is sent to its listeners
    /// again. Returns the existing mapping if there is one.
    /// </summary>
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

    /// <summary>
    /// Removes the newest listener with this callback from the stage <see cref="VuzStage.Normal"/>. Use this if you
    /// don't have its handle.
    /// </summary>
    public bool RemoveListener(Delegate? callback) => _normal.Remove(callback);

    /// <summary>Removes the newest listener with this callback from the stage <see cref="VuzStage.Before"/>.</summary>
    public bool RemoveBeforeListener(Delegate? callback) => _before.Remove(callback);

    /// <summary>Removes the newest listener with this callback from the stage <see cref="VuzStage.After"/>.</summary>
    public bool RemoveAfterListener(Delegate? callback) => _after.Remove(callback);

    internal int RemoveByTag(string? tag) => _normal.RemoveByTag(tag) + _before.RemoveByTag(tag) + _after.RemoveByTag(tag);

    /// <summary>
    /// Sends a value to the listeners. If one of them throws an exception, the rest aren't called and the exception
    /// reaches the caller.
    /// </summary>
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

    /// <summary>Sends an action to the listeners. Exceptions are logged, and the remaining listeners are still called.</summary>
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

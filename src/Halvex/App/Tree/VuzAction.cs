namespace Halvex.Vuz.VirtualDom;

/// <summary>An action at a path. Dispose the handles of its listeners when they are no longer needed.</summary>
public sealed class VuzAction(VuzTree tree, VuzPath path) : IVuzTreeInstance<ActionArgument>
{
    public VuzTree Tree => tree;
    public VuzPath Path => path;

    public void Invoke() => tree.DoAction(path);

    /// <summary>Queues the action for the main thread. Can be called from any thread.</summary>
    public void InvokeQueued() => tree.DoActionQueued(path);

    public IDisposable AddActionListener(Action callback, string? tag = null) => tree.AddActionListener(path, callback, tag);

    public override string ToString() => path.ToString();
}

/// <summary>An action with one value at a path.</summary>
public sealed class VuzAction<T>(VuzTree tree, VuzPath path) : IVuzTreeInstance<ActionArgument<T>>
{
    public VuzTree Tree => tree;
    public VuzPath Path => path;

    public void Invoke(T arg) => tree.DoAction(path, new ActionArgument<T>(arg));

    public IDisposable AddActionListener(Action<T> callback, string? tag = null) => tree.AddActionListener(path, callback, tag);

    public override string ToString() => path.ToString();
}

/// <summary>An action with two values at a path.</summary>
public sealed class VuzAction<T1, T2>(VuzTree tree, VuzPath path) : IVuzTreeInstance<ActionArgument<T1, T2>>
{
    public VuzTree Tree => tree;
    public VuzPath Path => path;

    public void Invoke(T1 arg1, T2 arg2) => tree.DoAction(path, new ActionArgument<T1, T2>(arg1, arg2));

    public IDisposable AddActionListener(Action<T1, T2> callback, string? tag = null) => tree.AddActionListener(path, callback, tag);

    public override string ToString() => path.ToString();
}

/// <summary>An action with three values at a path.</summary>
public sealed class VuzAction<T1, T2, T3>(VuzTree tree, VuzPath path) : IVuzTreeInstance<ActionArgument<T1, T2, T3>>
{
    public VuzTree Tree => tree;
    public VuzPath Path => path;

    public void Invoke(T1 arg1, T2 arg2, T3 arg3) => tree.DoAction(path, new ActionArgument<T1, T2, T3>(arg1, arg2, arg3));

    public IDisposable AddActionListener(Action<T1, T2, T3> callback, string? tag = null) => tree.AddActionListener(path, callback, tag);

    public override string ToString() => path.ToString();
}

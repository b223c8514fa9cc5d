using System.Runtime.CompilerServices;

namespace Halvex.Vuz.VirtualDom;

/// <summary>A listener at a path. Each call that adds a listener creates one, even for equal callbacks.</summary>
public abstract class VuzNodeListener : IDisposable
{
    /// <summary>The node it listens to; null once it was disposed.</summary>
    public VuzNodeListenerSet? Node { get; internal set; }

    /// <summary>Names a group of listeners that can be removed together.</summary>
    public string? Tag { get; internal set; }

    /// <summary>What is called, if somebody gave a callback.</summary>
    internal virtual Delegate? Callback => null;

    /// <summary>Takes whatever happens at the path and picks what it understands.</summary>
    internal abstract void Invoke(object? received);

    public void Dispose()
    {
        Node?.RemoveListener(this);
        Node = null;
    }
}

/// <summary>Receives values of type T.</summary>
sealed class VuzNodeDataListener<T>(Action<T> callback) : VuzNodeListener, IVuzHandle
{
    static readonly bool TakesNone = default(T) == null && !typeof(T).IsInterface;

    readonly Action<T> _callBack = callback ?? throw new ArgumentNullException(nameof(callback));

    internal override Delegate Callback => _callBack;

    internal override void Invoke(object? received)
    {
        if (received is T value) _callBack(value);
        else if (received == null && TakesNone) _callBack(default!);
    }

    public IVuzHandle Push()
    {
        if (Node != null) _callBack(Node.Tree.GetData<T>(Node.Path)!);
        return this;
    }
}

/// <summary>Makes another path tell its value again whenever something happens at this one.</summary>
sealed class VuzNodeMappingListener(VuzPath pathTo) : VuzNodeListener
{
    public VuzPath PathTo => pathTo;

    internal override void Invoke(object? received)
    {
        // Paths that are mapped in a ring end in an error, not in the end of the process.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        Node?.Tree.UpdateData(pathTo);
    }
}

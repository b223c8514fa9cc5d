using System.Runtime.CompilerServices;

namespace Halvex.Vuz.VirtualDom;

/// <summary>A listener at a path. Each registration creates a new one, even if the callback is the same.</summary>
public abstract class VuzNodeListener : IDisposable
{
    /// <summary>The listeners of the path, or null after <see cref="Dispose"/>.</summary>
    public VuzNodeListenerSet? Node { get; internal set; }

    /// <summary>The name of a group of listeners that can be removed together.</summary>
    public string? Tag { get; internal set; }

    /// <summary>The callback, or null if the listener has none.</summary>
    internal virtual Delegate? Callback => null;

    /// <summary>Called with every value and every action's arguments. Ignores everything that the listener isn't interested in.</summary>
    internal abstract void Invoke(object? received);

    public void Dispose()
    {
        Node?.RemoveListener(this);
        Node = null;
    }
}

/// <summary>Receives all values of type T. Null is only received if T is a class or a nullable value type.</summary>
sealed class VuzNodeDataListener<T>(Action<T> callback) : VuzNodeListener, IVuzHandle
{
    static readonly bool _acceptsNull = default(T) == null && !typeof(T).IsInterface;

    readonly Action<T> _callBack = callback ?? throw new ArgumentNullException(nameof(callback));

    internal override Delegate Callback => _callBack;

    internal override void Invoke(object? received)
    {
        if (received is T value) _callBack(value);
        else if (received == null && _acceptsNull) _callBack(default!);
    }

    public IVuzHandle Push()
    {
        if (Node != null) _callBack(Node.Tree.GetData<T>(Node.Path)!);
        return this;
    }
}

/// <summary>Notifies the listeners of another path whenever something happens at this one.</summary>
sealed class VuzNodeMappingListener(VuzPath pathTo) : VuzNodeListener
{
    public VuzPath PathTo => pathTo;

    internal override void Invoke(object? received)
    {
        // If paths are mapped in a circle, this throws an exception. A stack overflow would end the process.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        Node?.Tree.UpdateData(pathTo);
    }
}

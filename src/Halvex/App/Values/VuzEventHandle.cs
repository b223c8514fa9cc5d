namespace Halvex.Vuz;

/// <summary>An event to which others can subscribe.</summary>
public interface IVuzEvent
{
    void AddListener(Action? callback);
    void RemoveListener(Action? callback);
}

/// <summary>An event with a value, to which others can subscribe.</summary>
public interface IVuzEvent<out T>
{
    void AddListener(Action<T>? callback);
    void RemoveListener(Action<T>? callback);
}

/// <summary>An event that its owner raises.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public sealed class VuzEventHandle : IVuzEvent
{
    Action? _action;

    public void AddListener(Action? callback) => _action += callback;
    public void RemoveListener(Action? callback) => _action -= callback;
    public void Invoke() => _action?.Invoke();
}

/// <summary>An event with a value that its owner raises.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public sealed class VuzEventHandle<T> : IVuzEvent<T>
{
    Action<T>? _action;

    public void AddListener(Action<T>? callback) => _action += callback;
    public void RemoveListener(Action<T>? callback) => _action -= callback;
    public void Invoke(T value) => _action?.Invoke(value);

    /// <summary>Raises the event. If a listener throws an exception, it is logged and the remaining listeners are still called.</summary>
    public void InvokeGuarded(T value) => Guard.Raise(_action, value);
}

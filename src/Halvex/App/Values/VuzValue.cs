namespace Halvex.Vuz;

/// <summary>A value whose changes can be observed.</summary>
public interface IVuzValue<out T>
{
    T Value { get; }
    void AddListener(Action<T>? callback);
    void RemoveListener(Action<T>? callback);
}

/// <summary>An observable value outside the tree. Listeners are notified of every write, even if the value is the same as before.</summary>
public sealed class VuzValue<T>(T value) : IVuzValue<T>
{
    Action<T>? _callBack;

    public T Value
    {
        get;
        set
        {
            field = value;
            _callBack?.Invoke(value);
        }
    } = value;

    public void AddListener(Action<T>? callback) => _callBack += callback;
    public void RemoveListener(Action<T>? callback) => _callBack -= callback;
}

namespace Halvex.Vuz;

/// <summary>A value that can be watched.</summary>
public interface IVuzValue<out T>
{
    T Value { get; }
    void AddListener(Action<T>? callback);
    void RemoveListener(Action<T>? callback);
}

/// <summary>An observable value outside the tree. Every write is told, also one of an equal value.</summary>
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

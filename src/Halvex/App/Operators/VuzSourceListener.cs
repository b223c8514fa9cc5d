namespace Halvex.Vuz.Operators;

/// <summary>The beginning of a chain: passes on what comes from outside.</summary>
public abstract class VuzSourceListener<T> : IVuzListener<T>
{
    Action<T>? _callBack;

    public IVuzHandle Subscribe(Action<T> callback)
    {
        _callBack += callback;
        return this;
    }

    public virtual IVuzHandle Push() => this;

    public void Dispose()
    {
        _callBack = null;
        Detach();
    }

    /// <summary>Unsubscribes from the source; can be called more than once.</summary>
    protected abstract void Detach();

    protected void HandleCallBack(T value) => _callBack?.Invoke(value);
}

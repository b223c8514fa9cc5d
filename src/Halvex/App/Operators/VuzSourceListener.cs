namespace Halvex.Vuz.Operators;

/// <summary>The first element of a chain, which passes on values from outside.</summary>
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

    /// <summary>Unsubscribes from the source. Can be called several times.</summary>
    protected abstract void Detach();

    protected void HandleCallBack(T value) => _callBack?.Invoke(value);
}

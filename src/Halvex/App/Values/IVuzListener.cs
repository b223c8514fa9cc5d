namespace Halvex.Vuz;

/// <summary>A subscription, which ends when this is disposed.</summary>
public interface IVuzHandle : IDisposable
{
    /// <summary>Delivers the current value now.</summary>
    IVuzHandle Push();
}

/// <summary>A source of values. The handle that <see cref="Subscribe"/> gives ends the whole chain, back to its source.</summary>
public interface IVuzListener<out T> : IVuzHandle
{
    IVuzHandle Subscribe(Action<T> callback);
}

/// <summary>A listener that never receives anything.</summary>
public sealed class EmptyVuzListener<T> : IVuzListener<T>
{
    public static readonly EmptyVuzListener<T> Empty = new();

    EmptyVuzListener() { }

    public IVuzHandle Subscribe(Action<T> callback) => this;
    public IVuzHandle Push() => this;
    public void Dispose() { }
}

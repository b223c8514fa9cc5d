namespace Halvex.Vuz;

/// <summary>The handle of a subscription. Dispose it to end the subscription.</summary>
public interface IVuzHandle : IDisposable
{
    /// <summary>Sends the current value immediately.</summary>
    IVuzHandle Push();
}

/// <summary>A source of values. The handle that <see cref="Subscribe"/> returns ends the whole chain, including its source.</summary>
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

namespace Halvex.Networking;

/// <summary>Applies a received message to the client's state, before anyone else sees the message.</summary>
public abstract class NetworkUpdater : Object, IExchangableObject
{
    private protected int _counter;

    /// <summary>How often it ran.</summary>
    public int Counter => _counter;

    public abstract Type ResultType { get; }

    /// <summary>The request is the one that a reply answers; a notification has none.</summary>
    public abstract void ExecuteUpdater(NetworkClient client, object? request, INetworkInfo resultInfo);

    public virtual void ExchangeProperty(IExchange exchange) { }
}

/// <summary>The updater of one type of message. Without an <c>Execute</c> of its own it does nothing.</summary>
public abstract class NetworkUpdater<T> : NetworkUpdater where T : class
{
    public override Type ResultType => typeof(T);

    public override string? GetName() => typeof(T).FullName;

    public override void ExecuteUpdater(NetworkClient client, object? request, INetworkInfo resultInfo)
    {
        Interlocked.Increment(ref _counter);
        Execute(client, request, (T)resultInfo.Body!, resultInfo);
    }

    public virtual void Execute(NetworkClient client, object? request, T result, INetworkInfo info) { }
}

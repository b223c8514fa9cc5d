namespace Halvex.Networking;

/// <summary>Applies a received message to the client's state before anything else handles the message.</summary>
public abstract class NetworkUpdater : Object, IExchangableObject
{
    private protected int _counter;

    /// <summary>How often the updater has run.</summary>
    public int Counter => _counter;

    public abstract Type ResultType { get; }

    /// <summary>Applies a message. If it is a reply, <paramref name="request"/> is the request that it answers, otherwise null.</summary>
    public abstract void ExecuteUpdater(NetworkClient client, object? request, INetworkInfo resultInfo);

    public virtual void ExchangeProperty(IExchange exchange) { }
}

/// <summary>The updater for one type of message. It does nothing unless <c>Execute</c> is overridden.</summary>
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

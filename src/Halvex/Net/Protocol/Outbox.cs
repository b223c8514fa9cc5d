namespace Halvex.Networking;

/// <summary>
/// Queues the requests of a channel, so that they don't fail while the channel is busy. The queue outlasts a lost
/// connection: the outbox closes with the connection, and its owner opens it again after the next login.
/// </summary>
/// <param name="once">Types of requests of which only one is queued at a time. Further calls share its reply.</param>
public sealed class Outbox(int channel, params Type[] once)
{
    const int Capacity = 300;

    // The first one may already have been sent.
    readonly List<QueuedRequest> _queue = [];
    QueuedRequest? _sent;

    public int Channel => channel;
    public bool IsOpen { get; private set; }

    public void Open()
    {
        IsOpen = true;
        SendNext();
    }

    /// <summary>Stops sending until the outbox is opened again. New requests are still queued.</summary>
    public void Close() => IsOpen = false;

    /// <summary>Empties the queue. All its futures fail.</summary>
    public void Clear()
    {
        var requests = _queue.ToArray();
        _queue.Clear();
        foreach (var queued in requests) queued.Fail(new(StatusCodes.ConnectionClosed));
    }

    internal IFuture<TResult> Send<TResult>(Type request, Func<IFuture<TResult>> send)
    {
        if (once.Contains(request) && _queue.Find(queued => queued.Request == request) is QueuedRequest<TResult> same)
            return same.Reply;
        if (_queue.Count == Capacity) return new ErrorFuture<TResult>(new(StatusCodes.ChannelNotIdle));
        var queued = new QueuedRequest<TResult>(this, request, send);
        _queue.Add(queued);
        SendNext();
        return queued.Reply;
    }

    void SendNext()
    {
        if (!IsOpen || _sent != null || _queue.Count == 0) return;
        _sent = _queue[0];
        _sent.Send();
    }

    void OnAnswered(QueuedRequest queued, Action complete)
    {
        _sent = null;
        _queue.Remove(queued);
        complete();
        SendNext();
    }

    void OnFailed(QueuedRequest queued, ErrorResult error)
    {
        if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) Close();
        else if (error.StatusCode != nameof(StatusCodes.ChannelNotIdle))
        {
            OnAnswered(queued, () => queued.Fail(error));
            return;
        }
        // The request keeps its place and is sent again later.
        _sent = null;
    }

    abstract class QueuedRequest(Type request)
    {
        public Type Request => request;
        public abstract void Send();
        public abstract void Fail(ErrorResult error);
    }

    sealed class QueuedRequest<TResult>(Outbox outbox, Type request, Func<IFuture<TResult>> send) : QueuedRequest(request)
    {
        public Future<TResult> Reply { get; } = new();

        public override void Send() => send()
            .OnResult(result => outbox.OnAnswered(this, () => Reply.SetResult(result)))
            .OnError(error => outbox.OnFailed(this, error));

        public override void Fail(ErrorResult error) => Reply.SetError(error);
    }
}

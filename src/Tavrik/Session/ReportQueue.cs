namespace Tavrik;

/// <summary>
/// Sends items to the server in their order, several with each request. They stay in the queue until the server has
/// received them, even if the connection is lost. If the server refuses a request, its items are sent one by one, and
/// only those that are refused again are dropped.
/// </summary>
/// <param name="canSend">Returns whether the server accepts requests at the moment.</param>
/// <param name="join">
/// Adds a new item to a waiting one if both are about the same thing, and returns whether they are. It is only called
/// when the queue is full. Without it, a full queue drops new items.
/// </param>
/// <param name="watch">
/// Called before items are sent, and returns a function for the case that the connection is lost before the reply. That
/// function returns whether the server has received the items, or null as long as this is unknown. Without it, the items
/// are sent again.
/// </param>
public sealed class ReportQueue<T>(Func<List<T>, IFuture> send, Func<bool> canSend, int batchSize = int.MaxValue,
    Func<T, T, bool>? join = null, Func<List<T>, Func<bool?>>? watch = null)
{
    const int Capacity = 300;
    static readonly TimeSpan _pause = TimeSpan.FromSeconds(1);

    readonly List<T> _items = [];
    // The items of the pending request, which are the first ones in the queue.
    List<T>? _sent;
    // Set if the connection was lost while the request was pending.
    Func<bool?>? _hasArrived;
    // How many of the first items were refused together. They are now sent one by one.
    int _refusedCount;
    DateTime _pauseStart;

    public int Count => _items.Count;

    // If the clock was set back, the pause ends, too.
    bool IsPausing => (LocalTime.UtcNow - _pauseStart).Duration() < _pause;

    public void Add(T item)
    {
        if (_items.Count >= Capacity)
        {
            if (join == null)
            {
                Logs.LogWarning("The server can't be told: " + RecordText.Of(item));
                return;
            }
            if (_items.Skip(_sent?.Count ?? 0).Any(waiting => join(waiting, item))) return;
        }
        _items.Add(item);
        Update();
    }

    public void Clear()
    {
        _items.Clear();
        _sent = null;
        _hasArrived = null;
        _refusedCount = 0;
    }

    /// <summary>Sends the next items, if that is possible now. Call this in every step of the stage.</summary>
    public void Update()
    {
        if (_items.Count == 0 || !canSend() || IsPausing) return;
        if (_hasArrived?.Invoke() is { } hasArrived)
        {
            _hasArrived = null;
            if (hasArrived)
            {
                OnAnswered(_sent!);
                return;
            }
            _sent = null;
        }
        if (_sent == null) SendBatch();
    }

    void SendBatch()
    {
        var batch = _items[..Math.Min(_items.Count, _refusedCount > 0 ? 1 : batchSize)];
        _sent = batch;
        var hasArrived = watch?.Invoke(batch) ?? (static () => false);
        send(batch).OnResult(_ => OnAnswered(batch)).OnError(error => OnFailed(batch, error, hasArrived));
    }

    void OnAnswered(List<T> batch)
    {
        // The queue was cleared for another player in the meantime.
        if (_sent != batch) return;
        _sent = null;
        _items.RemoveRange(0, batch.Count);
        _refusedCount = Math.Max(_refusedCount - 1, 0);
        Update();
    }

    void OnFailed(List<T> batch, ErrorResult error, Func<bool?> hasArrived)
    {
        if (_sent != batch) return;
        if (error.StatusCode is nameof(StatusCodes.ConnectionClosed) or nameof(StatusCodes.ChannelNotIdle)
            or nameof(StatusCodes.NotLoggedIn))
        {
            if (error.StatusCode == nameof(StatusCodes.ConnectionClosed)) _hasArrived = hasArrived;
            else _sent = null;
            _pauseStart = LocalTime.UtcNow;
        }
        else if (batch.Count > 1)
        {
            _sent = null;
            _refusedCount = batch.Count;
            Update();
        }
        else
        {
            Logs.LogWarning($"The server refuses {RecordText.Of(batch[0])}: {error.StatusCode}");
            OnAnswered(batch);
        }
    }
}

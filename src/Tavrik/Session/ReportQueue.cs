namespace Tavrik;

/// <summary>
/// Tells the server what it mustn't miss, in order and as many at a time as a request takes. What waits outlasts a lost
/// connection; what the server refuses is dropped, by itself and not with the others of its request.
/// </summary>
/// <param name="canSend">Whether the server would listen.</param>
/// <param name="join">Adds a new item to one that waits, if both are about the same. Without it a full queue drops what is new.</param>
public sealed class ReportQueue<T>(Func<List<T>, IFuture> send, Func<bool> canSend, int batchSize = int.MaxValue,
    Func<T, T, bool>? join = null)
{
    const int Capacity = 300;
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(1);

    readonly List<T> _items = [];
    // The first items, while their request waits for its reply.
    List<T>? _sent;
    // So many of the first were refused together and go out one by one.
    int _suspects;
    DateTime _pauseStart;

    public int Count => _items.Count;

    // A clock that was set back ends the pause, too.
    bool IsPausing => (LocalTime.UtcNow - _pauseStart).Duration() < Pause;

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
        _suspects = 0;
    }

    /// <summary>Sends what waits, if it can; called all the time.</summary>
    public void Update()
    {
        if (_items.Count > 0 && _sent == null && canSend() && !IsPausing) SendBatch();
    }

    void SendBatch()
    {
        var batch = _items[..Math.Min(_items.Count, _suspects > 0 ? 1 : batchSize)];
        _sent = batch;
        send(batch).OnResult(_ => OnAnswered(batch)).OnError(error => OnFailed(batch, error));
    }

    void OnAnswered(List<T> batch)
    {
        // Another player's.
        if (_sent != batch) return;
        _sent = null;
        _items.RemoveRange(0, batch.Count);
        _suspects = Math.Max(_suspects - 1, 0);
        Update();
    }

    void OnFailed(List<T> batch, ErrorResult error)
    {
        if (_sent != batch) return;
        if (error.StatusCode is nameof(StatusCodes.ConnectionClosed) or nameof(StatusCodes.ChannelNotIdle))
        {
            _sent = null;
            _pauseStart = LocalTime.UtcNow;
        }
        else if (batch.Count > 1)
        {
            _sent = null;
            _suspects = batch.Count;
            Update();
        }
        else
        {
            Logs.LogWarning($"The server refuses {RecordText.Of(batch[0])}: {error.StatusCode}");
            OnAnswered(batch);
        }
    }
}

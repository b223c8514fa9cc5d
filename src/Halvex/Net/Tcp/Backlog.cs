namespace Halvex.Networking.Client;

/// <summary>
/// Counts the bytes that have been received and not handled yet. Whoever receives waits while there are too many, so a peer that sends
/// more than this side can handle doesn't fill the memory.
/// </summary>
sealed class Backlog
{
    // Read messages take many times as much.
    const int MaxLength = 1 << 20;

    readonly object _changed = new();
    int _length;
    bool _isClosed;

    public void Add(int length)
    {
        lock (_changed)
        {
            _length += length;
            Monitor.PulseAll(_changed);
        }
    }

    public void Remove(int length) => Add(-length);

    public void WaitForRoom()
    {
        lock (_changed)
            while (_length > MaxLength && !_isClosed) Monitor.Wait(_changed);
    }

    /// <summary>Nobody waits any more.</summary>
    public void Close()
    {
        lock (_changed)
        {
            _isClosed = true;
            Monitor.PulseAll(_changed);
        }
    }
}

namespace Halvex.Networking.Client;

/// <summary>
/// Counts the received bytes that haven't been handled yet. If there are too many, the receiving thread waits, so that
/// the other side can't fill the memory by sending too fast.
/// </summary>
sealed class Backlog
{
    // Decoded messages take many times as much memory.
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

    /// <summary>Lets the receiving thread continue, however many bytes there are.</summary>
    public void Close()
    {
        lock (_changed)
        {
            _isClosed = true;
            Monitor.PulseAll(_changed);
        }
    }
}

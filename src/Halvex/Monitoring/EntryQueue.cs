using Halvex;

namespace StateMonitoring;

/// <summary>
/// A queue of log entries for the monitor. They are sent in batches, and return to the queue if a batch doesn't arrive.
/// If the queue gets too long, the oldest entries are removed. Entries can be added from any thread.
/// </summary>
sealed class EntryQueue<T>
{
    // A quarter of the maximum length of a packet, because the lengths of entries are estimates. Some characters take
    // three times as much space.
    const int MaxBatchLength = PacketFormatter.MaxLength / 4;
    const int MaxLength = 2 * PacketFormatter.MaxLength;

    readonly LinkedList<(T Entry, int Length)> _waiting = [];
    int _length;

    /// <param name="length">The approximate length in bytes. An entry that is too long for a batch is discarded.</param>
    public void Add(T entry, int length)
    {
        if (length > MaxBatchLength) return;
        lock (_waiting)
        {
            _waiting.AddLast((entry, length));
            _length += length;
            DropOldest();
        }
    }

    /// <summary>Sends the oldest entries, as many as fit into a batch.</summary>
    public void Send(Func<List<T>, IFuture> send)
    {
        var batch = Take();
        if (batch.Count > 0) send([.. batch.Select(item => item.Entry)]).OnError(_ => PutBack(batch));
    }

    List<(T Entry, int Length)> Take()
    {
        var batch = new List<(T, int)>();
        var room = MaxBatchLength;
        lock (_waiting)
            while (_waiting.First is { } first && first.Value.Length <= room)
            {
                batch.Add(first.Value);
                room -= first.Value.Length;
                _length -= first.Value.Length;
                _waiting.RemoveFirst();
            }
        return batch;
    }

    void PutBack(List<(T Entry, int Length)> batch)
    {
        lock (_waiting)
        {
            for (var i = batch.Count - 1; i >= 0; i--)
            {
                _waiting.AddFirst(batch[i]);
                _length += batch[i].Length;
            }
            DropOldest();
        }
    }

    void DropOldest()
    {
        while (_length > MaxLength)
        {
            _length -= _waiting.First!.Value.Length;
            _waiting.RemoveFirst();
        }
    }
}

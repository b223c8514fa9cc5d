namespace Halvex;

/// <summary>Actions posted from any thread, run in order by the thread that owns the queue.</summary>
public sealed class ActionQueue
{
    readonly List<Action> _actions = [];
    bool _isFilled;

    public void QueueAction(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (_actions)
        {
            _actions.Add(action);
            Volatile.Write(ref _isFilled, true);
        }
    }

    /// <summary>Runs what is waiting; what is posted meanwhile runs at the next update.</summary>
    public void Update()
    {
        // Without the lock, so that an owner who looks all the time is never in the way of those who post.
        if (!Volatile.Read(ref _isFilled)) return;
        Action[] batch;
        lock (_actions)
        {
            batch = [.. _actions];
            _actions.Clear();
            _isFilled = false;
        }
        foreach (var action in batch) Guard.Run(action);
    }
}

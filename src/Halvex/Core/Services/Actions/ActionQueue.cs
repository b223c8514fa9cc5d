namespace Halvex;

/// <summary>Actions posted from any thread, run in order by the thread that owns the queue.</summary>
public sealed class ActionQueue
{
    readonly List<Action> _actions = [];

    public void QueueAction(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (_actions) _actions.Add(action);
    }

    /// <summary>Runs what is waiting; what is posted meanwhile runs at the next update.</summary>
    public void Update()
    {
        Action[] batch;
        lock (_actions)
        {
            if (_actions.Count == 0) return;
            batch = [.. _actions];
            _actions.Clear();
        }
        foreach (var action in batch) Guard.Run(action);
    }
}

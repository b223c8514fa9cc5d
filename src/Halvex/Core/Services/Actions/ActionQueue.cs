namespace Halvex;

/// <summary>A queue of actions. Any thread can add actions, and the owner of the queue runs them in the same order.</summary>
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

    /// <summary>Runs all waiting actions. Actions that are added in the meantime run at the next update.</summary>
    public void Update()
    {
        // Checked without the lock, so that frequent updates don't hold up the threads that add actions.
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

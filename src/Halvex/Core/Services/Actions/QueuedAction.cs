namespace Halvex;

/// <summary>Posts work to the main thread, from any thread; it runs in the next step.</summary>
public static class QueuedAction
{
    public static void Do(Action? action) => Environment.Device.QueueAction(action);
}

/// <summary>One action that is posted at most once at a time, however often it is asked for.</summary>
public sealed class QueueOnceAction
{
    readonly Action _action;
    bool _inQueue;

    public QueueOnceAction(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        _action = action;
    }

    public void DoAction() => _action();

    public void DoQueuedAction()
    {
        if (Interlocked.Exchange(ref _inQueue, true)) return;
        QueuedAction.Do(() =>
        {
            // Cleared first: a call made while the action runs posts a further run.
            Volatile.Write(ref _inQueue, false);
            _action();
        });
    }
}

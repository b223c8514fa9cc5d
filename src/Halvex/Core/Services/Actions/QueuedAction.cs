namespace Halvex;

/// <summary>Runs an action on the main thread, at the end of a step. Can be called from any thread.</summary>
public static class QueuedAction
{
    public static void Do(Action? action) => Environment.Device.QueueAction(action);
}

/// <summary>An action that is only queued once, even if it is requested several times before it runs.</summary>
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
            // Reset before the action runs, so that the action can queue itself again.
            Volatile.Write(ref _inQueue, false);
            _action();
        });
    }
}

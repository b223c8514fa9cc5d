namespace Halvex.Vuz;

/// <summary>Runs an undo step once, however often it is disposed.</summary>
public sealed class DisposableAction(Action? action) : IDisposable
{
    Action? _action = action;

    public void Dispose()
    {
        // Taken out first: the step may dispose this again.
        var action = _action;
        _action = null;
        action?.Invoke();
    }
}

/// <summary>A handle of nothing.</summary>
public sealed class EmptyDisposable : IDisposable
{
    public static readonly EmptyDisposable Empty = new();

    EmptyDisposable() { }

    public void Dispose() { }
}

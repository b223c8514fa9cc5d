namespace Halvex.Vuz;

/// <summary>A handle that runs an action once, even if it is disposed several times.</summary>
public sealed class DisposableAction(Action? action) : IDisposable
{
    Action? _action = action;

    public void Dispose()
    {
        // Cleared first, because the action may dispose this handle again.
        var action = _action;
        _action = null;
        action?.Invoke();
    }
}

/// <summary>A handle that does nothing.</summary>
public sealed class EmptyDisposable : IDisposable
{
    public static readonly EmptyDisposable Empty = new();

    EmptyDisposable() { }

    public void Dispose() { }
}

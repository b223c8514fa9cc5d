using Halvex.Views;

namespace Halvex;

/// <summary>A log entry about an object. A log view can offer to show the object.</summary>
public class ObjectLogItem(string? message = null, object? obj = null) : INavigable
{
    public string? Message = message;
    public object? Obj = obj;

    public object? GetNavigationTarget() => Obj;
    public override string ToString() => Message ?? "";
}

/// <summary>A log entry with the exception that caused it.</summary>
public class ExceptionLogItem(string? message = null, Exception? exception = null, object? obj = null) : ObjectLogItem(message, obj)
{
    public Exception? Exception = exception;

    public override string ToString() => $"{Message}\n{Exception}";
}

/// <summary>A log entry that offers an action.</summary>
public class ActionLogItem(string? message = null, Action? action = null)
{
    public string? Message = message;
    public Action? Action = action;

    public override string ToString() => Message ?? "";
}

/// <summary>The log entry for which an event is raised.</summary>
public class RuntimeLogEventArgs(LogMessageType type, object? message) : EventArgs
{
    public LogMessageType Type { get; } = type;
    public object? Message { get; } = message;
}

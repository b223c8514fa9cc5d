namespace Halvex;

/// <summary>
/// The arguments of an event, or of a function for scripts. They consist of an event key, a main value and named arguments.
/// </summary>
public class FunctionContext
{
    FunctionContext? _inner;
    Dictionary<string, object>? _arguments;

    public FunctionContext() { }

    public FunctionContext(string? eventKey, object? value = null)
    {
        EventKey = eventKey;
        Value = value;
    }

    /// <summary>Creates a context that inherits the named arguments of another one.</summary>
    public FunctionContext(FunctionContext inner, string? eventKey = null, object? value = null) : this(eventKey, value)
    {
        ArgumentNullException.ThrowIfNull(inner);
        _inner = inner;
    }

    public string? EventKey { get; set; }
    public object? Value { get; set; }

    /// <summary>Sets a named argument. Null removes it, so that an inherited argument with this name becomes visible again.</summary>
    public void SetArgument(string id, object? argument)
    {
        ObjectType.ThrowIfEmpty(id, nameof(id));
        if (argument == null) _arguments?.Remove(id);
        else (_arguments ??= [])[id] = argument;
    }

    public object? GetArgument(string? id)
    {
        if (string.IsNullOrEmpty(id)) return null;
        for (var context = this; context != null; context = context._inner)
            if (context._arguments?.GetValueOrDefault(id) is { } value) return value;
        return null;
    }

    public override string ToString() => string.IsNullOrEmpty(EventKey) ? "FunctionContext" : "FunctionContext:" + EventKey;

    internal FunctionContext Reuse(FunctionContext? inner, string? eventKey, object? value)
    {
        _inner = inner;
        EventKey = eventKey;
        Value = value;
        _arguments?.Clear();
        return this;
    }
}

/// <summary>A pool of contexts for reuse. A context must not be used after it was recycled.</summary>
public sealed class FunctionContextPool
{
    readonly Pool<FunctionContext> _pool = new();

    public FunctionContext Get(string? eventKey = null, object? value = null) => _pool.Get().Reuse(null, eventKey, value);

    public FunctionContext Get(FunctionContext inner, string? eventKey = null, object? value = null)
    {
        ArgumentNullException.ThrowIfNull(inner);
        return _pool.Get().Reuse(inner, eventKey, value);
    }

    public void Recycle(FunctionContext context)
    {
        ArgumentNullException.ThrowIfNull(context);
        _pool.Recycle(context.Reuse(null, null, null));
    }
}

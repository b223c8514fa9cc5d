namespace Halvex.Extensions.JavaScript;

/// <summary>
/// The types, functions and values that several controllers share. Scripts ask for types by name, and find the others
/// as global variables.
/// </summary>
public sealed class JsEnvironment
{
    readonly Dictionary<string, Type> _types = new(StringComparer.Ordinal);
    readonly Dictionary<Type, object> _activators = [];
    readonly Dictionary<string, Delegate> _delegates = new(StringComparer.Ordinal);
    readonly Dictionary<string, object> _values = new(StringComparer.Ordinal);

    public void AddValue(string name, object value) => _values[Check(name)] = value;

    /// <summary>Adds a global function for scripts.</summary>
    public void AddDelegate(string name, Delegate function) => _delegates[Check(name)] = function;

    public void AddType<T>(string? name = null) => AddType(typeof(T), name);

    /// <summary>Lets scripts ask for a type. If no name is given, they use its full name.</summary>
    public void AddType(Type type, string? name = null)
    {
        ArgumentNullException.ThrowIfNull(type);
        ScriptAccess.Allow(type);
        _types[name ?? type.FullName!] = type;
    }

    public void AddActivator(Type type, object activator)
    {
        ArgumentNullException.ThrowIfNull(type);
        ArgumentNullException.ThrowIfNull(activator);
        _activators[type] = activator;
    }

    public object GetActivator(Type type)
    {
        ArgumentNullException.ThrowIfNull(type);
        if (!_activators.TryGetValue(type, out var activator)) _activators[type] = activator = new DefaultActivator(type);
        return activator;
    }

    /// <summary>Returns a type that was added, a record or an enumeration. For all other names, returns null.</summary>
    public Type? GetType(string? name) =>
        name == null ? null : _types.GetValueOrDefault(name)
            ?? (ObjectType.GetTypeInfo(name)?.Type is { } type && ScriptAccess.IsData(type) ? type : null);

    public void ConfigEngine(Jint.Engine engine)
    {
        foreach (var (name, function) in _delegates) engine.SetValue(name, function);
        foreach (var (name, value) in _values) engine.SetValue(name, value);
    }

    static string Check(string name)
    {
        ArgumentException.ThrowIfNullOrEmpty(name);
        return name;
    }
}

/// <summary>Creates objects of a type for scripts.</summary>
public sealed class DefaultActivator(Type type)
{
    public Type Type { get; } = type ?? throw new ArgumentNullException(nameof(type));

    public object? CreateInstance(params object?[] arguments) => Activator.CreateInstance(Type, arguments);
}

namespace Halvex;

// Clones, compares and accesses values whose types aren't known at compile time. Uses the registered operations, or
// else those of the value itself, or else the resolver.
partial class ObjectType
{
    static readonly ResettableValue<IObjectResolver> _objectResolver = new();

    /// <summary>The resolver for objects whose types aren't registered. It is null by default.</summary>
    public static IObjectResolver? ObjectResolver { get => _objectResolver.Value; set => _objectResolver.Value = value; }

    public static object? CloneObject(object? source, object? target = null, bool autoNew = false)
    {
        if (source == null) return null;
        if (GetClassTypeInfo(source.GetType())?.Cloner is { } clone) return clone(source, target, autoNew);
        return source is ICloneable cloneable ? cloneable.Clone() : ObjectResolver?.Clone(source);
    }

    public static T? Clone<T>(T? source, T? target = null, bool autoNew = false) where T : class
    {
        if (source == null) return null;
        if (GetClassTypeInfo(source.GetType())?.Cloner is { } clone) return (T?)clone(source, target, autoNew);
        return CloneObject(source) as T;
    }

    public static bool ObjectEquals(object? objA, object? objB)
    {
        if (objA == null || objB == null) return objA == objB;
        if (objA.GetType() != objB.GetType()) return false;
        if (GetClassTypeInfo(objA.GetType())?.EqualChecker is { } equal) return equal(objA, objB);
        return objA is IComparable comparable ? comparable.CompareTo(objB) == 0 : ObjectResolver?.ObjectEquals(objA, objB) ?? false;
    }

    public static void ExchangeObject(object obj, IExchange exchange)
    {
        ArgumentNullException.ThrowIfNull(obj);
        if (GetClassTypeInfo(obj.GetType())?.Exchanger is { } visit) visit(obj, exchange);
        else (obj as IExchangableObject)?.ExchangeProperty(exchange);
    }

    public static IEnumerable<string> GetPropertyNames(object? obj)
    {
        if (obj == null) return [];
        if (!IsExchangable(obj)) return ObjectResolver?.GetPropertyNames(obj) ?? [];
        var exchange = new EnumPropertyExchange();
        ExchangeObject(obj, exchange);
        return exchange.Names;
    }

    public static object? GetProperty(object? obj, string name)
    {
        if (obj == null) return null;
        if (GetClassTypeInfo(obj.GetType()) is { PropertyGetter: { } get }) return get(obj, name);
        if (!IsExchangable(obj)) return GetResolverOrWarn()?.GetProperty(obj, name);
        var exchange = new GetPropertyExchange(name);
        ExchangeObject(obj, exchange);
        return exchange.Value;
    }

    public static void SetProperty(object? obj, string name, object? value)
    {
        if (obj == null) return;
        if (GetClassTypeInfo(obj.GetType()) is { PropertySetter: { } set }) set(obj, name, value);
        else if (IsExchangable(obj)) ExchangeObject(obj, new SetPropertyExchange(name, value));
        else GetResolverOrWarn()?.SetProperty(obj, name, value);
    }

    public static object? CallFunction(string name, FunctionContext context)
    {
        ArgumentNullException.ThrowIfNull(name);
        ArgumentNullException.ThrowIfNull(context);
        return _functions.GetValueOrDefault(name)?.Handler(context);
    }

    static bool IsExchangable(object obj) => GetClassTypeInfo(obj.GetType())?.Exchanger != null || obj is IExchangableObject;

    static IObjectResolver? GetResolverOrWarn()
    {
        if (ObjectResolver == null) Logs.LogWarning("ObjectType.PropertyResolver is not set.");
        return ObjectResolver;
    }
}

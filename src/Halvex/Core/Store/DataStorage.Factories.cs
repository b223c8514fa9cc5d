namespace Halvex;

// Creates objects that no layer contains. Each type has a factory or resolver of its own, and every lookup creates a new object.
partial class DataStorage
{
    static readonly Dictionary<Type, Func<string, object?>> _factory = [];
    static readonly Dictionary<Type, RawStringDataResolver> _rawDataResolvers = [];

    /// <summary>Registers the factory that creates objects of a type for ids that no layer contains. It replaces any earlier one.</summary>
    public static void RegisterDataFactory<T>(Func<string, T?> factory) where T : class
    {
        ArgumentNullException.ThrowIfNull(factory);
        _factory[typeof(T)] = factory;
    }

    /// <summary>
    /// Registers the resolver that creates objects of a type from the raw texts of a collection. A type can only have one.
    /// </summary>
    public static void RegisterRawDataResolver<T>(RawStringDataResolve<T> creation) where T : class
    {
        ArgumentNullException.ThrowIfNull(creation);
        _rawDataResolvers.Add(typeof(T), new RawStringDataResolver<T>(creation));
    }

    public static bool ContainsRawDataResolver(Type type) => _rawDataResolvers.ContainsKey(type);

    public static object? CreateObjectFromRawData(string idOrKey, RawStringData data, Type type)
    {
        ArgumentNullException.ThrowIfNull(data);
        return _rawDataResolvers.GetValueOrDefault(type)?.CreateObject(idOrKey, data);
    }

    public static T? CreateObjectFromRawData<T>(string idOrKey, RawStringData data) where T : class =>
        CreateObjectFromRawData(idOrKey, data, typeof(T)) as T;
}

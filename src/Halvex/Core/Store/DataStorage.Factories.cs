namespace Halvex;

// What makes objects that no layer holds, one for each exact type. They are made anew at every lookup.
public static partial class DataStorage
{
    static readonly Dictionary<Type, Func<string, object?>> _factory = [];
    static readonly Dictionary<Type, RawStringDataResolver> _rawDataResolvers = [];

    /// <summary>Makes an object of an id that no layer holds. A later factory replaces an earlier one.</summary>
    public static void RegisterDataFactory<T>(Func<string, T?> factory) where T : class
    {
        ArgumentNullException.ThrowIfNull(factory);
        _factory[typeof(T)] = factory;
    }

    /// <summary>Turns the raw texts of a collection into objects; a type has one resolver.</summary>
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

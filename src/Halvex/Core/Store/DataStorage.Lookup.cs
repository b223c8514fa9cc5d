namespace Halvex;

// All lookups start with the current layer and end with the default layer.
partial class DataStorage
{
    public static T? GetObject<T>(string? idOrKey) where T : class => GetObject(idOrKey, typeof(T)) as T;

    /// <summary>
    /// Returns the object of exactly this type with this data id or key. If no layer contains it, the type's factory creates it.
    /// </summary>
    public static object? GetObject(string? idOrKey, Type type)
    {
        if (string.IsNullOrEmpty(idOrKey)) return null;
        ArgumentNullException.ThrowIfNull(type);
        foreach (var layer in _layers)
            if (layer.GetObject(idOrKey, type) is { } obj) return obj;
        return _factory.GetValueOrDefault(type)?.Invoke(idOrKey);
    }

    /// <summary>
    /// Returns all objects of exactly this type, starting with the newest layer. This includes objects that a newer layer overrides.
    /// </summary>
    public static IEnumerable<T> GetObjects<T>() where T : class => _layers.SelectMany(layer => layer.GetObjects<T>());

    public static IEnumerable<string> GetKeys<T>() where T : class => _layers.SelectMany(layer => layer.GetKeys<T>());
    public static IEnumerable<string> GetDataIds<T>() where T : class => _layers.SelectMany(layer => layer.GetDataIds<T>());

    /// <summary>Returns the first object of exactly this type.</summary>
    public static T? GetDefault<T>() where T : class => GetObjects<T>().FirstOrDefault();

    public static DataCollection? GetCollection(string? idOrKey) => First(layer => layer.GetCollection(idOrKey));
    public static IEnumerable<RawStringData>? GetRawData(string? idOrKey) => GetCollection(idOrKey)?.RawDatas;

    /// <summary>Returns the key of the record that contains the object. A string is its own key.</summary>
    public static string? GetKey(object? obj) => First(layer => layer.GetKey(obj));

    /// <summary>Returns the data id of the record that contains the object. A string is its own data id.</summary>
    public static string? GetDataId(object? obj) => First(layer => layer.GetDataId(obj));

    public static DataObject? GetDataObject(object? obj) => First(layer => layer.GetDataObject(obj));

    static T? First<T>(Func<DataLayer, T?> find) where T : class => _layers.Select(find).FirstOrDefault(found => found != null);
}

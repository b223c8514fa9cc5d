namespace Halvex;

// Each lookup asks the current layer first and the default layer last.
public static partial class DataStorage
{
    public static T? GetObject<T>(string? idOrKey) where T : class => GetObject(idOrKey, typeof(T)) as T;

    /// <summary>The object of exactly that type with that data id or key, else what the type's factory makes of it.</summary>
    public static object? GetObject(string? idOrKey, Type type)
    {
        if (string.IsNullOrEmpty(idOrKey)) return null;
        ArgumentNullException.ThrowIfNull(type);
        foreach (var layer in _layers)
            if (layer.GetObject(idOrKey, type) is { } obj) return obj;
        return _factory.GetValueOrDefault(type)?.Invoke(idOrKey);
    }

    /// <summary>Every object of exactly that type, the newest layer's first, also those that a newer layer shadows.</summary>
    public static IEnumerable<T> GetObjects<T>() where T : class => _layers.SelectMany(layer => layer.GetObjects<T>());

    public static IEnumerable<string> GetKeys<T>() where T : class => _layers.SelectMany(layer => layer.GetKeys<T>());
    public static IEnumerable<string> GetDataIds<T>() where T : class => _layers.SelectMany(layer => layer.GetDataIds<T>());

    /// <summary>The first object of exactly that type.</summary>
    public static T? GetDefault<T>() where T : class => GetObjects<T>().FirstOrDefault();

    public static DataCollection? GetCollection(string? idOrKey) => First(layer => layer.GetCollection(idOrKey));
    public static IEnumerable<RawStringData>? GetRawData(string? idOrKey) => GetCollection(idOrKey)?.RawDatas;

    /// <summary>The key of the record that holds the object; a string is its own key.</summary>
    public static string? GetKey(object? obj) => First(layer => layer.GetKey(obj));

    /// <summary>The data id of the record that holds the object; a string is its own data id.</summary>
    public static string? GetDataId(object? obj) => First(layer => layer.GetDataId(obj));

    public static DataObject? GetDataObject(object? obj) => First(layer => layer.GetDataObject(obj));

    static T? First<T>(Func<DataLayer, T?> find) where T : class => _layers.Select(find).FirstOrDefault(found => found != null);
}

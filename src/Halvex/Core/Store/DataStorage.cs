namespace Halvex;

/// <summary>
/// The process-wide store of configuration records, found by data id or key. Its layers lie over each other: the
/// default layer at the bottom, a language on top. Changed on the main thread only, while nobody else looks anything up.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public static partial class DataStorage
{
    // The current layer is on top; a walk goes from there down to the default layer.
    static readonly Stack<DataLayer> _layers = [];

    static DataStorage() => Push(DefaultLayer);

    public static DataLayer DefaultLayer { get; } = new();
    public static DataLayer CurrentLayer => _layers.Peek();

    public static void PushDataLayer() => PushDataLayer(new DataLayer());

    public static void PushDataLayer(DataLayer dataLayer)
    {
        ArgumentNullException.ThrowIfNull(dataLayer);
        if (dataLayer.InStorage) throw new ArgumentException("Data layer is already in storage.", nameof(dataLayer));
        Push(dataLayer);
    }

    /// <summary>Takes the current layer out, with its content; the default layer always stays.</summary>
    public static DataLayer? PopDataLayer()
    {
        if (_layers.Count == 1) return null;
        var layer = _layers.Pop();
        layer.InStorage = false;
        return layer;
    }

    /// <summary>Pops and empties every layer over the default one, and empties that one too when asked.</summary>
    public static void Clear(bool clearDefaultLayer)
    {
        while (PopDataLayer() is { } layer) layer.Clear();
        if (clearDefaultLayer) DefaultLayer.Clear();
    }

    public static void AddCollection(DataCollection collection, DataConflictMode mode) => CurrentLayer.AddCollection(collection, mode);
    public static void Load(IDataReader reader, DataConflictMode mode) => CurrentLayer.Load(reader, mode);
    public static void Load(string json, DataConflictMode mode) => CurrentLayer.Load(json, mode);
    public static DataCollection LoadCollection(IDataReader reader, DataConflictMode mode) => CurrentLayer.LoadCollection(reader, mode);
    public static DataCollection LoadCollection(string json, DataConflictMode mode) => CurrentLayer.LoadCollection(json, mode);

    /// <summary>Puts an object that belongs to no collection into the default layer.</summary>
    public static void AddDefaultObject<T>(string key, string dataId, T obj, DataConflictMode mode) where T : class
    {
        if (string.IsNullOrEmpty(key)) throw new ArgumentException("key can not be empty", nameof(key));
        if (string.IsNullOrEmpty(dataId)) throw new ArgumentException("dataId can not be empty", nameof(dataId));
        DefaultLayer.RegisterObject(key, dataId, typeof(T), obj, mode);
    }

    internal static void Reset()
    {
        Clear(true);
        _factory.Clear();
        _rawDataResolvers.Clear();
    }

    static void Push(DataLayer layer)
    {
        _layers.Push(layer);
        layer.InStorage = true;
    }
}

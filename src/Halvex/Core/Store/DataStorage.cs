namespace Halvex;

/// <summary>
/// The store of the game's configuration records, which are found by data id or key. It consists of layers: the default
/// layer is at the bottom, and the language is at the top. Change the store only on the main thread, and only while no
/// other thread uses it.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public static partial class DataStorage
{
    // The current layer is the first one, and the default layer the last.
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

    /// <summary>Removes the current layer and returns it. Returns null if only the default layer is left, which can't be removed.</summary>
    public static DataLayer? PopDataLayer()
    {
        if (_layers.Count == 1) return null;
        var layer = _layers.Pop();
        layer.InStorage = false;
        return layer;
    }

    /// <summary>Removes and clears all layers except the default layer, which is only cleared on request.</summary>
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

    /// <summary>Adds an object without a collection to the default layer.</summary>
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

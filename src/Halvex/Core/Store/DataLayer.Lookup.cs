namespace Halvex;

// For unknown ids, all lookups return null or an empty sequence.
partial class DataLayer
{
    public T? GetObject<T>(string? idOrKey) where T : class => GetObject(idOrKey, typeof(T)) as T;

    /// <summary>
    /// Returns the object of exactly this type with this data id, or else with this key. If there is none, tries to
    /// create it from the raw texts of a collection. For strings, the id itself is returned.
    /// </summary>
    public object? GetObject(string? idOrKey, Type type)
    {
        if (string.IsNullOrEmpty(idOrKey)) return null;
        ArgumentNullException.ThrowIfNull(type);
        if (type == typeof(string)) return idOrKey;

        lock (_sync)
        {
            var found = _objects.TryGetValue(type, out var table)
                && (table.ByDataId.TryGetValue(idOrKey, out var obj) || table.ByKey.TryGetValue(idOrKey, out obj))
                ? obj
                : CreateFromRawData(idOrKey, type);
            if (found != null) Logs.AddResourceLog(idOrKey, null);
            return found;
        }
    }

    object? CreateFromRawData(string idOrKey, Type type)
    {
        if (!DataStorage.ContainsRawDataResolver(type)) return null;
        foreach (var data in FindCollection(idOrKey)?.RawDatas ?? [])
            if (DataStorage.CreateObjectFromRawData(idOrKey, data, type) is { } obj && type.IsInstanceOfType(obj)) return obj;
        return null;
    }

    /// <summary>
    /// Returns all objects in the order in which their keys were added. The layer must not change during the enumeration.
    /// </summary>
    public IEnumerable<T> GetObjects<T>() where T : class => Table<T>()?.ByKey.Values.OfType<T>() ?? [];
    public IEnumerable<string> GetKeys<T>() where T : class => Table<T>()?.ByKey.Select(entry => entry.Key) ?? [];
    public IEnumerable<string> GetDataIds<T>() where T : class => Table<T>()?.ByDataId.Select(entry => entry.Key) ?? [];

    public string? GetKey(object? obj) => obj as string ?? FindDataObject(obj)?.Key;
    public string? GetDataId(object? obj) => obj as string ?? (FindDataObject(obj) is { } data ? data.DataId ?? data.Key : null);

    public DataObject? GetDataObject(object? obj)
    {
        var data = FindDataObject(obj);
        data?.MarkAccess();
        return data;
    }

    public DataCollection? GetCollection(string? idOrKey)
    {
        var collection = FindCollection(idOrKey);
        collection?.MarkAccess();
        return collection;
    }

    public IEnumerable<RawStringData>? GetRawData(string? idOrKey) => GetCollection(idOrKey)?.RawDatas;

    TypeTable? Table<T>()
    {
        lock (_sync) return _objects.GetValueOrDefault(typeof(T));
    }

    DataObject? FindDataObject(object? obj)
    {
        if (obj == null) return null;
        lock (_sync) return _dataObjectLookBack.GetValueOrDefault(obj);
    }

    DataCollection? FindCollection(string? idOrKey)
    {
        if (string.IsNullOrEmpty(idOrKey)) return null;
        lock (_sync) return _collectionsByTableId.GetValueOrDefault(idOrKey) ?? _collectionsByKey.GetValueOrDefault(idOrKey);
    }
}

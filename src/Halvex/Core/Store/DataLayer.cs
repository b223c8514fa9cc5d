using Halvex.Json;

namespace Halvex;

/// <summary>
/// A set of loaded data, which the store can add and remove as a whole. It contains collections, and finds their
/// objects by their exact type and their data id or key.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public sealed partial class DataLayer : Object
{
    sealed class TypeTable
    {
        public readonly Dictionary<string, object?> ByDataId = [];
        public readonly Dictionary<string, object?> ByKey = [];
    }

    readonly Lock _sync = new();
    readonly Dictionary<string, DataCollection> _collectionsByKey = [];
    readonly Dictionary<string, DataCollection> _collectionsByTableId = [];
    readonly Dictionary<Type, TypeTable> _objects = [];
    readonly Dictionary<object, DataObject> _dataObjectLookBack = new(ReferenceEqualityComparer.Instance);

    /// <summary>Whether the layer is part of the store.</summary>
    internal bool InStorage { get; set; }

    /// <summary>Loads all collections of a document. If one of them fails, those before it stay loaded.</summary>
    public void Load(IDataReader reader, DataConflictMode mode)
    {
        ArgumentNullException.ThrowIfNull(reader);
        foreach (var collection in reader.Nodes("DataCollection")) LoadCollection(collection, mode);
    }

    public void Load(string json, DataConflictMode mode)
    {
        ArgumentNullException.ThrowIfNull(json);
        Load(JsonDataReader.Create(json), mode);
    }

    public DataCollection LoadCollection(IDataReader reader, DataConflictMode mode) => Add(DataCollection.LoadReader(reader), mode);
    public DataCollection LoadCollection(string json, DataConflictMode mode) => Add(DataCollection.LoadJson(json), mode);

    DataCollection Add(DataCollection collection, DataConflictMode mode)
    {
        AddCollection(collection, mode);
        return collection;
    }

    /// <summary>Adds a collection, which can't be changed any more. If an id already exists, the mode decides what happens to it.</summary>
    public void AddCollection(DataCollection collection, DataConflictMode mode)
    {
        ArgumentNullException.ThrowIfNull(collection);
        lock (_sync)
        {
            if (collection.Layer != null) throw new ArgumentException("Collection is in another data layer", nameof(collection));
            collection.Layer = this;
            Enter(_collectionsByKey, collection.Key, collection, mode);
            Enter(_collectionsByTableId, collection.TableId, collection, mode);
            foreach (var data in collection.DataObjects)
                foreach (var (type, obj) in data.Components)
                {
                    RegisterObject(data.Key, data.DataId, type, obj, mode);
                    _dataObjectLookBack[obj] = data;
                }
            if (!string.IsNullOrEmpty(collection.Key))
                ObjectType.RegisterAssetImplement(collection.Key, typeof(DataCollection), collection);
        }
    }

    internal void RegisterObject(string? key, string? dataId, Type type, object? obj, DataConflictMode mode)
    {
        lock (_sync)
        {
            if (!_objects.TryGetValue(type, out var table)) _objects[type] = table = new TypeTable();
            Enter(table.ByKey, key, obj, mode);
            Enter(table.ByDataId, dataId, obj, mode);
        }
    }

    public void Clear()
    {
        lock (_sync)
        {
            foreach (var (key, collection) in _collectionsByKey)
            {
                collection.Layer = null;
                ObjectType.UnregisterAssetImplement(key, typeof(DataCollection));
            }
            foreach (var collection in _collectionsByTableId.Values) collection.Layer = null;
            _collectionsByKey.Clear();
            _collectionsByTableId.Clear();
            _objects.Clear();
            _dataObjectLookBack.Clear();
        }
    }

    static void Enter<T>(Dictionary<string, T> table, string? id, T value, DataConflictMode mode)
    {
        if (string.IsNullOrEmpty(id)) return;
        switch (mode)
        {
            case DataConflictMode.Default or DataConflictMode.Override: table[id] = value; break;
            case DataConflictMode.Ignore: table.TryAdd(id, value); break;
            case DataConflictMode.Throw: table.Add(id, value); break;
        }
    }
}

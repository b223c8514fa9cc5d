namespace Halvex;

/// <summary>An object of a data record, and the type under which it can be found.</summary>
public readonly record struct DataComponent(Type ComponentType, object ComponentObject);

/// <summary>
/// A record of a collection, with a key, a local id and objects of different types. It can't be changed after it was
/// added to a collection.
/// </summary>
public sealed class DataObject : ResourceObject
{
    readonly List<DataComponent> _components = [];

    public DataObject(string key, string? localId)
    {
        if (string.IsNullOrEmpty(key)) throw new ArgumentException("key is empty", nameof(key));
        Key = key;
        LocalId = localId;
        DataId = localId;
    }

    public DataCollection? Collection { get; private set; }
    public string? LocalId { get; }

    /// <summary>The table's id and the local id, such as "Table.LocalId". Without a table, this is only the local id.</summary>
    public string? DataId { get; private set; }

    internal IReadOnlyList<DataComponent> Components => _components;

    public override string? GetName() => DataId;
    public override string ToString() => DataId ?? Key!;

    public void Add(object obj)
    {
        CheckOpen();
        ArgumentNullException.ThrowIfNull(obj);
        Add(obj.GetType(), obj);
    }

    public void Add(Type type, object obj)
    {
        CheckOpen();
        ArgumentNullException.ThrowIfNull(type);
        ArgumentNullException.ThrowIfNull(obj);
        if (!type.IsInstanceOfType(obj)) throw new ArgumentException("obj is not assignable from type", nameof(obj));
        _components.Add(new DataComponent(type, obj));
    }

    /// <summary>Returns the first object that was added under exactly this type.</summary>
    public object? GetObject(Type type)
    {
        foreach (var component in _components)
            if (component.ComponentType == type) return component.ComponentObject;
        return null;
    }

    public T? GetObject<T>() where T : class => GetObject(typeof(T)) as T;

    internal void Enter(DataCollection collection)
    {
        Collection = collection;
        if (!string.IsNullOrEmpty(collection.TableId)) DataId = $"{collection.TableId}.{LocalId}";
    }

    void CheckOpen()
    {
        if (Collection != null) throw new InvalidOperationException("DataObject is initialized and can not be modified.");
    }
}

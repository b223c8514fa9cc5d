/*
 * Keeps each record twice: in a dictionary for lookup by key, and in a list for the order of
 * adding. AddDataObject fills both and links the record to the collection, after which the record
 * can't be changed or added elsewhere. Lookups find a record first and then its object of the
 * requested type; if either is missing, they return null.
 */
namespace Halvex;

/// <summary>
/// A table of data records with unique keys. Records can also have raw texts. A collection can't be changed while it is
/// in a layer.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.ReadonlySecure)]
public sealed partial class DataCollection : ResourceObject
{
    readonly Dictionary<string, DataObject> _dataDic = [];
    readonly List<DataObject> _dataList = [];
    readonly List<RawStringData> _rawDataList = [];

    public DataCollection(string? key, string? tableId)
    {
        Key = key;
        TableId = tableId;
    }

    public string? TableId { get; }
    /// <summary>
    /// While this is set, AddDataObject throws: the layer indexes the records just once, when it
    /// takes the collection, and would not find later ones.
    /// </summary>
    public DataLayer? Layer { get; internal set; }

    public int Count => _dataList.Count;
    public IEnumerable<string> Keys => _dataList.Select(data => data.Key!);
    public IEnumerable<string?> DataIds => _dataList.Select(data => data.DataId);
    public IEnumerable<DataObject> DataObjects => _dataList.Pass();
    public IEnumerable<RawStringData> RawDatas => _rawDataList.Pass();

    public override string? GetName() => TableId;
    public override string ToString() => TableId ?? Key ?? GetType().Name;

    public void AddDataObject(DataObject data)
    {
        if (Layer != null) throw new InvalidOperationException("DataCollection is initialized and can not be modified");
        ArgumentNullException.ThrowIfNull(data);
        if (data.Collection != null) throw new InvalidOperationException("DataObject is in another container");
        if (string.IsNullOrEmpty(data.Key)) throw new ArgumentException("Key is empty");
        // The last check, so a record with a duplicate key stays free for another collection.
        if (!_dataDic.TryAdd(data.Key, data)) throw new ArgumentException("Key exists : " + data.Key);
        _dataList.Add(data);
        // This also rebuilds the data id: local id "Sword" in table "Items" becomes "Items.Sword".
        data.Enter(this);
    }

    public string? GetKeyAt(int index) => At(index)?.Key;
    public string? GetDataIdAt(int index) => At(index)?.DataId;
    public bool ContainsKey(string key) => _dataDic.ContainsKey(key);

    public T? GetObject<T>(string key) where T : class => _dataDic.GetValueOrDefault(key)?.GetObject<T>();
    public T? GetObject<T>(int index) where T : class => At(index)?.GetObject<T>();

    /// <summary>Returns the first object of exactly this type from each record that has one.</summary>
    public IEnumerable<T> GetObjects<T>() where T : class => _dataList.Select(data => data.GetObject<T>()).OfType<T>();

    /// <summary>
    /// With three records, -1 and 3 give null instead of an exception.
    /// </summary>
    DataObject? At(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : null;
}

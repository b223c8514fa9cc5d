using Halvex.Json;

namespace Halvex;

// Reads and writes the collections of data files.
partial class DataCollection
{
    public DataCollection(IDataReader reader)
    {
        ArgumentNullException.ThrowIfNull(reader);
        Key = ReadId(reader, "Key");
        TableId = ReadId(reader, "TableId");
        foreach (var record in reader.Nodes("Data")) ReadRecord(record);
    }

    public static DataCollection LoadReader(IDataReader reader) => new(reader);

    public static DataCollection LoadJson(string json)
    {
        ArgumentNullException.ThrowIfNull(json);
        return new DataCollection(JsonDataReader.Create(json));
    }

    public void WriteTo(IDataWriter writer)
    {
        WriteText(writer, "Key", Key);
        WriteText(writer, "TableId", TableId);
        var records = Records().ToList();
        var items = writer.Nodes("Data", records.Count);
        foreach (var (key, data, rawData) in records)
        {
            var item = items.Item();
            WriteText(item, "Key", key);
            WriteText(item, "LocalId", data?.LocalId);
            WriteText(item, "RawData", rawData);
            var components = item.Nodes("Component", data?.Components.Count ?? 0);
            foreach (var component in data?.Components ?? []) ObjectType.WriteObject(components.Item(), component.ComponentObject);
            components.Finish();
        }
        items.Finish();
    }

    // Invalid records and components are logged and skipped. Everything else is loaded.
    void ReadRecord(IDataReader reader)
    {
        // A record without a key still has to be read completely, because the next one can only be read after it.
        var key = ReadId(reader, "Key");
        var localId = ReadId(reader, "LocalId");
        var rawData = ReadText(reader, "RawData");
        if (key != null && rawData != null) _rawDataList.Add(new RawStringData(key, rawData));

        DataObject? data = null;
        foreach (var component in reader.Nodes("Component"))
            Try(key, () =>
            {
                // DataComponent isn't a registered type. Without this hint, a component without a type name would be
                // skipped silently. With the hint, it is an error.
                if (ObjectType.ReadObject(component, typeof(DataComponent)) is not { } obj || key == null) return;
                data ??= new DataObject(key, localId);
                data.Add(obj);
            });
        if (data != null) Try(key, () => AddDataObject(data));
    }

    void Try(string? key, Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            new DataException($"Data read failed. Key:{Key} TableId:{TableId} Key:{key} {e.Message}", e).LogError();
        }
    }

    // A record can have a text but no objects. It is written at a position where the objects and the texts both keep their order.
    IEnumerable<(string? Key, DataObject? Data, string? RawData)> Records()
    {
        var next = 0;
        foreach (var data in _dataList)
        {
            var own = _rawDataList.FindIndex(next, raw => raw.Name == data.Key);
            for (; next < own; next++) yield return (_rawDataList[next].Name, null, _rawDataList[next].Data);
            yield return (data.Key, data, own < 0 ? null : _rawDataList[next++].Data);
        }
        for (; next < _rawDataList.Count; next++) yield return (_rawDataList[next].Name, null, _rawDataList[next].Data);
    }

    // Marks null texts. Scripts can be empty, and some formats would otherwise confuse an empty text with null.
    static void WriteText(IDataWriter writer, string name, string? text)
    {
        var node = writer.Node(name);
        node.WriteEmpty(text == null);
        if (text != null) node.WriteString(text);
    }

    static string? ReadText(IDataReader reader, string name)
    {
        var node = reader.Node(name);
        return node.ReadIsEmpty() ? null : node.ReadString();
    }

    static string? ReadId(IDataReader reader, string name) => ReadText(reader, name) is { Length: > 0 } id ? id : null;
}

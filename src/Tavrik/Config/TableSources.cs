using System.Text.Json.Nodes;
using Halvex.Json;

namespace Tavrik.Data;

/// <summary>
/// Fills the data store from the files that people write in content/tables. There a record stands under its kind and its key:
/// <c>{ "StickInfo": { "Stick.Bamboo": { "StickLength": 7 } } }</c>.
/// </summary>
public static class TableSources
{
    const string Kinds = "Tavrik.Model.";

    public static void LoadFolder(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*.json").Order(StringComparer.Ordinal))
            DataStorage.AddCollection(Read(Path.GetFileNameWithoutExtension(file), File.ReadAllText(file)), DataConflictMode.Override);
        Model.Model.CreateCache();
    }

    /// <summary>One file. Records of several kinds may share a key.</summary>
    public static DataCollection Read(string name, string json)
    {
        var records = new Dictionary<string, DataObject>(StringComparer.Ordinal);
        foreach (var (kind, table) in JsonNode.Parse(json)!.AsObject())
            foreach (var (key, record) in table!.AsObject())
            {
                if (!records.TryGetValue(key, out var data)) records.Add(key, data = new(key, key));
                record!["@type"] = Kinds + kind;
                data.Add(ObjectType.ReadObject(new JsonDataReader(record))
                    ?? throw new InvalidDataException($"{name}: {kind} {key} can't be read."));
            }
        var collection = new DataCollection(name, name);
        foreach (var data in records.Values) collection.AddDataObject(data);
        return collection;
    }
}

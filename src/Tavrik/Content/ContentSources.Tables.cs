using System.Text.Json.Nodes;
using Halvex.Json;

namespace Tavrik.Data;

partial class ContentSources
{
    const string TypeName = "@type";

    // Settings of the table itself start with a lower-case letter, keys never do.
    static JsonObject Table(string name, JsonObject source)
    {
        var type = (string?)source["type"];
        source.Remove("type");
        foreach (var (key, record) in source.ToArray()) Complete(source, key, Fields(key, record));
        return Collection(name, source.Select(record => Entry(record.Key, Components(type, (JsonObject)record.Value!)
            .Select(component => Readable(record.Key, component)))));
    }

    // A record with "like" inherits every field that it doesn't set itself.
    static void Complete(JsonObject source, string key, JsonObject record)
    {
        if ((string?)record["like"] is not { } like) return;
        record.Remove("like");
        if (source[like] is not JsonObject model) throw new InvalidDataException($"{key} is like {like}, which doesn't exist.");
        Complete(source, like, model);
        foreach (var (field, value) in model)
            if (!record.ContainsKey(field)) record[field] = value?.DeepClone();
    }

    // Returns the entry's own record, and those that are nested in it under the names of their types. An inherited
    // record is left out if the entry sets it to null.
    static IEnumerable<JsonObject> Components(string? type, JsonObject entry)
    {
        var own = ContentTypes.Find(type);
        var others = entry.Where(member => ContentTypes.Find(member.Key) != null && own?.GetField(member.Key) == null).ToArray();
        foreach (var (name, _) in others) entry.Remove(name);
        if (type != null) yield return Typed(type, entry);
        foreach (var (name, record) in others)
            if (record is JsonObject fields) yield return Typed(name, fields);
    }

    // Checks that the data store can read a record. Otherwise, the store would just leave it out.
    static JsonObject Readable(string key, JsonObject component)
    {
        try
        {
            ObjectType.ReadObject(new JsonDataReader(component), typeof(DataComponent));
            return component;
        }
        catch (Exception e) when (e is DataException or InvalidOperationException)
        {
            throw new InvalidDataException($"{key} can't be read: {e.GetBaseException().Message}", e);
        }
    }

    static JsonObject Typed(string type, JsonObject fields)
    {
        var record = new JsonObject { [TypeName] = type };
        foreach (var (name, value) in fields) record[name] = value?.DeepClone();
        NameTypes(record);
        return record;
    }

    static void NameTypes(JsonNode? node)
    {
        if (node is JsonObject record)
        {
            if ((string?)record[TypeName] is { } name)
                record[TypeName] = (ContentTypes.Find(name) ?? throw new InvalidDataException(ContentTypes.NoSuchType(name))).FullName;
            foreach (var (_, value) in record) NameTypes(value);
        }
        else if (node is JsonArray list)
            foreach (var item in list) NameTypes(item);
    }

    /// <summary>Removes all records whose "@type" doesn't exist, and reports each with its path in the file.</summary>
    static void RemoveUnknownTypes(JsonNode source, Action<string> report)
    {
        var unknown = new List<JsonNode>();
        Find(source);
        foreach (var record in unknown)
        {
            report($"{record.GetPath()[2..]}: {ContentTypes.NoSuchType((string)record[TypeName]!)}");
            if (record.Parent is JsonArray list) list.Remove(record);
            else record.Parent!.AsObject().Remove(record.GetPropertyName());
        }

        void Find(JsonNode? node)
        {
            if (node is JsonObject record)
            {
                if (record[TypeName] is { } name && ContentTypes.Find((string?)name) == null) unknown.Add(record);
                else foreach (var (_, value) in record) Find(value);
            }
            else if (node is JsonArray list)
                foreach (var item in list) Find(item);
        }
    }
}

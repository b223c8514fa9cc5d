using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Halvex.Json;

/// <summary>Reads a JSON value; one that is missing reads like null.</summary>
public sealed class JsonDataReader(JsonNode? obj) : IDataReader
{
    static readonly JsonDocumentOptions Options = new() { MaxDepth = Nesting.MaxLevels, AllowDuplicateProperties = false };

    /// <summary>Reads a text whose root is an object; any other root reads as empty.</summary>
    public static IDataReader Create(string json) =>
        JsonNode.Parse(json, null, Options) is JsonObject root ? new JsonDataReader(root) : EmptyDataReader.Empty;

    public IDataReader Node(string name) => obj is JsonObject o ? new JsonDataReader(o[name]) : EmptyDataReader.Empty;

    public IEnumerable<IDataReader> Nodes(string name)
    {
        if (obj is not JsonObject o || o[name] is not JsonArray array) yield break;
        foreach (var item in array) yield return new JsonDataReader(item);
    }

    public bool ReadIsEmpty() => obj == null;

    public string? ReadTypeName() =>
        obj is JsonObject o && o["@type"] is JsonValue name && name.GetValueKind() == JsonValueKind.String ? name.GetValue<string>() : null;

    public bool ReadBoolean() => Convert.ToBoolean(Scalar, CultureInfo.InvariantCulture);
    public byte ReadByte() => Convert.ToByte(Scalar, CultureInfo.InvariantCulture);
    public sbyte ReadSByte() => Convert.ToSByte(Scalar, CultureInfo.InvariantCulture);
    public short ReadInt16() => Convert.ToInt16(Scalar, CultureInfo.InvariantCulture);
    public ushort ReadUInt16() => Convert.ToUInt16(Scalar, CultureInfo.InvariantCulture);
    public int ReadInt32() => Convert.ToInt32(Scalar, CultureInfo.InvariantCulture);
    public uint ReadUInt32() => Convert.ToUInt32(Scalar, CultureInfo.InvariantCulture);
    public long ReadInt64() => Convert.ToInt64(Scalar, CultureInfo.InvariantCulture);
    public ulong ReadUInt64() => Convert.ToUInt64(Scalar, CultureInfo.InvariantCulture);

    // Straight from the digits: by way of a double the last bit may change.
    public float ReadSingle() =>
        obj is JsonValue value && value.TryGetValue<float>(out var single) ? single : Convert.ToSingle(Scalar, CultureInfo.InvariantCulture);

    public double ReadDouble() => Convert.ToDouble(Scalar, CultureInfo.InvariantCulture);
    public string? ReadString() => obj == null ? null : JsonScalars.Text(obj);

    /// <summary>The zero date when there is none or it can't be read.</summary>
    public DateTime ReadDateTime() =>
        DateTime.TryParse(ReadString(), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var date) ? date : default;

    public byte[] ReadBytes() => Convert.FromBase64String(ReadString()!);

    object? Scalar => obj == null ? null : JsonScalars.Plain(obj);
}

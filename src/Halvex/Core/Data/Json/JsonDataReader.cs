using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Halvex.Json;

/// <summary>Reads a JSON value. A missing value is read like null.</summary>
public sealed class JsonDataReader : IDataReader
{
    static readonly JsonDocumentOptions _options = new() { MaxDepth = Nesting.MaxLevels, AllowDuplicateProperties = false };
    static readonly JsonSerializerOptions _built = new() { MaxDepth = Nesting.MaxLevels };

    // An element refers to the parsed text, so no objects are created for values that nobody reads.
    readonly JsonElement _value;
    readonly string _name;

    JsonDataReader(JsonElement value, string name = "") => (_value, _name) = (value, name);

    public JsonDataReader(JsonNode? obj) : this(obj == null ? default : JsonSerializer.SerializeToElement(obj, _built)) { }

    /// <summary>Reads a text whose root is an object. For any other root, returns an empty reader.</summary>
    public static IDataReader Create(string json) =>
        JsonElement.Parse(json, _options) is { ValueKind: JsonValueKind.Object } root ? new JsonDataReader(root) : EmptyDataReader.Empty;

    public IDataReader Node(string name) =>
        _value.ValueKind == JsonValueKind.Object ? new JsonDataReader(Member(name), name) : EmptyDataReader.Empty;

    public IEnumerable<IDataReader> Nodes(string name)
    {
        if (Member(name) is not { ValueKind: JsonValueKind.Array } array) yield break;
        foreach (var item in array.EnumerateArray()) yield return new JsonDataReader(item, name);
    }

    public bool ReadIsEmpty() => _value.ValueKind is JsonValueKind.Undefined or JsonValueKind.Null;

    public string? ReadTypeName() => Member("@type") is { ValueKind: JsonValueKind.String } name ? name.GetString() : null;

    public bool ReadBoolean() => Read(Convert.ToBoolean);
    public byte ReadByte() => Read(Convert.ToByte);
    public sbyte ReadSByte() => Read(Convert.ToSByte);
    public short ReadInt16() => Read(Convert.ToInt16);
    public ushort ReadUInt16() => Read(Convert.ToUInt16);
    public int ReadInt32() => Read(Convert.ToInt32);
    public uint ReadUInt32() => Read(Convert.ToUInt32);
    public long ReadInt64() => Read(Convert.ToInt64);
    public ulong ReadUInt64() => Read(Convert.ToUInt64);

    // Converts the digits directly. Converting them to a double first could change the last bit.
    public float ReadSingle() =>
        _value.ValueKind == JsonValueKind.Number && _value.TryGetSingle(out var single)
            ? single : Read(Convert.ToSingle);

    public double ReadDouble() => Read(Convert.ToDouble);

    public string? ReadString() => Scalar switch
    {
        null => null,
        JsonElement value => JsonSerializer.Serialize(value, _built),
        var value => Convert.ToString(value, CultureInfo.InvariantCulture),
    };

    /// <summary>Returns the default date if there is none or if it can't be read.</summary>
    public DateTime ReadDateTime() =>
        DateTime.TryParse(ReadString(), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var date) ? date : default;

    public byte[] ReadBytes() => Convert.FromBase64String(ReadString()!);

    T Read<T>(Func<object?, IFormatProvider, T> convert)
    {
        try
        {
            return convert(Scalar, CultureInfo.InvariantCulture);
        }
        catch (Exception e)
        {
            e.Data["Field"] = _name;
            throw;
        }
    }

    JsonElement Member(string name) =>
        _value.ValueKind == JsonValueKind.Object && _value.TryGetProperty(name, out var member) ? member : default;

    // A number becomes an int, long, ulong or double, whichever fits first.
    object? Scalar => _value.ValueKind switch
    {
        JsonValueKind.Undefined or JsonValueKind.Null => null,
        JsonValueKind.String => _value.GetString(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        JsonValueKind.Number when _value.TryGetInt32(out var i) => i,
        JsonValueKind.Number when _value.TryGetInt64(out var l) => l,
        JsonValueKind.Number when _value.TryGetUInt64(out var u) => u,
        JsonValueKind.Number => _value.GetDouble(),
        _ => _value,
    };
}

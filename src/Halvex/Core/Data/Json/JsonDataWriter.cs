using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Halvex.Json;

/// <summary>Builds a JSON value. Each child passes its own value to its parent as soon as there is one.</summary>
public sealed class JsonDataWriter : IDataWriter
{
    static readonly JsonSerializerOptions _compact =
        new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, MaxDepth = Nesting.MaxLevels };
    static readonly JsonSerializerOptions _indented = new(_compact) { WriteIndented = true };

    readonly Action<JsonNode?>? _setter;
    IReadOnlyCollection<string> _secretFields = [];
    bool _isWritten;

    /// <summary>Creates the writer of a root. Its result is <see cref="Value"/>.</summary>
    public JsonDataWriter() { }

    public JsonDataWriter(Action<JsonNode?> setter)
    {
        ArgumentNullException.ThrowIfNull(setter);
        _setter = setter;
    }

    /// <summary>Whether secret fields are written as "***", also in inner records. Set this when the result is shown to anybody.</summary>
    public bool HidesSecrets { get; init; }

    /// <summary>The written value. Null if nothing was written, or if the value itself is null.</summary>
    public JsonNode? Value { get; private set; }

    public void Reset()
    {
        Value = null;
        _isWritten = false;
    }

    public override string? ToString() => ToString(false);

    /// <summary>Returns an object or array as JSON, and any other value as plain text. Returns null if nothing was written.</summary>
    public string? ToString(bool niceFormat) => Value switch
    {
        null => _isWritten ? "null" : null,
        JsonValue => new JsonDataReader(Value).ReadString(),
        _ => Value.ToJsonString(niceFormat ? _indented : _compact),
    };

    public void BeginRecord(Type type)
    {
        if (HidesSecrets) _secretFields = ObjectType.GetClassTypeInfo(type)?.SecretFields ?? [];
    }

    public IDataWriter Node(string name) =>
        Object() is not { } obj || Hide(obj, name) ? EmptyDataWriter.Empty
            : new JsonDataWriter(value => obj.Add(name, value)) { HidesSecrets = HidesSecrets };

    public IDataArrayWriter Nodes(string name, int count)
    {
        if (Object() is not { } obj || Hide(obj, name)) return EmptyDataArrayWriter.Empty;
        var array = new JsonArray();
        obj.Add(name, array);
        return new JsonDataArrayWriter(array) { HidesSecrets = HidesSecrets };
    }

    public void WriteEmpty(bool empty)
    {
        if (empty && !_isWritten) Set(null);
    }

    public void WriteTypeName(string typeName)
    {
        if (Value is not JsonObject) Set(new JsonObject());
        ((JsonObject)Value!).Add("@type", typeName);
    }

    public void WriteBoolean(bool value) => Set(value);
    public void WriteByte(byte value) => Set(value);
    public void WriteSByte(sbyte value) => Set(value);
    public void WriteInt16(short value) => Set(value);
    public void WriteUInt16(ushort value) => Set(value);
    public void WriteInt32(int value) => Set(value);
    public void WriteUInt32(uint value) => Set(value);
    public void WriteInt64(long value) => Set(value);
    public void WriteUInt64(ulong value) => Set(value);

    /// <summary>Writes infinity and NaN as texts, because JSON has no numbers for them.</summary>
    public void WriteSingle(float value) => Set(float.IsFinite(value) ? value : value.ToString(CultureInfo.InvariantCulture));

    /// <inheritdoc cref="WriteSingle"/>
    public void WriteDouble(double value) => Set(double.IsFinite(value) ? value : value.ToString(CultureInfo.InvariantCulture));

    public void WriteString(string? value) => Set(value);

    /// <summary>Writes a date in the format ISO 8601, with its ticks and its kind.</summary>
    public void WriteDateTime(DateTime value) => Set(value.ToString("O", CultureInfo.InvariantCulture));

    public void WriteBytes(byte[] b, int offset, int length) => Set(Convert.ToBase64String(b, offset, length));

    bool Hide(JsonObject obj, string name)
    {
        if (!_secretFields.Contains(name)) return false;
        obj.Add(name, "***");
        return true;
    }

    JsonObject? Object()
    {
        if (!_isWritten) Set(new JsonObject());
        return Value as JsonObject;
    }

    void Set(JsonNode? value)
    {
        _isWritten = true;
        Value = value;
        _setter?.Invoke(value);
    }
}

/// <summary>A writer for the items of a JSON array.</summary>
public sealed class JsonDataArrayWriter : IDataArrayWriter
{
    public JsonDataArrayWriter() : this([]) { }

    public JsonDataArrayWriter(JsonArray ary)
    {
        ArgumentNullException.ThrowIfNull(ary);
        Value = ary;
    }

    public JsonArray Value { get; }

    /// <inheritdoc cref="JsonDataWriter.HidesSecrets"/>
    public bool HidesSecrets { get; init; }

    public IDataWriter Item() => new JsonDataWriter(Value.Add) { HidesSecrets = HidesSecrets };
    public void Finish() { }
}

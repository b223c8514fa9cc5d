/*
 * Holds one table of primitive types, each with a key, an alias, a reader and a writer, and turns
 * its rows into type infos. TypeFamily.RegisterPrimaryInfos walks Kinds and calls Create for each,
 * while GetReader and GetWriter give direct access to the delegates without creating an info.
 */
namespace Halvex;

/// <summary>A primitive type. It is registered like a record, so that its values can be written with the name of their type.</summary>
public sealed class PrimaryTypeInfo : ClassTypeInfo
{
    sealed record Primitive(string Key, string? Alias, ObjectType.ReadDelegate Reader, ObjectType.WriteDelegate Writer);

    static readonly (Type Kind, Primitive Primitive)[] _primitives =
    [
        Row<bool>("Boolean", "bool", r => r.ReadBoolean(), (w, v) => w.WriteBoolean(v)),
        Row<sbyte>("SByte", "sbyte", r => r.ReadSByte(), (w, v) => w.WriteSByte(v)),
        Row<byte>("Byte", "byte", r => r.ReadByte(), (w, v) => w.WriteByte(v)),
        Row<short>("Int16", "short", r => r.ReadInt16(), (w, v) => w.WriteInt16(v)),
        Row<ushort>("UInt16", "ushort", r => r.ReadUInt16(), (w, v) => w.WriteUInt16(v)),
        Row<int>("Int32", "int", r => r.ReadInt32(), (w, v) => w.WriteInt32(v)),
        Row<uint>("UInt32", "uint", r => r.ReadUInt32(), (w, v) => w.WriteUInt32(v)),
        Row<long>("Int64", "long", r => r.ReadInt64(), (w, v) => w.WriteInt64(v)),
        Row<ulong>("UInt64", "ulong", r => r.ReadUInt64(), (w, v) => w.WriteUInt64(v)),
        Row<float>("Single", "float", r => r.ReadSingle(), (w, v) => w.WriteSingle(v)),
        Row<double>("Double", "double", r => r.ReadDouble(), (w, v) => w.WriteDouble(v)),
        Row<DateTime>("DateTime", null, r => r.ReadDateTime(), (w, v) => w.WriteDateTime(v)),
        Row<string?>("String", "string", r => r.ReadString(), (w, v) => w.WriteString(v)),
    ];

    /// <summary>
    /// Static fields are initialised in textual order, so this must stay below the table. A type
    /// listed twice would make ToDictionary throw.
    /// </summary>
    static readonly Dictionary<Type, Primitive> _byKind = _primitives.ToDictionary(p => p.Kind, p => p.Primitive);

    /// <summary>
    /// Cloning returns the source itself, since these values are immutable. The exchanger does
    /// nothing because a primitive has no fields to visit.
    /// </summary>
    PrimaryTypeInfo(Type kind, Primitive p) : base(kind, p.Key, p.Alias, p.Reader, p.Writer,
        (source, _, _) => source, (a, b) => Equals(a, b), (_, _) => { })
    { }

    /// <summary>The primitive types, in the order in which they are registered.</summary>
    public static IEnumerable<Type> Kinds => _primitives.Select(p => p.Kind);

    /// <summary>
    /// Returns null for a type outside the table, such as decimal, and a new instance on each
    /// successful call.
    /// </summary>
    public static PrimaryTypeInfo? Create(Type kind) =>
        _byKind.TryGetValue(kind, out var p) ? new PrimaryTypeInfo(kind, p) : null;

    public static ObjectType.ReadDelegate? GetReader(Type kind) => _byKind.GetValueOrDefault(kind)?.Reader;
    public static ObjectType.WriteDelegate? GetWriter(Type kind) => _byKind.GetValueOrDefault(kind)?.Writer;

    public override bool IsPrimitive() => true;

    /// <summary>
    /// Wraps the typed delegates in untyped ones. The cast unboxes exactly: a boxed int given to
    /// the long writer throws InvalidCastException. Null passes only for string.
    /// </summary>
    static (Type, Primitive) Row<T>(string key, string? alias, Func<IDataReader, T> read, Action<IDataWriter, T> write) =>
        (typeof(T), new Primitive(key, alias, reader => read(reader), (writer, value) => write(writer, (T)value!)));
}

using System.Collections;

namespace Halvex;

// Writes the values that ObjectType.Reading.cs reads.
partial class ObjectType
{
    public static void WriteBoolean(IDataWriter writer, bool value) => writer.WriteBoolean(value);
    public static void WriteByte(IDataWriter writer, byte value) => writer.WriteByte(value);
    public static void WriteSByte(IDataWriter writer, sbyte value) => writer.WriteSByte(value);
    public static void WriteInt16(IDataWriter writer, short value) => writer.WriteInt16(value);
    public static void WriteUInt16(IDataWriter writer, ushort value) => writer.WriteUInt16(value);
    public static void WriteInt32(IDataWriter writer, int value) => writer.WriteInt32(value);
    public static void WriteUInt32(IDataWriter writer, uint value) => writer.WriteUInt32(value);
    public static void WriteInt64(IDataWriter writer, long value) => writer.WriteInt64(value);
    public static void WriteUInt64(IDataWriter writer, ulong value) => writer.WriteUInt64(value);
    public static void WriteSingle(IDataWriter writer, float value) => writer.WriteSingle(value);
    public static void WriteDouble(IDataWriter writer, double value) => writer.WriteDouble(value);
    public static void WriteString(IDataWriter writer, string? value) => writer.WriteString(value);
    public static void WriteDateTime(IDataWriter writer, DateTime value) => writer.WriteDateTime(value);

    public static void Write(IDataWriter writer, Action<IDataWriter, object?> write, object? obj)
    {
        writer.WriteEmpty(obj == null);
        if (obj == null) return;
        using (Nesting.Enter())
        {
            writer.BeginRecord(obj.GetType());
            write(writer, obj);
        }
    }

    public static void Write(Type type, IDataWriter writer, object? obj)
    {
        if (obj == null) writer.WriteEmpty(true);
        else if (GetClassTypeInfo(type)?.Writer is { } write)
        {
            writer.WriteEmpty(false);
            WriteNested(write, writer, obj);
        }
        else if (GetEnumTypeInfo(type) != null) writer.WriteString(obj.ToString());
        else throw FormatterNotFound(type);
    }

    public static void Write<T>(IDataWriter writer, T? obj) => Write(typeof(T), writer, obj);

    public static void WritePrimative(IDataWriter writer, object? value)
    {
        switch (value)
        {
            case bool v: writer.WriteBoolean(v); break;
            case byte v: writer.WriteByte(v); break;
            case sbyte v: writer.WriteSByte(v); break;
            case short v: writer.WriteInt16(v); break;
            case ushort v: writer.WriteUInt16(v); break;
            case int v: writer.WriteInt32(v); break;
            case uint v: writer.WriteUInt32(v); break;
            case long v: writer.WriteInt64(v); break;
            case ulong v: writer.WriteUInt64(v); break;
            case float v: writer.WriteSingle(v); break;
            case double v: writer.WriteDouble(v); break;
            case string v: writer.WriteString(v); break;
            default: throw new NotSupportedException();
        }
    }

    /// <summary>Writes a value with the name of its type, so that it can be read without knowing the type.</summary>
    public static void WriteObject(IDataWriter writer, object? obj)
    {
        if (obj == null)
        {
            writer.WriteEmpty(true);
            return;
        }

        var type = obj.GetType();
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            WriteObjects(writer, type.GetGenericArguments()[0], ((IList)obj).Count, (IList)obj);
            return;
        }
        if (obj is Array array)
        {
            WriteObjects(writer, type.GetElementType()!, array.Length, array);
            return;
        }

        var info = GetTypeInfo(type);
        switch (info)
        {
            case ClassTypeInfo { Writer: { } write }:
                writer.WriteEmpty(false);
                writer.WriteTypeName(info.GetName());
                WriteNested(write, info.IsPrimitive() ? writer.Node("Value") : writer, obj);
                break;
            case EnumTypeInfo:
                writer.WriteEmpty(false);
                writer.WriteTypeName(info.GetName());
                writer.Node("Value").WriteString(obj.ToString());
                break;
            default:
                throw FormatterNotFound(type);
        }
    }

    public static void WriteObjects<T>(IDataWriter writer, List<T>? list) => WriteObjects(writer, typeof(T), list?.Count ?? 0, list);
    public static void WriteObjects<T>(IDataWriter writer, T[]? array) => WriteObjects(writer, typeof(T), array?.Length ?? 0, array);

    public static void WriteObjects(IDataWriter writer, Type type, int count, IEnumerable? objs)
    {
        if (objs == null)
        {
            writer.WriteEmpty(true);
            return;
        }

        var info = GetTypeInfo(type);
        var write = (info as ClassTypeInfo)?.Writer;
        if (write == null && info is not EnumTypeInfo) throw FormatterNotFound(type);

        writer.WriteEmpty(false);
        writer.WriteTypeName(info!.GetName() + "[]");
        write ??= (item, obj) => item.WriteString(obj!.ToString());
        using (Nesting.Enter())
        {
            var items = writer.Nodes("Array", count);
            foreach (var obj in objs)
            {
                var item = items.Item();
                item.WriteEmpty(obj == null);
                if (obj != null) WriteNested(write, item, obj);
            }
            items.Finish();
        }
    }

    internal static void WriteNested(WriteDelegate write, IDataWriter writer, object obj)
    {
        using (Nesting.Enter())
        {
            writer.BeginRecord(obj.GetType());
            write(writer, obj);
        }
    }

    static InvalidOperationException FormatterNotFound(Type type) => new($"Type formatter not found : {type.FullName}.");
}

using System.Collections;
using Halvex.Helpers;

namespace Halvex;

// Reads and writes simple values, records that can be null, and values together with the names of their types.
public static partial class ObjectType
{
    public static bool ReadBoolean(IDataReader? reader) => reader?.ReadBoolean() ?? false;
    public static byte ReadByte(IDataReader? reader) => reader?.ReadByte() ?? 0;
    public static sbyte ReadSByte(IDataReader? reader) => reader?.ReadSByte() ?? 0;
    public static short ReadInt16(IDataReader? reader) => reader?.ReadInt16() ?? 0;
    public static ushort ReadUInt16(IDataReader? reader) => reader?.ReadUInt16() ?? 0;
    public static int ReadInt32(IDataReader? reader) => reader?.ReadInt32() ?? 0;
    public static uint ReadUInt32(IDataReader? reader) => reader?.ReadUInt32() ?? 0;
    public static long ReadInt64(IDataReader? reader) => reader?.ReadInt64() ?? 0;
    public static ulong ReadUInt64(IDataReader? reader) => reader?.ReadUInt64() ?? 0;
    public static float ReadSingle(IDataReader? reader) => reader?.ReadSingle() ?? 0;
    public static double ReadDouble(IDataReader? reader) => reader?.ReadDouble() ?? 0;
    public static string? ReadString(IDataReader? reader) => reader?.ReadString();
    public static DateTime ReadDateTime(IDataReader? reader) => reader?.ReadDateTime() ?? default;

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

    /// <summary>Reads a record that can be null.</summary>
    public static T? Read<T>(IDataReader? reader, Func<IDataReader, T> read) where T : class
    {
        if (reader == null || reader.ReadIsEmpty()) return null;
        Nesting.Enter();
        try { return read(reader); }
        finally { Nesting.Leave(); }
    }

    public static void Write(IDataWriter writer, Action<IDataWriter, object?> write, object? obj)
    {
        writer.WriteEmpty(obj == null);
        if (obj == null) return;
        Nesting.Enter();
        try
        {
            writer.BeginRecord(obj.GetType());
            write(writer, obj);
        }
        finally { Nesting.Leave(); }
    }

    /// <summary>Reads a record without the name of its type, because both sides know the type.</summary>
    public static object? Read(Type type, IDataReader? reader)
    {
        if (reader == null || reader.ReadIsEmpty()) return null;
        return ReadNested(ReaderOf(type), reader);
    }

    public static T? Read<T>(IDataReader? reader) => Read(typeof(T), reader) is { } obj ? (T)obj : default;

    public static void Write(Type type, IDataWriter writer, object? obj)
    {
        if (obj == null)
            writer.WriteEmpty(true);
        else if (GetClassTypeInfo(type)?.Writer is { } write)
        {
            writer.WriteEmpty(false);
            WriteNested(write, writer, obj);
        }
        else if (GetEnumTypeInfo(type) != null)
            writer.WriteString(obj.ToString());
        else
            throw FormatterNotFound(type);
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
        Nesting.Enter();
        try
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
        finally { Nesting.Leave(); }
    }

    /// <summary>
    /// Reads a value that was written by <see cref="WriteObject"/>. The hint is used if the document contains no known type name.
    /// </summary>
    public static object? ReadObject(IDataReader? reader, Type? hintType = null)
    {
        if (reader == null || reader.ReadIsEmpty()) return null;
        var name = reader.ReadTypeName() ?? "";
        if (name.Length == 0 && hintType == null) return null;

        var isArray = StripArray(ref name);
        var info = GetTypeInfo(name) ?? (hintType == null ? null : GetTypeInfo(hintType))
            ?? throw new InvalidOperationException("ReadObject failed, type name not found : " + name + ".");
        try
        {
            return ReadValue(reader, info, isArray);
        }
        catch (Exception e)
        {
            throw new DataException("ReadObject failed : " + name, e);
        }
    }

    /// <summary>
    /// Reads a value like <see cref="ReadObject"/>. If that fails, returns false and logs the reason instead of
    /// throwing an exception.
    /// </summary>
    public static bool TryReadObject(IDataReader? reader, out string? typeName, out object? obj, out bool isArray)
    {
        typeName = null;
        obj = null;
        isArray = false;
        if (reader == null) return false;
        if (reader.ReadIsEmpty()) return true;
        var name = reader.ReadTypeName();
        if (string.IsNullOrEmpty(name)) return false;

        isArray = StripArray(ref name);
        typeName = name;
        try
        {
            var info = GetTypeInfo(name) ?? throw new DataException("There is no such type.");
            obj = ReadValue(reader, info, isArray);
            return true;
        }
        catch (Exception e)
        {
            // Both texts are limited, because they can be as long as the message.
            Logs.LogError($"{name.Limit(100)} can't be read: {CauseOf(e).Limit(200)}");
            return false;
        }
    }

    static string CauseOf(Exception e) =>
        (e.Data["Field"] is { } field ? $"{field}: {e.Message}" : e.Message) + (e.InnerException is { } inner ? " " + CauseOf(inner) : "");

    static bool StripArray(ref string name)
    {
        if (!name.EndsWith("[]", StringComparison.Ordinal)) return false;
        name = name[..^2];
        return true;
    }

    static object? ReadValue(IDataReader reader, TypeInfo info, bool isArray)
    {
        if (isArray) return ReadList(reader, info);
        if (info.IsEnum()) return ReadEnum(reader.Node("Value"), info.Type);
        return ReadNested(ReaderOf(info.Type), info.IsPrimitive() ? reader.Node("Value") : reader);
    }

    static IList ReadList(IDataReader reader, TypeInfo info)
    {
        var read = info.IsEnum() ? item => ReadEnum(item, info.Type) : ReaderOf(info.Type);
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(info.Type))!;
        Nesting.Enter();
        try
        {
            foreach (var item in reader.Nodes("Array"))
                list.Add(item.ReadIsEmpty() ? null : ReadNested(read, item));
        }
        finally { Nesting.Leave(); }
        return list;
    }

    internal static object? ReadNested(ReadDelegate read, IDataReader reader)
    {
        Nesting.Enter();
        try { return read(reader); }
        finally { Nesting.Leave(); }
    }

    internal static void WriteNested(WriteDelegate write, IDataWriter writer, object obj)
    {
        Nesting.Enter();
        try
        {
            writer.BeginRecord(obj.GetType());
            write(writer, obj);
        }
        finally { Nesting.Leave(); }
    }

    static ReadDelegate ReaderOf(Type type) => GetClassTypeInfo(type)?.Reader
        ?? throw new InvalidOperationException($"Class type formatter not found : {type.FullName}.");

    static InvalidOperationException FormatterNotFound(Type type) => new($"Type formatter not found : {type.FullName}.");
}

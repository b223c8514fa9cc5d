using System.Collections;
using Halvex.Helpers;

namespace Halvex;

// Reads simple values, records that can be null, and values together with the names of their types.
partial class ObjectType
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

    /// <summary>Reads a record that can be null.</summary>
    public static T? Read<T>(IDataReader? reader, Func<IDataReader, T> read) where T : class
    {
        if (reader == null || reader.ReadIsEmpty()) return null;
        using (Nesting.Enter()) return read(reader);
    }

    /// <summary>Reads a record without the name of its type, because both sides know the type.</summary>
    public static object? Read(Type type, IDataReader? reader)
    {
        if (reader == null || reader.ReadIsEmpty()) return null;
        return ReadNested(ReaderOf(type), reader);
    }

    public static T? Read<T>(IDataReader? reader) => Read(typeof(T), reader) is { } obj ? (T)obj : default;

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
        using (Nesting.Enter())
            foreach (var item in reader.Nodes("Array"))
                list.Add(item.ReadIsEmpty() ? null : ReadNested(read, item));
        return list;
    }

    internal static object? ReadNested(ReadDelegate read, IDataReader reader)
    {
        using (Nesting.Enter()) return read(reader);
    }

    static ReadDelegate ReaderOf(Type type) => GetClassTypeInfo(type)?.Reader
        ?? throw new InvalidOperationException($"Class type formatter not found : {type.FullName}.");
}

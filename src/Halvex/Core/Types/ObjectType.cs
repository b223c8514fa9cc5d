using System.Collections.Concurrent;

namespace Halvex;

/// <summary>
/// The registry of all types whose values can be read, written, cloned, compared, or accessed by name. The generated
/// formatters fill it during the start. After that it is only read, also by the network's threads.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.ReadonlySecure)]
public static partial class ObjectType
{
    public delegate object? ReadDelegate(IDataReader reader);
    public delegate void WriteDelegate(IDataWriter writer, object? obj);
    public delegate object? CloneDelegate(object? source, object? target, bool autoNew);
    public delegate bool EqualsDelegate(object? obj1, object? obj2);
    public delegate void ExchangeDelegate(object? obj, IExchange ex);
    public delegate object? GetPropertyDelegate(object obj, string name);
    public delegate void SetPropertyDelegate(object obj, string name, object? value);
    public delegate object? FunctionDelegate(FunctionContext context);

    // Tests run in parallel, so some of them register types while others read.
    static readonly Dictionary<string, TypeFamily> _families = [];
    static readonly ConcurrentDictionary<Type, TypeInfo> _typeInfos = [];
    static readonly ConcurrentDictionary<string, TypeInfo> _typeInfosById = [];
    static readonly ConcurrentDictionary<string, TypeInfo> _typeInfosByTypeName = [];
    static readonly ConcurrentDictionary<string, FunctionInfo> _functions = [];

    // With an explicit static constructor, the types are registered at the first use of this class, and not earlier.
    // HalvexFormatter then uses the class again, so all dictionaries must already exist.
    static ObjectType()
    {
        var system = new TypeFamily("*System", null);
        system.RegisterPrimaryInfos();
        system.RegisterClassType(typeof(Controlling.Controller), "*AssetLink|DController", null);
        RegisterFamily(system);
        HalvexFormatter.Initialize();
        ProcessState.OnReset(_unknownEnumNames.Clear);
    }

    /// <summary>The registered families, in the order in which their keys were first registered.</summary>
    public static IEnumerable<TypeFamily> Families
    {
        get { lock (_families) return [.. _families.Values]; }
    }

    public static void RegisterFamily(TypeFamily family)
    {
        ArgumentNullException.ThrowIfNull(family);
        lock (_families) _families[family.Key] = family;
        foreach (var info in family.TypeInfos) Publish(info);
        foreach (var function in family.FunctionInfos)
            if (!_functions.TryAdd(function.Name, function))
                throw new ArgumentException($"There is a function {function.Name} already.");
        RegisterAssetImplement(family.Key, typeof(TypeFamily), family);
    }

    /// <summary>Registers a single type. It replaces any other type with the same key or name.</summary>
    public static void RegisterType(TypeInfo info)
    {
        _typeInfos[info.Type] = info;
        _typeInfosById[info.Key!] = info;
        _typeInfosByTypeName[info.Type.FullName!] = info;
        if (info.AliasName != null) _typeInfosById[info.AliasName] = info;
    }

    static void Publish(TypeInfo info)
    {
        RegisterType(info);
        RegisterAssetImplement(info.Key!, info.IsEnum() ? typeof(EnumTypeInfo) : typeof(ClassTypeInfo), info);
    }

    public static void RegisterClassType<T>() => RegisterClassType(typeof(T));

    public static void RegisterClassType(Type type) => RegisterClassType(type, type.FullName!, type.FullName);

    public static void RegisterClassType(Type type, string typeName, string? aliasName) =>
        Publish(new ClassTypeInfo(type, typeName, aliasName));

    public static void RegisterClassType(Type type, string typeName, string? aliasName,
        ReadDelegate reader, WriteDelegate writer, CloneDelegate cloner, EqualsDelegate equalsMatcher,
        ExchangeDelegate syncer, GetPropertyDelegate? propGetter = null, SetPropertyDelegate? propSetter = null)
    {
        ArgumentNullException.ThrowIfNull(type);
        ThrowIfEmpty(typeName, nameof(typeName));
        ArgumentNullException.ThrowIfNull(reader);
        ArgumentNullException.ThrowIfNull(writer);
        ArgumentNullException.ThrowIfNull(cloner);
        ArgumentNullException.ThrowIfNull(syncer);
        if (string.IsNullOrEmpty(aliasName)) aliasName = type.FullName;
        Publish(new ClassTypeInfo(type, typeName, aliasName, reader, writer, cloner, equalsMatcher, syncer, propGetter, propSetter));
    }

    public static void RegisterEnumType(Type type, string typeName, string? aliasName)
    {
        ArgumentNullException.ThrowIfNull(type);
        ThrowIfEmpty(typeName, nameof(typeName));
        Publish(new EnumTypeInfo(type, typeName, aliasName));
    }

    public static void RegisterFunction(string name, FunctionDelegate handler)
    {
        ThrowIfEmpty(name, nameof(name));
        ArgumentNullException.ThrowIfNull(handler);
        _functions[name] = new FunctionInfo(name, handler);
    }

    public static object? EmptyDelegate(FunctionContext ctx) => null;

    public static TypeFamily? GetFamily(string? familyName)
    {
        lock (_families) return familyName == null ? null : _families.GetValueOrDefault(familyName);
    }

    /// <summary>Finds a type by its exact run-time type.</summary>
    public static TypeInfo? GetTypeInfo(Type type) => _typeInfos.GetValueOrDefault(type);
    public static ClassTypeInfo? GetClassTypeInfo(Type type) => GetTypeInfo(type) as ClassTypeInfo;
    public static EnumTypeInfo? GetEnumTypeInfo(Type type) => GetTypeInfo(type) as EnumTypeInfo;

    /// <summary>Finds a type by its full name, or else by its key or alias.</summary>
    public static TypeInfo? GetTypeInfo(string? typeName) => Find(_typeInfosByTypeName, typeName) ?? Find(_typeInfosById, typeName);

    /// <summary>Finds a class by its key or alias, or else by its full name.</summary>
    public static ClassTypeInfo? GetClassTypeInfo(string? typeName) =>
        Find(_typeInfosById, typeName) as ClassTypeInfo ?? Find(_typeInfosByTypeName, typeName) as ClassTypeInfo;

    /// <summary>Finds an enumeration by its key or alias, or else by its full name.</summary>
    public static EnumTypeInfo? GetEnumTypeInfo(string? typeName) =>
        Find(_typeInfosById, typeName) as EnumTypeInfo ?? Find(_typeInfosByTypeName, typeName) as EnumTypeInfo;

    public static object? CreateObject(string? typeName)
    {
        var info = GetTypeInfo(typeName);
        if (info == null) return null;
        return info.IsEnum() ? ParseEnumString(info.Type, null) : Activator.CreateInstance(info.Type);
    }

    internal static void ThrowIfEmpty(string? text, string name)
    {
        if (string.IsNullOrEmpty(text)) throw new ArgumentNullException(name);
    }

    static T? Find<T>(ConcurrentDictionary<string, T> table, string? name) where T : class =>
        name == null ? null : table.GetValueOrDefault(name);
}

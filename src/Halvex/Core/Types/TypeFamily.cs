/*
 * Collects the types and functions of one formatter until ObjectType.RegisterFamily publishes them
 * to the global lookups. That method goes through both lists once, so the family must be filled
 * before the call; what is added afterwards is not found by ObjectType's lookups.
 */
namespace Halvex;

/// <summary>A function that is registered under a name.</summary>
public sealed class FunctionInfo(string name, ObjectType.FunctionDelegate handler)
{
    public string Name { get; } = name;
    public ObjectType.FunctionDelegate Handler { get; } = handler;

    public override string ToString() => Name;
}

/// <summary>The types of one formatter, which are registered together.</summary>
public sealed class TypeFamily : Object
{
    readonly string? _name;
    readonly List<TypeInfo> _typeInfos = [];
    readonly List<FunctionInfo> _functionInfos = [];

    public TypeFamily(string key, string? name)
    {
        ArgumentNullException.ThrowIfNull(key);
        Key = key;
        _name = name;
    }

    public string Key { get; }
    public IEnumerable<TypeInfo> TypeInfos => _typeInfos.Pass();
    public IEnumerable<FunctionInfo> FunctionInfos => _functionInfos.Pass();

    /// <summary>
    /// Falls back to the key, so the family created with "*System" and no name is called "*System".
    /// </summary>
    public override string GetName() => _name ?? Key;

    public void RegisterClassType(Type type, string id, string? aliasName,
        ObjectType.ReadDelegate reader, ObjectType.WriteDelegate writer, ObjectType.CloneDelegate cloner,
        ObjectType.EqualsDelegate comparer, ObjectType.ExchangeDelegate exchanger,
        ObjectType.GetPropertyDelegate? propGetter = null, ObjectType.SetPropertyDelegate? propSetter = null,
        params string[] secretFields)
    {
        ArgumentNullException.ThrowIfNull(type);
        ObjectType.ThrowIfEmpty(id, nameof(id));
        ArgumentNullException.ThrowIfNull(reader);
        ArgumentNullException.ThrowIfNull(writer);
        ArgumentNullException.ThrowIfNull(cloner);
        ArgumentNullException.ThrowIfNull(exchanger);
        // The comparer has no check above, but the constructor of ClassTypeInfo rejects null for
        // it too.
        RegisterTypeInfo(new ClassTypeInfo(type, id, aliasName, reader, writer, cloner, comparer, exchanger, propGetter, propSetter)
        {
            SecretFields = secretFields
        });
    }

    /// <summary>
    /// Registers a class without operations: its reader, writer and exchanger stay null, so
    /// RecordText prints only the type's name.
    /// </summary>
    public void RegisterClassType(Type type, string id, string? aliasName) =>
        RegisterTypeInfo(new ClassTypeInfo(type, id, aliasName));

    public void RegisterEnumType(Type type, string typeName, string? aliasName)
    {
        ArgumentNullException.ThrowIfNull(type);
        ObjectType.ThrowIfEmpty(typeName, nameof(typeName));
        RegisterTypeInfo(new EnumTypeInfo(type, typeName, aliasName));
    }

    /// <summary>
    /// Duplicate names are accepted here, but RegisterFamily throws an ArgumentException when a
    /// function's name is already taken.
    /// </summary>
    public void RegisterFunction(string name, ObjectType.FunctionDelegate handler)
    {
        ArgumentNullException.ThrowIfNull(name);
        ArgumentNullException.ThrowIfNull(handler);
        _functionInfos.Add(new FunctionInfo(name, handler));
    }

    /// <summary>
    /// An info refers to a single family, so adding it to another one overwrites the reference. Two
    /// infos with the same key can both be listed; in ObjectType's lookup by key, the later one
    /// wins.
    /// </summary>
    public void RegisterTypeInfo(TypeInfo typeInfo)
    {
        typeInfo.Family = this;
        _typeInfos.Add(typeInfo);
    }

    public void RegisterPrimaryInfos()
    {
        // Create can't return null here, because Kinds and its dictionary come from the same
        // table.
        foreach (var kind in PrimaryTypeInfo.Kinds) RegisterTypeInfo(PrimaryTypeInfo.Create(kind)!);
    }
}

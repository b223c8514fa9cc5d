namespace Halvex;

/// <summary>A registered type with its key and its name.</summary>
public abstract class TypeInfo : ResourceObject
{
    readonly string _name;

    protected TypeInfo(Type type, string key, string? aliasName)
    {
        ArgumentNullException.ThrowIfNull(type);
        ObjectType.ThrowIfEmpty(key, nameof(key));
        Type = type;
        Key = key;
        AliasName = string.IsNullOrEmpty(aliasName) ? null : aliasName;
        _name = AliasName ?? type.FullName!;
    }

    public Type Type { get; }
    public TypeFamily? Family { get; internal set; }
    public string? AliasName { get; }

    /// <summary>The description of the type in the data store. It is looked up for each call.</summary>
    public TypeInfoDescriptor? Descriptor => DataStorage.GetObject<TypeInfoDescriptor>(Key);

    public string Description => Descriptor?.Description ?? "";

    public override string ToString() => Type.Name;
    public override string GetName() => _name;
    public virtual bool IsEnum() => false;
    public virtual bool IsClass() => false;
    public virtual bool IsPrimitive() => false;
}

/// <summary>A registered class with its operations. A class that was only registered by name has none.</summary>
public class ClassTypeInfo : TypeInfo
{
    public ClassTypeInfo(Type type, string key, string? aliasName) : base(type, key, aliasName) { }

    public ClassTypeInfo(Type type, string key, string? aliasName,
        ObjectType.ReadDelegate reader, ObjectType.WriteDelegate writer, ObjectType.CloneDelegate cloner,
        ObjectType.EqualsDelegate equalChecker, ObjectType.ExchangeDelegate exchanger,
        ObjectType.GetPropertyDelegate? propGetter = null, ObjectType.SetPropertyDelegate? propSetter = null)
        : base(type, key, aliasName)
    {
        ArgumentNullException.ThrowIfNull(reader);
        ArgumentNullException.ThrowIfNull(writer);
        ArgumentNullException.ThrowIfNull(cloner);
        ArgumentNullException.ThrowIfNull(equalChecker);
        ArgumentNullException.ThrowIfNull(exchanger);
        Reader = reader;
        Writer = writer;
        Cloner = cloner;
        EqualChecker = equalChecker;
        Exchanger = exchanger;
        PropertyGetter = propGetter;
        PropertySetter = propSetter;
    }

    public ObjectType.ReadDelegate? Reader { get; }
    public ObjectType.WriteDelegate? Writer { get; }
    public ObjectType.CloneDelegate? Cloner { get; }
    public ObjectType.EqualsDelegate? EqualChecker { get; }
    public ObjectType.ExchangeDelegate? Exchanger { get; }
    public ObjectType.GetPropertyDelegate? PropertyGetter { get; }
    public ObjectType.SetPropertyDelegate? PropertySetter { get; }

    /// <summary>The names of the fields that must not appear in any log.</summary>
    public IReadOnlyCollection<string> SecretFields { get; init; } = [];

    public override bool IsClass() => true;
}

/// <summary>A registered enumeration. Its values are written as the names of their members.</summary>
public sealed class EnumTypeInfo(Type type, string key, string? aliasName) : TypeInfo(type, key, aliasName)
{
    public override bool IsEnum() => true;
}

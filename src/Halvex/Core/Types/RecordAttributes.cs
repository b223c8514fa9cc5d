namespace Halvex;

/// <summary>
/// Declares a record or an enumeration. The generator registers it in a type family. For records, it also creates the
/// class <c>Formatter</c>, which reads, writes, clones, compares and exchanges them. Public instance fields are written
/// in the order of their declaration, unless an attribute excludes them. Messages and files contain the full name of
/// the type and the names of fields and enumeration members.
/// </summary>
/// <param name="key">The type's key, which is a GUID. By default, it is derived from the full name.</param>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Enum, Inherited = false)]
public sealed class RecordAttribute(string? key = null) : Attribute
{
    public string? Key { get; } = key;

    /// <summary>The formatter of the type's family. Only needed if the namespace has several formatters.</summary>
    public Type? Family { get; set; }
}

/// <summary>
/// Makes a partial class the formatter of a type family. Its constructor registers the records of its namespace. The
/// name of the family is the formatter's full name without "Formatter", and the generator creates a static partial
/// class with this name.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class RecordFamilyAttribute(string key) : Attribute
{
    public string Key { get; } = key;
}

/// <summary>
/// Marks a text field that contains the id of a record in the data store. The generator adds the method
/// <c>Get…Object()</c>, which finds this record. Parameters of script functions are also marked, so that the check of
/// the content can find wrong ids in scripts.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Parameter)]
public sealed class KeyAttribute<T> : Attribute where T : class;

/// <summary>Marks a field that must not appear in any log. When the record is printed, "***" takes the place of the value.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SecretAttribute : Attribute;

/// <summary>
/// Marks a field that is only used within the process, such as a callback or a scene object. It isn't written, clones
/// share its value, and comparisons use its own <c>Equals</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotWrittenAttribute : Attribute;

/// <summary>Marks a field that isn't part of the record, such as a cache.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotInRecordAttribute : Attribute;

/// <summary>
/// Marks a configuration record that exists only once. The generator adds the static property <c>Default</c>. It
/// returns the first record of exactly this class in the data store, unless another one was set.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SingletonAttribute : Attribute;

/// <summary>Marks classes that register types when they are constructed.</summary>
public interface IInitialize;

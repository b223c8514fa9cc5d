namespace Halvex;

/// <summary>
/// Declares a record or an enumeration of a type family. The generator writes its read, write, clone, equals and
/// exchange operations (see the nested <c>Formatter</c>) and registers it. A record's public instance fields are its
/// serialized fields, in declared order; the full type name, the field names and the enumeration's members travel in
/// messages and files.
/// </summary>
/// <param name="key">The type's key, a GUID text; left out, it derives from the full name.</param>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Enum, Inherited = false)]
public sealed class RecordAttribute(string? key = null) : Attribute
{
    public string? Key { get; } = key;

    /// <summary>The formatter of the family, where the namespace has more than one.</summary>
    public Type? Family { get; set; }
}

/// <summary>
/// Makes a partial class the formatter of a type family: constructing it registers the records of its namespace.
/// The family goes by the formatter's full name without "Formatter", and a static partial class of that name marks it.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class RecordFamilyAttribute(string key) : Attribute
{
    public string Key { get; } = key;
}

/// <summary>
/// A text field that names a record of the data store: adds <c>Get…Object()</c>, which looks it up. Also a parameter of a function for
/// scripts: the check of the content looks for what they name.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Parameter)]
public sealed class KeyAttribute<T> : Attribute where T : class;

/// <summary>A field that no log may show: whatever prints the record writes "***" in its place.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SecretAttribute : Attribute;

/// <summary>
/// A field that never leaves the process (a callback, a scene object): not written, shared by a clone, compared by
/// its own equality.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LocalAttribute : Attribute;

/// <summary>A field that is no part of the record: a cache built at run time.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CacheAttribute : Attribute;

/// <summary>
/// A configuration record that exists once: adds the static <c>Default</c>, which is the first record of exactly this
/// class in the data store until another is set.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SingletonAttribute : Attribute;

/// <summary>Marks classes whose construction registers types.</summary>
public interface IInitialize;

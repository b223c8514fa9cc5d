namespace Halvex;

/// <summary>The raw text of a data record, for example a script, and the record's key.</summary>
public class RawStringData(string? name, string? data)
{
    public string? Name { get; } = name;
    public string? Data { get; } = data;
}

public delegate T RawStringDataResolve<out T>(string idOrKey, RawStringData data);

/// <summary>Creates objects of one type from raw texts.</summary>
public abstract class RawStringDataResolver
{
    public abstract Type DataType { get; }
    public abstract object? CreateObject(string idOrKey, RawStringData data);
}

/// <inheritdoc/>
public class RawStringDataResolver<T> : RawStringDataResolver
{
    readonly RawStringDataResolve<T> _creation;

    public RawStringDataResolver(RawStringDataResolve<T> creation)
    {
        ArgumentNullException.ThrowIfNull(creation);
        _creation = creation;
    }

    public override Type DataType => typeof(T);
    public override object? CreateObject(string idOrKey, RawStringData data) => Create(idOrKey, data);
    public T Create(string idOrKey, RawStringData data) => _creation(idOrKey, data);
}

namespace Halvex.Vuz.Mapping;

/// <summary>Where a registration gets its object from.</summary>
public enum VuzMappingMode
{
    /// <summary>Not a registration. Counts the objects that came from a resolver or the environment.</summary>
    External,

    /// <summary>The registered object.</summary>
    Preset,

    /// <summary>A single object, which is created for the first lookup.</summary>
    Singleton,

    /// <summary>A new object for each lookup.</summary>
    Instance,
}

/// <summary>A registration for a type, with statistics about its use.</summary>
public sealed class VuzMappingInfo
{
    OrderedDictionary<string, VuzNameRecord>? _names;

    public VuzMappingInfo(object preset)
    {
        ArgumentNullException.ThrowIfNull(preset);
        (ImplementType, MappingMode, PresetObject) = (preset.GetType(), VuzMappingMode.Preset, preset);
    }

    public VuzMappingInfo(Type implementType, bool isSingleton)
    {
        ArgumentNullException.ThrowIfNull(implementType);
        (ImplementType, MappingMode) = (implementType, isSingleton ? VuzMappingMode.Singleton : VuzMappingMode.Instance);
    }

    VuzMappingInfo(Type requestType) => ImplementType = requestType;

    /// <summary>The type of the provided objects.</summary>
    public Type ImplementType { get; }

    public VuzMappingMode MappingMode { get; }
    public object? PresetObject { get; }
    public object? SingletonObject { get; private set; }

    /// <summary>The number of lookups.</summary>
    public int Counter { get; private set; }

    /// <summary>The number of created objects.</summary>
    public int NewCounter { get; private set; }

    /// <summary>The names for which a producer was asked.</summary>
    public IReadOnlyCollection<VuzNameRecord> ResolvedNames => _names == null ? [] : _names.Values;

    internal object Key => PresetObject ?? ImplementType;

    public override string ToString() => MappingMode == VuzMappingMode.External ? "[External]" : ImplementType.FullName!;

    internal static VuzMappingInfo External(Type requestType) => new(requestType);

    public void IncreaseCounter() => Counter++;

    /// <summary>
    /// Returns the provided object. If it isn't a <typeparamref name="T"/>, returns null for a registered object and
    /// throws an exception for a created one.
    /// </summary>
    public T? GetObject<T>() where T : class
    {
        IncreaseCounter();
        return MappingMode switch
        {
            VuzMappingMode.Preset => PresetObject as T,
            VuzMappingMode.Singleton => SingletonObject as T ?? (T)(SingletonObject = Create<T>()),
            VuzMappingMode.Instance => Create<T>(),
            _ => null,
        };
    }

    internal void CountName(string? name, bool success)
    {
        if (string.IsNullOrEmpty(name)) return;
        _names ??= [];
        if (!_names.TryGetValue(name, out var record)) _names.Add(name, record = new(name));
        record.Increase(success);
    }

    T Create<T>() where T : class
    {
        NewCounter++;
        return (T)Activator.CreateInstance(ImplementType)!;
    }
}

/// <summary>How often a producer was asked for a name, with and without success.</summary>
public sealed class VuzNameRecord
{
    internal VuzNameRecord(string name) => Name = name;

    public string Name { get; }
    public int CounterSuccess { get; private set; }
    public int CounterFailed { get; private set; }

    internal void Increase(bool success)
    {
        if (success) CounterSuccess++;
        else CounterFailed++;
    }
}

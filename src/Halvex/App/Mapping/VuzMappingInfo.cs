namespace Halvex.Vuz.Mapping;

/// <summary>How a registration answers.</summary>
public enum VuzMappingMode
{
    /// <summary>Not registered: only counts what came from outside.</summary>
    External,

    /// <summary>With the registered object.</summary>
    Preset,

    /// <summary>With one object, made when it is first asked for.</summary>
    Singleton,

    /// <summary>With a new object each time.</summary>
    Instance,
}

/// <summary>One registration, with how often it answered.</summary>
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

    /// <summary>The type that answers.</summary>
    public Type ImplementType { get; }

    public VuzMappingMode MappingMode { get; }
    public object? PresetObject { get; }
    public object? SingletonObject { get; private set; }

    /// <summary>How often it was asked.</summary>
    public int Counter { get; private set; }

    /// <summary>How many objects it made.</summary>
    public int NewCounter { get; private set; }

    /// <summary>What was asked of a producer, name by name.</summary>
    public IReadOnlyCollection<VuzNameRecord> ResolvedNames => _names == null ? [] : _names.Values;

    internal object Key => PresetObject ?? ImplementType;

    public override string ToString() => MappingMode == VuzMappingMode.External ? "[External]" : ImplementType.FullName!;

    internal static VuzMappingInfo External(Type requestType) => new(requestType);

    public void IncreaseCounter() => Counter++;

    /// <summary>The object that answers, if it is a T.</summary>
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

/// <summary>How often a name was asked of a producer, with and without success.</summary>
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

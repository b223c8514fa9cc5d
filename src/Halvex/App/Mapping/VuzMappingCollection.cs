namespace Halvex.Vuz.Mapping;

/// <summary>
/// The registrations for a type in order of priority: classes come before existing objects, and older registrations
/// before newer ones.
/// </summary>
public sealed class VuzMappingCollection
{
    readonly List<VuzMappingInfo> _infos = [];
    readonly Func<VuzMappingInfo, bool>? _filter;
    VuzMappingInfo? _externalResolve;

    public VuzMappingCollection(Type requestType, Func<VuzMappingInfo, bool>? filter = null)
    {
        ArgumentNullException.ThrowIfNull(requestType);
        RequestType = requestType;
        _filter = filter;
    }

    public Type RequestType { get; }

    /// <summary>The registrations that aren't excluded. If objects also came from outside, the last item counts them.</summary>
    public IEnumerable<VuzMappingInfo> Infos
    {
        get
        {
            var infos = _infos.Where(IsIncluded);
            return _externalResolve == null ? infos : infos.Append(_externalResolve);
        }
    }

    public VuzMappingInfo? First
    {
        get
        {
            // A loop instead of LINQ, because services are looked up in every step and this must not allocate memory.
            foreach (var info in _infos)
                if (IsIncluded(info)) return info;
            return null;
        }
    }

    public void Add(VuzMappingInfo info)
    {
        ArgumentNullException.ThrowIfNull(info);
        if (info.MappingMode == VuzMappingMode.External)
            throw new InvalidOperationException("This registration only counts calls.");
        if (Contains(info.Key)) throw new InvalidOperationException("Object exist.");
        var index = _infos.FindIndex(known => known.MappingMode < info.MappingMode);
        _infos.Insert(index < 0 ? _infos.Count : index, info);
    }

    /// <summary>Removes a registration. The key is the registered object, or the class if new objects are created.</summary>
    public bool Remove(object key) => Find(key) is var index and >= 0 && RemoveAt(index);

    public bool Contains(object key) => Find(key) >= 0;

    /// <summary>Counts an object that came from a resolver or the environment.</summary>
    public VuzMappingInfo IncreaseExternalResolved()
    {
        _externalResolve ??= VuzMappingInfo.External(RequestType);
        _externalResolve.IncreaseCounter();
        return _externalResolve;
    }

    int Find(object key) => _infos.FindIndex(info => ReferenceEquals(info.Key, key));

    bool RemoveAt(int index)
    {
        _infos.RemoveAt(index);
        return true;
    }

    bool IsIncluded(VuzMappingInfo info) => _filter?.Invoke(info) ?? true;
}

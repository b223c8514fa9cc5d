namespace Halvex.Vuz.Mapping;

using Table = Dictionary<Type, VuzMappingCollection>;

/// <summary>
/// Where services, handlers, producers and mediators are registered and found by type. Types match exactly: what is provided under a
/// class isn't found under its base. Belongs to the main thread.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public sealed partial class VuzMapper : Object
{
    public static readonly VuzMapper Global = new(isGlobal: true);

    readonly bool _isGlobal;
    readonly HashSet<Type> _doNotProvide = [];
    readonly Table _typeToObject = [];
    readonly Table _typeToHandler = [];
    readonly Table _typeToProducer = [];
    readonly Table _typeToAssembler = [];
    readonly Table _typeToMediator = [];
    readonly List<IServiceProvider> _externalResolvers = [];

    public VuzMapper() { }

    VuzMapper(bool isGlobal)
    {
        _isGlobal = isGlobal;
        ProcessState.OnReset(Clear);
    }

    public IReadOnlyCollection<VuzMappingCollection> ObjectTypes => _typeToObject.Values;
    public IReadOnlyCollection<VuzMappingCollection> HandlerTypes => _typeToHandler.Values;
    public IReadOnlyCollection<VuzMappingCollection> ProducerTypes => _typeToProducer.Values;
    public IReadOnlyCollection<VuzMappingCollection> AssemblerTypes => _typeToAssembler.Values;
    public IReadOnlyCollection<VuzMappingCollection> MediatorTypes => _typeToMediator.Values;
    public IReadOnlyCollection<Type> DisabledTypes => _doNotProvide;

    public override string? GetName() => _isGlobal ? "Global VuzMapper" : base.GetName();

    /// <summary>Asks here, too, for what nobody has registered.</summary>
    public void AddResolver(IServiceProvider resolver)
    {
        ArgumentNullException.ThrowIfNull(resolver);
        _externalResolvers.Add(resolver);
    }

    /// <summary>From now on objects of exactly this type are neither registered nor found.</summary>
    public void DoNotProvide<T>() => _doNotProvide.Add(typeof(T));

    /// <summary>Registers an object as the service of a type, until the handle is disposed. The first one registered answers.</summary>
    public IDisposable Provide(Type type, object value)
    {
        ArgumentNullException.ThrowIfNull(type);
        ArgumentNullException.ThrowIfNull(value);
        if (!type.IsInstanceOfType(value)) throw new ArgumentException($"Value is not a {type.Name}", nameof(value));
        return Register(_typeToObject, type, value);
    }

    public IDisposable Provide<T>(T value) where T : class
    {
        ArgumentNullException.ThrowIfNull(value);
        return Register(_typeToObject, typeof(T), value);
    }

    /// <summary>Registers who takes the objects of a type.</summary>
    public IDisposable ProvideHandler<T>(IVuzHandler<T> handler)
    {
        ArgumentNullException.ThrowIfNull(handler);
        return Register(_typeToHandler, typeof(T), handler);
    }

    /// <summary>Registers who makes the objects of a type.</summary>
    public IDisposable ProvideProducer<T>(IVuzProducer<T> producer) where T : class
    {
        ArgumentNullException.ThrowIfNull(producer);
        return Register(_typeToProducer, typeof(T), producer);
    }

    /// <summary>Gives every view of a type that asks for its mediators a new one of this kind.</summary>
    public IDisposable ProvideMediator<T, TMediator>() where TMediator : IVuzMediator<T>, new()
    {
        var mediator = typeof(TMediator);
        if (_doNotProvide.Contains(mediator)) return EmptyDisposable.Empty;
        var mappings = Ensure(_typeToMediator, typeof(T));
        if (!mappings.Contains(mediator)) mappings.Add(new(mediator, isSingleton: false));
        return new DisposableAction(() => mappings.Remove(mediator));
    }

    IDisposable Register(Table table, Type type, object value)
    {
        if (_doNotProvide.Contains(value.GetType())) return EmptyDisposable.Empty;
        var mappings = Ensure(table, type);
        if (!mappings.Contains(value))
        {
            if (value is IUseVuzMapper user) user.Mapper = this;
            mappings.Add(new(value));
        }
        return new DisposableAction(() => mappings.Remove(value));
    }

    VuzMappingCollection Ensure(Table table, Type type)
    {
        if (!table.TryGetValue(type, out var mappings))
            table.Add(type, mappings = new(type, info => !_doNotProvide.Contains(info.ImplementType)));
        return mappings;
    }

    void Clear()
    {
        _doNotProvide.Clear();
        _externalResolvers.Clear();
        foreach (var table in new[] { _typeToObject, _typeToHandler, _typeToProducer, _typeToAssembler, _typeToMediator }) table.Clear();
        ClearEvents();
    }
}

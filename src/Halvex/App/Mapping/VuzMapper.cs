namespace Halvex.Vuz.Mapping;

using Table = Dictionary<Type, VuzMappingCollection>;

/// <summary>
/// Registers services, handlers, producers and mediators by type, and finds them. Types have to match exactly: an
/// object that is registered as a class isn't found as its base class. Can only be used on the main thread.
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

    /// <summary>Adds a resolver that is asked for types without a registration.</summary>
    public void AddResolver(IServiceProvider resolver)
    {
        ArgumentNullException.ThrowIfNull(resolver);
        _externalResolvers.Add(resolver);
    }

    /// <summary>Excludes objects of exactly this type: they can't be registered or found any more.</summary>
    public void DoNotProvide<T>() => _doNotProvide.Add(typeof(T));

    /// <summary>
    /// Registers an object as the service of a type until the returned handle is disposed. If a type has several
    /// services, the oldest one is used.
    /// </summary>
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

    public IDisposable ProvideHandler<T>(IVuzHandler<T> handler)
    {
        ArgumentNullException.ThrowIfNull(handler);
        return Register(_typeToHandler, typeof(T), handler);
    }

    public IDisposable ProvideProducer<T>(IVuzProducer<T> producer) where T : class
    {
        ArgumentNullException.ThrowIfNull(producer);
        return Register(_typeToProducer, typeof(T), producer);
    }

    /// <summary>Registers a class of mediators for a type of view. Each view that asks for its mediators gets a new instance.</summary>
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

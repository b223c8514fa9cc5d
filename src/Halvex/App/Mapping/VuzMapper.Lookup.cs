using System.Diagnostics.CodeAnalysis;

namespace Halvex.Vuz.Mapping;

using Table = Dictionary<Type, VuzMappingCollection>;

partial class VuzMapper
{
    /// <summary>The service of a type; else what the resolvers or the environment have of it.</summary>
    public T? Get<T>() where T : class
    {
        if (!Resolve<T>(_typeToObject, typeof(T), out var found, out _))
        {
            ObjectUnsolved?.Invoke(this, new(typeof(T)));
            return null;
        }
        ObjectResolved?.Invoke(this, new(typeof(T), found.GetType()));
        return found;
    }

    /// <summary>Hands an object to the one who takes its type: this is how a window opens. Without anyone, nothing happens.</summary>
    public void Handle<T>(T value)
    {
        if (value == null) throw new ArgumentNullException(nameof(value));
        if (!Resolve<IVuzHandler<T>>(_typeToHandler, typeof(T), out var handler, out _))
        {
            HandlerUnsolved?.Invoke(this, new(typeof(T)));
            return;
        }
        HandlerResolved?.Invoke(this, new(typeof(T), handler.GetType(), value));
        handler.Handle(value);
    }

    /// <summary>Something of a type by its name.</summary>
    public T? Produce<T>(string? name = null) where T : class
    {
        var product = Resolve<IVuzProducer<T>>(_typeToProducer, typeof(T), out var producer, out var info) ? producer.Produce(name) : null;
        info?.CountName(name, product != null);
        if (product == null) ProducerUnsolved?.Invoke(this, new(typeof(T)));
        else ProducerResolved?.Invoke(this, new(typeof(T), producer!.GetType(), name, product));
        return product;
    }

    /// <summary>A new mediator for a view; the view destroys it with itself.</summary>
    public IVuzMediator<T>? GetMediator<T>(T target)
    {
        var info = _typeToMediator.GetValueOrDefault(typeof(T))?.First;
        if (info?.GetObject<IVuzMediator<T>>() is { } mediator) return Bind(mediator, target);
        MediatorUnsolved?.Invoke(this, new(typeof(T)));
        return null;
    }

    /// <summary>A new mediator of each kind for a view, made while they are enumerated; the view destroys them with itself.</summary>
    public IEnumerable<IVuzMediator<T>> GetMediators<T>(T target)
    {
        if (!_typeToMediator.TryGetValue(typeof(T), out var mappings)) yield break;
        // A mediator may register others while it is bound.
        foreach (var info in mappings.Infos.ToArray())
            if (info.GetObject<IVuzMediator<T>>() is { } mediator) yield return Bind(mediator, target);
    }

    IVuzMediator<T> Bind<T>(IVuzMediator<T> mediator, T target)
    {
        MediatorResolved?.Invoke(this, new(typeof(T), mediator.GetType()));
        mediator.InitializeTarget(this, target);
        return mediator;
    }

    /// <summary>Finds who answers a type, and the record on which that is counted.</summary>
    bool Resolve<T>(Table table, Type type, [NotNullWhen(true)] out T? found, out VuzMappingInfo? info) where T : class
    {
        var mappings = table.GetValueOrDefault(type);
        info = mappings?.First;
        found = info?.GetObject<T>();
        if (found != null) return true;

        found = FindOutside<T>();
        if (found == null) return false;
        info = mappings?.IncreaseExternalResolved();
        return true;
    }

    T? FindOutside<T>() where T : class
    {
        foreach (var resolver in _externalResolvers)
            if (Accept(resolver.GetService(typeof(T))) is { } found) return found;
        return Accept(Environment.GetService(typeof(T)));

        T? Accept(object? service) => service is T found && !_doNotProvide.Contains(found.GetType()) ? found : null;
    }
}

using System.Diagnostics.CodeAnalysis;

namespace Halvex.Vuz.Mapping;

using Table = Dictionary<Type, VuzMappingCollection>;

partial class VuzMapper
{
    /// <summary>Returns the service of a type. If none is registered, asks the resolvers and then the environment.</summary>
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

    /// <summary>Hands an object to the handler of its type, which is how windows are opened. Does nothing if there is no handler.</summary>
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

    /// <summary>Asks the producer of a type for an object. Returns null if there is no producer, or if it doesn't know the name.</summary>
    public T? Produce<T>(string? name = null) where T : class
    {
        var product = Resolve<IVuzProducer<T>>(_typeToProducer, typeof(T), out var producer, out var info) ? producer.Produce(name) : null;
        info?.CountName(name, product != null);
        if (product == null) ProducerUnsolved?.Invoke(this, new(typeof(T)));
        else ProducerResolved?.Invoke(this, new(typeof(T), producer!.GetType(), name, product));
        return product;
    }

    /// <summary>
    /// Creates the first registered mediator for a view. Add it to the view's <c>Listeners</c>, which destroy it with the view.
    /// </summary>
    public IVuzMediator<T>? GetMediator<T>(T target)
    {
        var info = _typeToMediator.GetValueOrDefault(typeof(T))?.First;
        if (info?.GetObject<IVuzMediator<T>>() is { } mediator) return Bind(mediator, target);
        MediatorUnsolved?.Invoke(this, new(typeof(T)));
        return null;
    }

    /// <summary>
    /// Creates all registered mediators for a view, one by one while the result is enumerated. Add the result to the
    /// view's <c>Listeners</c>, which destroy the mediators with the view.
    /// </summary>
    public IEnumerable<IVuzMediator<T>> GetMediators<T>(T target)
    {
        if (!_typeToMediator.TryGetValue(typeof(T), out var mappings)) yield break;
        // A mediator can register others while it is initialised, so this needs a copy.
        foreach (var info in mappings.Infos.ToArray())
            if (info.GetObject<IVuzMediator<T>>() is { } mediator) yield return Bind(mediator, target);
    }

    IVuzMediator<T> Bind<T>(IVuzMediator<T> mediator, T target)
    {
        MediatorResolved?.Invoke(this, new(typeof(T), mediator.GetType()));
        mediator.InitializeTarget(this, target);
        return mediator;
    }

    /// <summary>
    /// Searches the registrations for a type, then the resolvers, and then the environment. <c>info</c> counts the
    /// lookup, and is null if the type was never registered.
    /// </summary>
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

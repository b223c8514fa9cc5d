using Halvex.Vuz.Mapping;

namespace Halvex.EngineVuz;

/// <summary>
/// The base of views: found by its class through the service mapper while it lives, unless told otherwise. What it registers and
/// listens to goes into <see cref="Listeners"/> and ends with it.
/// </summary>
public abstract class VuzBehaviour(bool provideMe = true) : Component
{
    /// <summary>Everything to release in the end: <c>Listeners += handle</c>.</summary>
    public DisposeCollector? Listeners { get; set; }

    protected override void OnCreate()
    {
        if (EngineVuzSingleton.Instance == null) return;
        if (provideMe) Listeners += VuzMapper.Global.Provide(GetType(), this);
    }

    protected override void OnDestroy() => Listeners?.Dispose();

    public void Provide<T>(T value) where T : class => Listeners += VuzMapper.Global.Provide(value);
    public void ProvideHandler<T>(IVuzHandler<T> handler) => Listeners += VuzMapper.Global.ProvideHandler(handler);
    public void ProvideProducer<T>(IVuzProducer<T> producer) where T : class => Listeners += VuzMapper.Global.ProvideProducer(producer);

    public T? Get<T>() where T : class => VuzMapper.Global.Get<T>();

    /// <summary>Does something with a service, if there is one.</summary>
    public void Do<T>(Action<T> action) where T : class
    {
        if (Get<T>() is { } found) action(found);
    }

    /// <summary>Hands an object to the one who takes its type: opens its window.</summary>
    public void Handle<T>(T value) => VuzMapper.Global.Handle(value);

    public T? Produce<T>(string? name = null) where T : class => VuzMapper.Global.Produce<T>(name);

    /// <summary>A new mediator for the view: <c>Listeners += GetMediator(this)</c>.</summary>
    public IVuzMediator<T>? GetMediator<T>(T target) => VuzMapper.Global.GetMediator(target);

    /// <summary>A new mediator of each kind for the view: <c>Listeners += GetMediators(this)</c>.</summary>
    public IEnumerable<IVuzMediator<T>> GetMediators<T>(T target) => VuzMapper.Global.GetMediators(target);
}

using Halvex.Vuz.Mapping;

namespace Halvex.EngineVuz;

/// <summary>
/// The base class of views. While a view exists, the service mapper can find it by its class, unless <c>provideMe</c>
/// is false. Everything in <see cref="Listeners"/> is released when the view is destroyed.
/// </summary>
public abstract class VuzBehaviour(bool provideMe = true) : Component
{
    /// <summary>Everything that has to be released with the view. Add more with <c>Listeners += handle</c>.</summary>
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

    /// <summary>Runs an action with a service, if the service exists.</summary>
    public void Do<T>(Action<T> action) where T : class
    {
        if (Get<T>() is { } found) action(found);
    }

    /// <summary>Passes an object to the handler of its type. With a window's record, this opens the window.</summary>
    public void Handle<T>(T value) => VuzMapper.Global.Handle(value);

    public T? Produce<T>(string? name = null) where T : class => VuzMapper.Global.Produce<T>(name);

    /// <summary>Creates a mediator for the view. Add it to the view's listeners: <c>Listeners += GetMediator(this)</c>.</summary>
    public IVuzMediator<T>? GetMediator<T>(T target) => VuzMapper.Global.GetMediator(target);

    /// <summary>Creates all mediators for the view. Add them to the view's listeners: <c>Listeners += GetMediators(this)</c>.</summary>
    public IEnumerable<IVuzMediator<T>> GetMediators<T>(T target) => VuzMapper.Global.GetMediators(target);
}

namespace Halvex.Vuz.Mapping;

/// <summary>The base class of objects that register services. Their registrations end when they are destroyed.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public class VuzMapperObject : Object
{
    protected VuzMapper Mapper { get; private protected set; } = VuzMapper.Global;

    /// <summary>Everything that is released when this object is destroyed. Add handles with <c>Listeners += handle</c>.</summary>
    public DisposeCollector? Listeners { get; set; }

    public void Provide<T>(T value) where T : class => Listeners += Mapper.Provide(value);
    public void ProvideHandler<T>(IVuzHandler<T> handler) => Listeners += Mapper.ProvideHandler(handler);
    public void ProvideProducer<T>(IVuzProducer<T> producer) where T : class => Listeners += Mapper.ProvideProducer(producer);

    public T? Get<T>() where T : class => Mapper.Get<T>();

    /// <summary>Calls an action with a service if the service exists.</summary>
    public void Do<T>(Action<T> action) where T : class
    {
        if (Get<T>() is { } found) action(found);
    }

    public void Handle<T>(T value) => Mapper.Handle(value);

    public override void Destroy()
    {
        base.Destroy();
        Listeners?.Dispose();
        Listeners = null;
    }
}

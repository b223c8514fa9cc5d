namespace Halvex.Vuz.Mapping;

/// <summary>Takes the objects of a type: a window its view object.</summary>
public interface IVuzHandler<in T>
{
    void Handle(T value);
}

/// <summary>Makes things by name and takes them back.</summary>
public interface IVuzProducer<T> where T : class
{
    T? Produce(string? name);
    bool Recycle(string? name, T product);
}

/// <summary>Stands between a view and the rest of the application.</summary>
public interface IVuzMediator<in T> : IDisposable
{
    void InitializeTarget(VuzMapper mapper, T target);
}

/// <summary>Wants to know which mapper it was registered with.</summary>
public interface IUseVuzMapper
{
    VuzMapper Mapper { set; }
}

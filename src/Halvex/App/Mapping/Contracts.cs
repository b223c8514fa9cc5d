namespace Halvex.Vuz.Mapping;

/// <summary>A handler for all objects of a type. Windows, for example, handle the record that opens them.</summary>
public interface IVuzHandler<in T>
{
    void Handle(T value);
}

/// <summary>A factory that creates objects by name and can take them back for reuse.</summary>
public interface IVuzProducer<T> where T : class
{
    T? Produce(string? name);
    bool Recycle(string? name, T product);
}

/// <summary>Connects a view to the rest of the application.</summary>
public interface IVuzMediator<in T> : IDisposable
{
    void InitializeTarget(VuzMapper mapper, T target);
}

/// <summary>Implemented by objects that need to know the mapper with which they are registered.</summary>
public interface IUseVuzMapper
{
    VuzMapper Mapper { set; }
}

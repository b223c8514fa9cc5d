namespace Halvex.Vuz.Mapping;

// Every lookup raises an event, so that a monitor can show it.
partial class VuzMapper
{
    public event EventHandler<VuzMapperEventArgs>? ObjectResolved;
    public event EventHandler<VuzMapperHandlerEventArgs>? HandlerResolved;
    public event EventHandler<VuzMapperProducerEventArgs>? ProducerResolved;
    public event EventHandler<VuzMapperEventArgs>? MediatorResolved;
    public event EventHandler<VuzMapperUnsolvedEventArgs>? ObjectUnsolved;
    public event EventHandler<VuzMapperUnsolvedEventArgs>? HandlerUnsolved;
    public event EventHandler<VuzMapperUnsolvedEventArgs>? ProducerUnsolved;
    public event EventHandler<VuzMapperUnsolvedEventArgs>? MediatorUnsolved;

    /// <summary>Never raised, because there is no way to register an assembler.</summary>
    public event EventHandler<VuzMapperAssemblerEventArgs>? AssemblerResolved { add { } remove { } }

    void ClearEvents()
    {
        ObjectResolved = null;
        HandlerResolved = null;
        ProducerResolved = null;
        MediatorResolved = null;
        ObjectUnsolved = null;
        HandlerUnsolved = null;
        ProducerUnsolved = null;
        MediatorUnsolved = null;
    }
}

/// <summary>The requested type, and the type of the object that was found for it.</summary>
public class VuzMapperEventArgs(Type requestType, Type resolvedType) : EventArgs
{
    public Type RequestType { get; } = requestType;
    public Type ResolvedType { get; } = resolvedType;
}

/// <summary>The data of <see cref="VuzMapper.HandlerResolved"/>, with the object to handle.</summary>
public sealed class VuzMapperHandlerEventArgs(Type requestType, Type resolvedType, object requestObject)
    : VuzMapperEventArgs(requestType, resolvedType)
{
    public object RequestObject { get; } = requestObject;
}

/// <summary>The data of <see cref="VuzMapper.ProducerResolved"/>, with the created object and its name.</summary>
public sealed class VuzMapperProducerEventArgs(Type requestType, Type resolvedType, string? name, object productObject)
    : VuzMapperEventArgs(requestType, resolvedType)
{
    public string? Name { get; } = name;
    public object ProductObject { get; } = productObject;
}

public sealed class VuzMapperAssemblerEventArgs(Type requestType, Type resolvedType) : VuzMapperEventArgs(requestType, resolvedType);

/// <summary>The type for which nothing was found.</summary>
public sealed class VuzMapperUnsolvedEventArgs(Type requestType) : EventArgs
{
    public Type RequestType { get; } = requestType;
}

namespace Halvex.Vuz.Mapping;

// Events for monitors about each lookup.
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

    /// <summary>Nobody registers assemblers so far, so there is nothing to tell.</summary>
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

/// <summary>Something was found: the type asked for and the type of what answered.</summary>
public class VuzMapperEventArgs(Type requestType, Type resolvedType) : EventArgs
{
    public Type RequestType { get; } = requestType;
    public Type ResolvedType { get; } = resolvedType;
}

/// <summary>A handler was found for an object.</summary>
public sealed class VuzMapperHandlerEventArgs(Type requestType, Type resolvedType, object requestObject)
    : VuzMapperEventArgs(requestType, resolvedType)
{
    public object RequestObject { get; } = requestObject;
}

/// <summary>A producer made something.</summary>
public sealed class VuzMapperProducerEventArgs(Type requestType, Type resolvedType, string? name, object productObject)
    : VuzMapperEventArgs(requestType, resolvedType)
{
    public string? Name { get; } = name;
    public object ProductObject { get; } = productObject;
}

/// <summary>An assembler was found.</summary>
public sealed class VuzMapperAssemblerEventArgs(Type requestType, Type resolvedType) : VuzMapperEventArgs(requestType, resolvedType);

/// <summary>Nobody answered for a type.</summary>
public sealed class VuzMapperUnsolvedEventArgs(Type requestType) : EventArgs
{
    public Type RequestType { get; } = requestType;
}

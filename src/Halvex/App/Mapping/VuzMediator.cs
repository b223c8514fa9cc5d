namespace Halvex.Vuz.Mapping;

/// <summary>The base class of mediators. A mediator belongs to one view and is destroyed with it.</summary>
public abstract class VuzMediator<T> : VuzMapperObject, IVuzMediator<T> where T : class
{
    /// <summary>The view, or null after <see cref="Dispose"/>.</summary>
    public T? Target { get; set; }

    public bool IsDisposed { get; set; }

    public void InitializeTarget(VuzMapper mapper, T target)
    {
        ArgumentNullException.ThrowIfNull(mapper);
        Mapper = mapper;
        Target = target;
        OnInitialize();
    }

    /// <summary>Separates the mediator from its view. Its registrations only end with <see cref="Object.Destroy"/>.</summary>
    public void Dispose()
    {
        if (IsDisposed) return;
        IsDisposed = true;
        OnDispose();
        Target = null;
    }

    protected virtual void OnInitialize() { }

    protected virtual void OnDispose() { }
}

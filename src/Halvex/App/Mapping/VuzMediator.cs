namespace Halvex.Vuz.Mapping;

/// <summary>The base of mediators: bound to one view, destroyed with it.</summary>
public abstract class VuzMediator<T> : VuzMapperObject, IVuzMediator<T> where T : class
{
    /// <summary>The view; none after the end.</summary>
    public T? Target { get; set; }

    public bool IsDisposed { get; set; }

    public void InitializeTarget(VuzMapper mapper, T target)
    {
        ArgumentNullException.ThrowIfNull(mapper);
        Mapper = mapper;
        Target = target;
        OnInitialize();
    }

    /// <summary>Leaves the view. What was registered stays until <see cref="Object.Destroy"/>.</summary>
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

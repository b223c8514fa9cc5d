namespace Halvex.Vuz.Operators;

/// <summary>Sends null whenever an event is raised.</summary>
public sealed class EventListener : VuzSourceListener<object?>
{
    readonly IVuzEvent _event;

    public EventListener(IVuzEvent source)
    {
        _event = source ?? throw new ArgumentException("An event is needed.", nameof(source));
        source.AddListener(Raise);
    }

    protected override void Detach() => _event.RemoveListener(Raise);

    void Raise() => HandleCallBack(null);
}

/// <summary>Passes on the values of an event.</summary>
public sealed class EventListener<T> : VuzSourceListener<T>
{
    readonly IVuzEvent<T> _event;

    public EventListener(IVuzEvent<T> source)
    {
        _event = source ?? throw new ArgumentException("An event is needed.", nameof(source));
        source.AddListener(HandleCallBack);
    }

    protected override void Detach() => _event.RemoveListener(HandleCallBack);
}

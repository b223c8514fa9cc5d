using System.Collections.Concurrent;
using System.Reflection;

namespace Stage;

/// <summary>
/// A part of an object, with a look or a behaviour. <see cref="OnCreate"/> is called immediately, even if the object is
/// inactive, and <see cref="OnStart"/> in the first step in which the component is active and enabled. After that,
/// <see cref="OnUpdate"/> is called in each step.
/// </summary>
public abstract class Component : INode
{
    static readonly ConcurrentDictionary<Type, bool> _updates = new();

    SceneObject? _owner;
    bool _isQueued;

    public SceneObject Object => _owner ?? throw new InvalidOperationException($"{GetType().Name} belongs to no object yet.");
    public Theatre Theatre => Object.Theatre;
    public bool IsDestroyed { get; private set; }
    public bool HasStarted { get; private set; }

    /// <summary>
    /// Whether the component is enabled, independently of its object. A disabled component isn't started, updated or drawn.
    /// </summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            QueueStart();
        }
    } = true;

    public bool IsRunning => Enabled && !IsDestroyed && Object.ActiveInTree;

    /// <summary>Whether the component's object is active.</summary>
    public bool Active { get => Object.Active; set => Object.Active = value; }

    private protected bool HasOwner => _owner != null;

    /// <summary>Increases with each new component. Components start and update in this order.</summary>
    internal long Id { get; private set; }

    internal bool HasUpdate => _updates.GetOrAdd(GetType(), static type =>
        type.GetMethod(nameof(OnUpdate), BindingFlags.Instance | BindingFlags.NonPublic,
            Type.EmptyTypes)!.DeclaringType != typeof(Component));

    /// <summary>Removes the component from its object, which stays.</summary>
    public void Remove()
    {
        if (IsDestroyed || _owner == null) return;
        RunDestroy();
        _owner.Drop(this);
    }

    /// <summary>Creates the component's widgets. Override it in the component's layout file.</summary>
    protected virtual void Build() { }

    /// <summary>
    /// Gives the object a size, a skin and children. This is the first and often the only line of <see cref="Build"/>.
    /// Without a skin, the object is an invisible box.
    /// </summary>
    protected void Frame(float width, float height, Skin? skin, params ReadOnlySpan<INode?> children) =>
        Object.Framed(width, height, skin).With(children);

    protected virtual void OnCreate() { }

    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnDestroy() { }

    /// <summary>Called when a message was sent to the object.</summary>
    protected virtual void OnMessage(string message, object? value) { }

    /// <summary>Called when the window was hidden or shown again.</summary>
    protected virtual void OnHidden(bool hidden) { }

    /// <summary>Called when the window has got or lost the focus.</summary>
    protected virtual void OnFocus(bool focused) { }

    /// <summary>Called when the user closes the window. Returns false to keep it open, for example to ask a question first.</summary>
    protected virtual bool OnClosing() => true;

    /// <summary>Called when the program is about to end.</summary>
    protected virtual void OnQuit() { }

    internal void Attach(SceneObject target)
    {
        if (_owner != null) throw new InvalidOperationException($"{GetType().Name} belongs to \"{_owner.Name}\" already.");
        _owner = target;
        Id = Theatre.NextId();
        Build();
        OnCreate();
        QueueStart();
    }

    /// <summary>Resets the state that a new copy has taken over from the original.</summary>
    private protected virtual void Reset()
    {
        _owner = null;
        _isQueued = HasStarted = IsDestroyed = false;
    }

    internal void QueueStart()
    {
        if (HasStarted || _isQueued || _owner == null || !IsRunning) return;
        _isQueued = true;
        Theatre.QueueStart(this);
    }

    internal void RunStart()
    {
        _isQueued = false;
        if (HasStarted || !IsRunning) return;
        HasStarted = true;
        if (HasUpdate) Theatre.AddUpdating(this);
        Theatre.Guard(OnStart, this);
    }

    internal void RunUpdate() => OnUpdate();

    internal void RunDestroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        Theatre.Guard(OnDestroy, this);
    }

    internal void Receive(string message, object? value) => OnMessage(message, value);

    internal bool MayClose() => OnClosing();

    internal void Notify(HostEvent what)
    {
        switch (what)
        {
            case HostEvent.Hidden: OnHidden(true); break;
            case HostEvent.Shown: OnHidden(false); break;
            case HostEvent.Focused: OnFocus(true); break;
            case HostEvent.Unfocused: OnFocus(false); break;
            case HostEvent.Quit: OnQuit(); break;
        }
    }
}

enum HostEvent { Hidden, Shown, Focused, Unfocused, Quit }

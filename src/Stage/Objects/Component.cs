using System.Collections.Concurrent;
using System.Reflection;

namespace Stage;

/// <summary>
/// A part of an object that gives it looks or behaviour. Its life: constructed, created (at once, also while the object is switched
/// off), started (once, when first active and enabled), updated each step, destroyed.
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

    /// <summary>Its own switch, apart from the object's: a disabled component is neither started nor updated.</summary>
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

    /// <summary>The object's switch, for short.</summary>
    public bool Active { get => Object.Active; set => Object.Active = value; }

    private protected bool HasOwner => _owner is not null;

    /// <summary>Order of creation, which is the order of starts and updates.</summary>
    internal long Id { get; private set; }

    internal bool HasUpdate => _updates.GetOrAdd(GetType(), static type =>
        type.GetMethod(nameof(OnUpdate), BindingFlags.Instance | BindingFlags.NonPublic,
            Type.EmptyTypes)!.DeclaringType != typeof(Component));

    /// <summary>Takes the component off its object; the object stays.</summary>
    public void Remove()
    {
        if (IsDestroyed || _owner is null)
            return;
        RunDestroy();
        _owner.Drop(this);
    }

    /// <summary>Makes the component's widgets; stands in the layout file beside it.</summary>
    protected virtual void Build() { }

    /// <summary>
    /// Makes this object a frame with children in it: the first and often only line of <see cref="Build"/>. Without a skin it is a plain
    /// box.
    /// </summary>
    protected void Frame(float width, float height, Skin? skin, params ReadOnlySpan<INode?> children) =>
        Object.Framed(width, height, skin).With(children);

    protected virtual void OnCreate() { }

    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnDestroy() { }

    /// <summary>Something was sent to the object by name.</summary>
    protected virtual void OnMessage(string message, object? value) { }

    /// <summary>The window was hidden, or shown again.</summary>
    protected virtual void OnPause(bool paused) { }

    /// <summary>The window came to the front, or left it.</summary>
    protected virtual void OnFocus(bool focused) { }

    /// <summary>The program is about to end.</summary>
    protected virtual void OnQuit() { }

    internal void Attach(SceneObject target)
    {
        if (_owner is not null)
            throw new InvalidOperationException($"{GetType().Name} belongs to \"{_owner.Name}\" already.");
        _owner = target;
        Id = Theatre.NextId();
        Build();
        OnCreate();
        QueueStart();
    }

    /// <summary>Makes a fresh copy forget where it came from.</summary>
    private protected virtual void Reset()
    {
        _owner = null;
        _isQueued = HasStarted = IsDestroyed = false;
    }

    internal void QueueStart()
    {
        if (HasStarted || _isQueued || _owner is null || !IsRunning)
            return;
        _isQueued = true;
        Theatre.QueueStart(this);
    }

    internal void RunStart()
    {
        _isQueued = false;
        if (HasStarted || !IsRunning)
            return;
        HasStarted = true;
        if (HasUpdate)
            Theatre.AddUpdating(this);
        Theatre.Guard(OnStart, this);
    }

    internal void RunUpdate() => OnUpdate();

    internal void RunDestroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        Theatre.Guard(OnDestroy, this);
    }

    internal void Receive(string message, object? value) => OnMessage(message, value);

    internal void Notify(HostEvent what)
    {
        switch (what)
        {
            case HostEvent.Paused: OnPause(true); break;
            case HostEvent.Resumed: OnPause(false); break;
            case HostEvent.Focused: OnFocus(true); break;
            case HostEvent.Unfocused: OnFocus(false); break;
            case HostEvent.Quit: OnQuit(); break;
        }
    }
}

enum HostEvent { Paused, Resumed, Focused, Unfocused, Quit }

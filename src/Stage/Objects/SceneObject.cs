namespace Stage;

/// <summary>
/// An object on the stage. It has a name, a place in the tree and a position in the world, and its components define
/// everything else. A new object appears immediately, at the top of the tree unless it has a parent.
/// </summary>
public sealed partial class SceneObject : INode
{
    bool _active = true;
    bool _culled;

    public SceneObject(string name = "", SceneObject? parent = null) : this(name, Theatre.Current)
    {
        Attach(parent ?? Theatre.Root, int.MaxValue);
    }

    internal SceneObject(string name, Theatre theatre)
    {
        Name = name;
        Theatre = theatre;
    }

    public string Name { get; set; }
    public Theatre Theatre { get; }
    public bool IsDestroyed { get; private set; }

    SceneObject INode.Object => this;

    /// <summary>Whether the object itself is switched on.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;
            _active = value;
            RefreshActive();
            _parent?.layout?.Invalidate();
        }
    }

    /// <summary>
    /// Whether the object and everything above it are switched on. Otherwise, it isn't drawn or updated and can't be pressed.
    /// </summary>
    public bool ActiveInTree { get; private set; }

    /// <summary>
    /// Whether the object stays, with everything below it, when the scene changes. This only works at the top of the tree.
    /// </summary>
    public bool OutlivesScenes { get; set; }

    /// <summary>The opacity of the object and everything below it, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Whether everything below the object is only visible inside its box and can only be pressed there.</summary>
    public bool ClipsChildren { get; set; }

    internal int MotionCount { get; set; }

    /// <summary>Whether the object is out of sight in a long list. It is then switched off, but keeps its space there.</summary>
    internal bool Culled
    {
        get => _culled;
        set
        {
            if (_culled == value) return;
            _culled = value;
            RefreshActive();
        }
    }

    /// <summary>
    /// Destroys the object and everything below it immediately: their motions stop, <see cref="Component.OnDestroy"/>
    /// is called, and searches no longer find them.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed || this == Theatre.Root) return;
        MarkDestroyed();
        // The object can no longer be found among its siblings, but OnDestroy may still need its parents.
        _parent?.Remove(this);
        RunDestroyHooks();
        Detach();
    }

    public override string ToString() => Name;

    internal void RefreshActive()
    {
        var now = !IsDestroyed && _active && !_culled && (_parent == null ? this == Theatre.Root : _parent.ActiveInTree);
        if (now == ActiveInTree) return;
        ActiveInTree = now;
        if (now)
            foreach (var component in Components)
                component.QueueStart();
        foreach (var child in Children)
            child.RefreshActive();
    }

    void MarkDestroyed()
    {
        IsDestroyed = true;
        ActiveInTree = false;
        foreach (var child in RawChildren)
            child.MarkDestroyed();
    }

    void RunDestroyHooks()
    {
        Theatre.Motions.StopAll(this);
        foreach (var component in Components)
            component.RunDestroy();
        foreach (var child in RawChildren.ToArray())
            child.RunDestroyHooks();
    }
}

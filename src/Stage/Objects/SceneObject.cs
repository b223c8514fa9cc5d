namespace Stage;

/// <summary>
/// Something on the stage: a name, a place in the tree and in the world, and components that make it what it is.
/// It is on stage from its construction on, at the top of the tree until it gets a parent.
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

    /// <summary>The object's own switch.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value)
                return;
            _active = value;
            RefreshActive();
            _parent?.layout?.Invalidate();
        }
    }

    /// <summary>Whether it and everything above it is switched on: only then it is drawn, updated and can be pressed.</summary>
    public bool ActiveInTree { get; private set; }

    /// <summary>Survives the change of scenes, with everything below; only for objects at the top of the tree.</summary>
    public bool OutlivesScenes { get; set; }

    /// <summary>Fades it and everything below; 1 is opaque.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Everything below is seen, and can be pressed, only within this object's box.</summary>
    public bool ClipsChildren { get; set; }

    internal int MotionCount { get; set; }

    /// <summary>Out of sight in a long list: switched off without losing its room there.</summary>
    internal bool Culled
    {
        get => _culled;
        set
        {
            if (_culled == value)
                return;
            _culled = value;
            RefreshActive();
        }
    }

    /// <summary>
    /// Takes it and everything below off the stage, at once: from now on it counts as absent, its tweens are stopped and its
    /// components have said goodbye.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed || this == Theatre.Root)
            return;
        MarkDestroyed();
        // Nobody finds it among its siblings any more, while what says goodbye may still look up the tree.
        _parent?.Remove(this);
        RunDestroyHooks();
        Detach();
    }

    public override string ToString() => Name;

    internal void RefreshActive()
    {
        var now = !IsDestroyed && _active && !_culled && (_parent is null ? this == Theatre.Root : _parent.ActiveInTree);
        if (now == ActiveInTree)
            return;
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
        Theatre.Motions.Lose(this);
        foreach (var component in Components)
            component.RunDestroy();
        foreach (var child in RawChildren.ToArray())
            child.RunDestroyHooks();
    }
}

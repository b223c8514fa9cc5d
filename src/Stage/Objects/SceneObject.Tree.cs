namespace Stage;

partial class SceneObject
{
    SceneObject? _parent;
    SceneObject[] _children = [];
    int _childCount;
    bool _childrenHandedOut;

    /// <summary>
    /// The parent, or null at the top of the tree. A change keeps the position relative to the parent, while
    /// <see cref="SetParent"/> can keep the position in the world.
    /// </summary>
    public SceneObject? Parent
    {
        get => _parent == Theatre.Root ? null : _parent;
        set => SetParent(value);
    }

    public ChildList Children
    {
        get
        {
            _childrenHandedOut = true;
            return new(_children, _childCount);
        }
    }

    public int ChildCount => _childCount;

    /// <summary>The position among the siblings. Later siblings are drawn over earlier ones.</summary>
    public int Index
    {
        get => _parent == null ? 0 : Array.IndexOf(_parent._children, this, 0, _parent._childCount);
        set
        {
            if (_parent is not { } owner || value == Index) return;
            owner.Remove(this);
            owner.Insert(this, value);
            owner.layout?.Invalidate();
        }
    }

    /// <summary>The number of objects above this one.</summary>
    internal int Depth
    {
        get
        {
            var depth = 0;
            for (var above = _parent; above != null; above = above._parent)
                depth++;
            return depth;
        }
    }

    internal ReadOnlySpan<SceneObject> RawChildren => _children.AsSpan(0, _childCount);

    /// <summary>Makes the object the last child of another one. With null, it moves to the top of the tree.</summary>
    public void SetParent(SceneObject? value, bool keepWorldPlace = false)
    {
        var target = value ?? Theatre.Root;
        if (IsDestroyed || target == _parent) return;
        if (target.IsBelow(this)) throw new ArgumentException($"\"{Name}\" can't stand below itself.", nameof(value));

        var (place, rotation, scale) = keepWorldPlace ? (WorldPosition, WorldRotation, WorldScale) : default;
        Detach();
        Attach(target, int.MaxValue);
        if (keepWorldPlace) (WorldScale, WorldRotation, WorldPosition) = (scale, rotation, place);
    }

    /// <summary>Makes the object the last of its siblings, which is drawn over all others.</summary>
    public void ToFront() => Index = int.MaxValue;

    /// <summary>Makes the object the first of its siblings.</summary>
    public void ToBack() => Index = 0;

    public SceneObject? Child(int index) => index >= 0 && index < _childCount ? _children[index] : null;

    /// <summary>Returns the first child with a name, or the object at the end of a path such as "Panel/Title".</summary>
    public SceneObject? Child(string path)
    {
        SceneObject? current = this;
        foreach (var part in path.AsSpan().Split('/'))
            current = current?.ChildNamed(path.AsSpan()[part]);
        return current;
    }

    /// <summary>Adds nodes as children and returns this object, so that a whole tree can be written as one expression.</summary>
    public SceneObject With(params ReadOnlySpan<INode?> nodes)
    {
        foreach (var node in nodes)
            node?.Object.SetParent(this);
        return this;
    }

    public void DestroyChildren()
    {
        foreach (var child in Children)
            child.Destroy();
    }

    bool IsBelow(SceneObject above)
    {
        for (var node = this; node != null; node = node._parent)
            if (node == above) return true;
        return false;
    }

    SceneObject? ChildNamed(ReadOnlySpan<char> name)
    {
        foreach (var child in RawChildren)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }

    void Attach(SceneObject target, int index)
    {
        _parent = target;
        if (target.IsDestroyed)
        {
            // A child of a destroyed object is destroyed, too.
            Destroy();
            return;
        }
        target.Insert(this, index);
        target.layout?.Invalidate();
        PlaceChanged();
        ResolvePins();
        RefreshActive();
    }

    void Detach()
    {
        _parent?.Remove(this);
        _parent?.layout?.Invalidate();
        _parent = null;
    }

    void Insert(SceneObject child, int index)
    {
        index = Math.Clamp(index, 0, _childCount);
        if (_childCount == _children.Length || _childrenHandedOut)
            OwnChildren(Math.Max(4, _childCount == _children.Length ? _childCount * 2 : _children.Length));
        Array.Copy(_children, index, _children, index + 1, _childCount - index);
        _children[index] = child;
        _childCount++;
    }

    void Remove(SceneObject child)
    {
        var index = _childCount - 1;
        while (index >= 0 && _children[index] != child)
            index--;
        if (index < 0) return;
        if (_childrenHandedOut) OwnChildren(_children.Length);
        _childCount--;
        Array.Copy(_children, index + 1, _children, index, _childCount - index);
        _children[_childCount] = null!;
    }

    // Copies the array, because a loop may still use the old one.
    void OwnChildren(int capacity)
    {
        var own = new SceneObject[capacity];
        Array.Copy(_children, own, _childCount);
        _children = own;
        _childrenHandedOut = false;
    }
}

namespace Stage;

partial class SceneObject
{
    SceneObject? _parent;
    SceneObject[] _children = [];
    int _childCount;
    bool _childrenHandedOut;

    /// <summary>
    /// None at the top of the tree. Setting it keeps the local place; <see cref="SetParent"/> can keep the one in the world.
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

    /// <summary>Place among the siblings; later ones are drawn over earlier ones.</summary>
    public int Index
    {
        get => _parent is null ? 0 : Array.IndexOf(_parent._children, this, 0, _parent._childCount);
        set
        {
            if (_parent is not { } owner || value == Index)
                return;
            owner.Remove(this);
            owner.Insert(this, value);
            owner.layout?.Invalidate();
        }
    }

    internal ReadOnlySpan<SceneObject> RawChildren => _children.AsSpan(0, _childCount);

    /// <summary>Puts it under another object, last of its children, or at the top of the tree.</summary>
    public void SetParent(SceneObject? value, bool keepWorldPlace = false)
    {
        var target = value ?? Theatre.Root;
        if (IsDestroyed || target == _parent)
            return;
        if (target.IsBelow(this))
            throw new ArgumentException($"\"{Name}\" can't stand below itself.", nameof(value));

        var (place, turn, scale) = keepWorldPlace ? (WorldPosition, WorldTurn, WorldScale) : default;
        Detach();
        Attach(target, int.MaxValue);
        if (keepWorldPlace)
            (WorldScale, WorldTurn, WorldPosition) = (scale, turn, place);
    }

    /// <summary>Makes it the last of its siblings, drawn over all of them.</summary>
    public void ToFront() => Index = int.MaxValue;

    /// <summary>Makes it the first of its siblings.</summary>
    public void ToBack() => Index = 0;

    public SceneObject? Child(int index) => index >= 0 && index < _childCount ? _children[index] : null;

    /// <summary>The first child of that name, or the one at the end of a path: "Panel/Title".</summary>
    public SceneObject? Child(string path)
    {
        SceneObject? current = this;
        foreach (var part in path.AsSpan().Split('/'))
            current = current?.ChildNamed(path.AsSpan()[part]);
        return current;
    }

    /// <summary>Puts nodes under this object and gives it back, so that trees can be written as one expression.</summary>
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
        for (var node = this; node is not null; node = node._parent)
            if (node == above)
                return true;
        return false;
    }

    SceneObject? ChildNamed(ReadOnlySpan<char> name)
    {
        foreach (var child in RawChildren)
            if (name.SequenceEqual(child.Name))
                return child;
        return null;
    }

    void Attach(SceneObject target, int index)
    {
        _parent = target;
        if (target.IsDestroyed)
        {
            // What is put under something already gone goes the same way.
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
        if (index < 0)
            return;
        if (_childrenHandedOut)
            OwnChildren(_children.Length);
        _childCount--;
        Array.Copy(_children, index + 1, _children, index, _childCount - index);
        _children[_childCount] = null!;
    }

    // Somebody may still be walking the old array.
    void OwnChildren(int capacity)
    {
        var own = new SceneObject[capacity];
        Array.Copy(_children, own, _childCount);
        _children = own;
        _childrenHandedOut = false;
    }
}

namespace Stage;

partial class SceneObject
{
    SceneObject? parent;
    SceneObject[] children = [];
    int childCount;
    bool childrenHandedOut;

    /// <summary>None at the top of the tree. Setting it keeps the local place; <see cref="SetParent"/> can keep the one in the world.</summary>
    public SceneObject? Parent
    {
        get => parent == Theatre.Root ? null : parent;
        set => SetParent(value);
    }

    public ChildList Children
    {
        get
        {
            childrenHandedOut = true;
            return new(children, childCount);
        }
    }

    public int ChildCount => childCount;

    /// <summary>Place among the siblings; later ones are drawn over earlier ones.</summary>
    public int Index
    {
        get => parent is null ? 0 : Array.IndexOf(parent.children, this, 0, parent.childCount);
        set
        {
            if (parent is not { } owner || value == Index)
                return;
            owner.Remove(this);
            owner.Insert(this, value);
            owner.layout?.Invalidate();
        }
    }

    internal ReadOnlySpan<SceneObject> RawChildren => children.AsSpan(0, childCount);

    /// <summary>Puts it under another object, last of its children, or at the top of the tree.</summary>
    public void SetParent(SceneObject? value, bool keepWorldPlace = false)
    {
        var target = value ?? Theatre.Root;
        if (IsDestroyed || target == parent)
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

    public SceneObject? Child(int index) => index >= 0 && index < childCount ? children[index] : null;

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
        for (var node = this; node is not null; node = node.parent)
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
        parent = target;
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
        parent?.Remove(this);
        parent?.layout?.Invalidate();
        parent = null;
    }

    void Insert(SceneObject child, int index)
    {
        index = Math.Clamp(index, 0, childCount);
        if (childCount == children.Length || childrenHandedOut)
            OwnChildren(Math.Max(4, childCount == children.Length ? childCount * 2 : children.Length));
        Array.Copy(children, index, children, index + 1, childCount - index);
        children[index] = child;
        childCount++;
    }

    void Remove(SceneObject child)
    {
        var index = childCount - 1;
        while (index >= 0 && children[index] != child)
            index--;
        if (index < 0)
            return;
        if (childrenHandedOut)
            OwnChildren(children.Length);
        childCount--;
        Array.Copy(children, index + 1, children, index, childCount - index);
        children[childCount] = null!;
    }

    // Somebody may still be walking the old array.
    void OwnChildren(int capacity)
    {
        var own = new SceneObject[capacity];
        Array.Copy(children, own, childCount);
        children = own;
        childrenHandedOut = false;
    }
}

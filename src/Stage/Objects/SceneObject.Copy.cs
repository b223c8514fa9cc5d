namespace Stage;

partial class SceneObject
{
    /// <summary>
    /// Creates a copy of the object and its children that looks the same but has no behaviour. It becomes a sibling of
    /// the object, unless another parent is given. To get a second working view, build a new one.
    /// </summary>
    public SceneObject CopyLook(SceneObject? under = null)
    {
        var copy = new SceneObject(Name, under ?? Parent)
        {
            Position = _position,
            Scale = _scale,
            Rotation = _rotation,
            Tilt = _tilt,
            Alpha = Alpha,
            ClipsChildren = ClipsChildren,
            Pivot = _pivot,
            Size = _size,
        };
        foreach (var component in _components)
        {
            if (component is Graphic { Enabled: true } graphic) graphic.CopyLook(copy);
            else if (component is Page page) copy.Add<Page>().Order = page.Order;
        }
        foreach (var child in RawChildren.ToArray())
            if (child.ActiveInTree) child.CopyLook(copy);
        return copy;
    }
}

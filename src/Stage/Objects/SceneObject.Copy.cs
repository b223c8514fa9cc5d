namespace Stage;

partial class SceneObject
{
    /// <summary>
    /// A picture of the object with its children, as it looks now: it stands beside it and does nothing. Nothing alive is ever copied;
    /// whoever needs another view builds one.
    /// </summary>
    public SceneObject CopyLook(SceneObject? under = null)
    {
        var copy = new SceneObject(Name, under ?? Parent)
        {
            Position = _position,
            Scale = _scale,
            Turn = _turn,
            Tilt = _tilt,
            Alpha = Alpha,
            ClipsChildren = ClipsChildren,
            Pivot = _pivot,
            Size = _size,
        };
        foreach (var component in _components)
        {
            if (component is Graphic { Enabled: true } graphic)
                graphic.CopyLook(copy);
            else if (component is Page page)
                copy.Add<Page>().Order = page.Order;
        }
        foreach (var child in RawChildren.ToArray())
            if (child.ActiveInTree)
                child.CopyLook(copy);
        return copy;
    }
}

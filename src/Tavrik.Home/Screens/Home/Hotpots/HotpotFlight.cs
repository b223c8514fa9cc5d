namespace Tavrik;

/// <summary>
/// The flight of a hotpot over the page. Until it lands, the hotpot is a child of the page's overlay, so that it is in
/// front of everything.
/// </summary>
sealed class HotpotFlight
{
    readonly Gui_Item_HotpotBehavior _item;
    readonly SceneObject _holder;

    HotpotFlight(Gui_Item_HotpotBehavior item, SceneObject holder) => (_item, _holder) = (item, holder);

    /// <summary>The position of the hotpot's slot within the overlay.</summary>
    public Vector2 Goal { get; private init; }

    public static HotpotFlight Begin(Gui_Item_HotpotBehavior item, SceneObject holder, Vector3 from)
    {
        var sky = VuzMapper.Global.Get<Gui_PageHomeBehavior>()?.Overlay ?? holder;
        var place = holder.WorldPosition;
        item.StopMotions();
        item.Object.Parent = sky;
        item.Object.Scale = Vector2.One;
        item.Object.WorldPosition = from;
        return new(item, holder) { Goal = sky.ToLocal(new(place.X, place.Y)) };
    }

    public void Land()
    {
        _item.Object.Parent = _holder;
        _item.Object.Position = default;
    }
}

namespace Stage.Hosting;

/// <summary>
/// A theatre without a window, and a hand for its pointer: how views are tested. A callback that fails lets the step fail, and so
/// the test. Places are in the world.
/// </summary>
public static class TestTheatre
{
    public static Theatre Start(Equipment? equipment = null) => new(equipment)
    {
        OnError = (e, where) => throw new InvalidOperationException($"Callback failed: {where}", e),
    };

    /// <summary>Puts the pointer on something and presses and releases it there.</summary>
    public static void ClickOn(this Theatre theatre, INode node)
    {
        theatre.Arrange();
        theatre.ClickAt(node.Object.GetBounds().Center);
    }

    public static void ClickAt(this Theatre theatre, Vector2 world)
    {
        theatre.PressAt(world);
        theatre.ReleaseAt(world);
    }

    public static void PressAt(this Theatre theatre, Vector2 world)
    {
        var place = theatre.Camera.ToScreen(world);
        theatre.Input.PointerPressed(place.X, place.Y);
        theatre.Step();
    }

    public static void MoveTo(this Theatre theatre, Vector2 world)
    {
        var place = theatre.Camera.ToScreen(world);
        theatre.Input.PointerMoved(place.X, place.Y);
        theatre.Step();
    }

    public static void ReleaseAt(this Theatre theatre, Vector2 world)
    {
        var place = theatre.Camera.ToScreen(world);
        theatre.Input.PointerReleased(place.X, place.Y);
        theatre.Step();
    }
}

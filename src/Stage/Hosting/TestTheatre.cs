namespace Stage.Hosting;

/// <summary>
/// Creates theatres without a window and simulates the pointer, to test views. If a callback fails, the step throws an
/// exception, so that the test fails, too. All positions are in world coordinates.
/// </summary>
public static class TestTheatre
{
    public static Theatre Start(HostServices? services = null) => new(services)
    {
        OnError = (e, where) => throw new InvalidOperationException($"Callback failed: {where}", e),
    };

    /// <summary>Moves the pointer to the middle of an object, and presses and releases it there.</summary>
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

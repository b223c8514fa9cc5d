using Stage.Hosting;

namespace Stage.Tests;

/// <summary>A theatre whose callbacks' failures fail the test.</summary>
static class TestTheatre
{
    public static Theatre Create(Equipment? equipment = null) => new(equipment)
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

    /// <summary>Name of what the pointer would hit at a place of the page, measured from its upper left corner.</summary>
    public static string HitAt(this Theatre theatre, float left, float top) =>
        theatre.Pointer.HitTest(new(left / 50 - PageWidth / 100, PageHeight / 100 - top / 50))?.Object.Name ?? "";
}

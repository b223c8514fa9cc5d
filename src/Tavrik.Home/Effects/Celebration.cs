namespace Tavrik;

/// <summary>Effects for windows that celebrate something.</summary>
static class Celebration
{
    // In front of all windows.
    const int Order = 95;

    /// <summary>
    /// Creates rays that turn behind a prize, with <paramref name="place"/> as their centre. They are hidden until
    /// <see cref="HaloEffect.Play"/> is called.
    /// </summary>
    public static HaloEffect Rays(out SceneObject place)
    {
        var rays = Image("Effects/Rays", 1000, 1000);
        rays.Object.Alpha = 0.6f;
        place = Box(0, 0, rays.Center());
        return rays.Hidden().Object.Add<HaloEffect>();
    }

    public static SceneObject Ribbon(Label title, float width = 380) =>
        Box(width, width * 0.316f, Image("Effects/RibbonWin").Fill(), title.Outlined(5).Center(down: -2));

    /// <summary>Lets particles fly away from an object on a page.</summary>
    /// <param name="size">A factor for the size of the particles and the distance that they fly.</param>
    public static void Burst(this INode place, ParticleStyle style, int count, float size = 1)
    {
        if (!place.Exists() || !place.Object.Theatre.IsWatched) return;
        // The particles belong to the page, because the object's size and rotation may change.
        var page = place.Object;
        while (page.Get<Page>() == null && page.Parent != null) page = page.Parent;
        var burst = new SceneObject("Burst", page) { Scale = new(Camera.UnitsPerCell * size) };
        burst.WorldPosition = place.Object.WorldPosition;
        burst.Add(new Emitter(style) { Order = Order, IsDestroyedWhenDone = true }).Burst(count);
    }
}

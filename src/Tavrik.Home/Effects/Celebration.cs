namespace Tavrik;

/// <summary>Effects for windows that celebrate something.</summary>
static class Celebration
{
    // In front of all windows.
    const int Order = 95;

    const float Brightness = 0.75f;

    /// <summary>
    /// Creates rays that turn behind a prize, with <paramref name="place"/> as their centre. They are hidden until
    /// <see cref="Shine"/> is called.
    /// </summary>
    public static HaloEffect Rays(out SceneObject place)
    {
        var rays = Image("Effects/Celebration", 1000, 1000);
        place = Box(0, 0, rays.Center());
        return rays.Hidden().Object.Add<HaloEffect>();
    }

    /// <summary>Lets the rays spread out from behind the prize.</summary>
    public static void Shine(this HaloEffect rays)
    {
        rays.Play();
        rays.StopMotions(MotionKinds.Color);
        (rays.Object.Scale, rays.Object.Alpha) = (new(0.4f), 0);
        rays.ScaleTo(1, 0.5f, Ease.OutBack);
        rays.FadeTo(Brightness, 0.3f);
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

using static Stage.Widgets;

namespace Tavrik;

/// <summary>What windows celebrate with.</summary>
static class Celebration
{
    // Over all windows.
    const int Order = 95;

    /// <summary>Rays that turn behind a prize, around the place where this is put. They don't shine yet.</summary>
    public static HaloEffect Rays(out SceneObject place)
    {
        var rays = Image("Effects/Rays", 1000, 1000);
        rays.Object.Alpha = 0.6f;
        place = Box(0, 0, rays.Center());
        return rays.Hidden().Object.Add<HaloEffect>();
    }

    public static SceneObject Ribbon(Label title, float width = 380) =>
        Box(width, width * 0.316f, Image("Effects/RibbonWin").Fill(), title.Outlined(5).Center(down: -2));

    /// <summary>Particles fly off from something on a page.</summary>
    /// <param name="size">Of the particles and their ways, as a factor.</param>
    public static void Burst(this INode place, ParticleStyle style, int count, float size = 1)
    {
        if (!place.Exists() || !place.Object.Theatre.IsWatched) return;
        // Free of its place, whose size and turn may change.
        var page = place.Object;
        while (page.Get<Page>() == null && page.Parent != null) page = page.Parent;
        var burst = new SceneObject("Burst", page) { Scale = new(Camera.UnitsPerCell * size) };
        burst.WorldPosition = place.Object.WorldPosition;
        burst.Add(new Emitter(style) { Order = Order, LeavesWhenDone = true }).Burst(count);
    }
}

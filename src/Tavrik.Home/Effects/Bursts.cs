namespace Tavrik;

/// <summary>Particles that fly off from something on a page.</summary>
static class Bursts
{
    // Over all windows.
    const int Order = 95;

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

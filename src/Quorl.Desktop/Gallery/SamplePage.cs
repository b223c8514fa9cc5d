/*
 * Supplies the frame that scenes of the gallery share. Show creates a titled page, adds the
 * caller's content and returns the page, so that the caller can attach components or timers. Sheet
 * makes panels to pass in as content, and Night makes only a background, for pages with a header
 * of their own.
 */
using Stage;

namespace Quorl.Gallery;

/// <summary>Common parts of the gallery's scenes.</summary>
static class SamplePage
{
    static readonly ParticleStyle _lights = new("Effects/Light")
    {
        Rate = 1.5f, Life = (6, 12), Speed = (0.1f, 0.3f), Direction = (60, 120), Size = (0.5f, 1.6f), Growth = 0.6f, Area = new(10, 17.8f),
        Color = Color.White with { A = 0.5f }, EndColor = Color.Transparent,
    };

    public static SceneObject Show(string title, params ReadOnlySpan<INode?> content)
    {
        var theatre = Theatre.Current;
        var page = Page(title,
            Image("Backgrounds/Night").Center(),
            Image(Skin.Title.Picture, 300, 48).Top(28),
            Label(title, 28).Outlined().Top(32));
        // This relies on Current already naming the scene that is being built.
        if (theatre.Scenes.Current != SampleScenes.Entrance)
            page.With(IconButton("Icons/Back", () => theatre.Scenes.Load(SampleScenes.Entrance), Skin.Round).At(16, 20));
        return page.With(content);
    }

    /// <summary>Creates a night background with floating lights.</summary>
    public static void Night()
    {
        Page("Night", -1, Image("Backgrounds/Night").Center());
        // At a rate of 1.5 the lights would gather slowly, so a burst supplies the first 14.
        new SceneObject("Lights").Add(new Emitter(_lights)).Burst(14);
    }

    /// <summary>Creates a paper panel with a small heading.</summary>
    public static SceneObject Sheet(string heading, float width, float height, params ReadOnlySpan<INode?> content) =>
        Panel(width, height, Skin.Paper, Label(heading, 20, Palette.LanternEdge).At(26, 14)).With(content);
}

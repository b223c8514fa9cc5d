/*
 * Builds the titled page with a night background that scenes of the gallery hang their exhibits
 * on. Hang adds the exhibits last and returns the page for further changes. Sheet makes panels
 * that can be passed to it.
 */
using Stage;
using static Stage.Widgets;

namespace Quorl.Gallery;

/// <summary>What all scenes of the gallery hang on.</summary>
static class Wall
{
    public static SceneObject Hang(string title, params ReadOnlySpan<INode?> exhibits)
    {
        var theatre = Theatre.Current;
        var page = Page(title,
            Image("Backgrounds/Night"),
            Image(Skin.Title.Picture, 300, 48).Top(28),
            Label(title, 28).Outlined().Top(32));
        // The entrance is the button's own target, so it gets none.
        if (theatre.Scenes.Current != Exhibits.Entrance)
            page.With(IconButton("Icons/Back", () => theatre.Scenes.Load(Exhibits.Entrance), Skin.Round).At(16, 20));
        return page.With(exhibits);
    }

    /// <summary>A paper panel with a small heading.</summary>
    public static SceneObject Sheet(string heading, float width, float height, params ReadOnlySpan<INode?> content) =>
        Panel(width, height, Skin.Paper, Label(heading, 20, Palette.LanternEdge).At(26, 14)).With(content);
}

namespace Tavrik;

/// <summary>The panel on which the game asks the player for something while it starts.</summary>
static class BootPanel
{
    const float Width = 420;

    /// <summary>Builds a panel that is as high as its content. The title is shown on a ribbon.</summary>
    public static SceneObject Build(string? title, params ReadOnlySpan<INode?> content)
    {
        var paper = Column(14);
        var flow = paper.Get<Flow>()!;
        flow.Padding = new(30, title == null ? 34 : 54, 30, 36);
        flow.MinSize = new(Width, 0);
        paper.Add<Image>().Set(static image => image.CatchesPointer = true).Key = Skin.Paper.Picture;
        if (title == null) return paper.With(content);
        var ribbon = Box(270, 50, Image(Skin.Title.Picture).Fill(), Label(title, 30).Outlined(4).Center(down: -2));
        return paper.With(ribbon.Top(-24).Floating()).With(content);
    }

    /// <summary>Three pets that look over the upper edge of a panel. Add them before the panel, so that they are behind it.</summary>
    public static SceneObject BuildPets(float panelTop) => Box(PageWidth, 240,
        Image("Pets/RabbitHappy", 146, 190).At(61, 28), Image("Pets/PandaHappy", 146, 190).At(293, 28),
        Image("Pets/CatHappy", 168, 218).At(166, -4)).At(0, panelTop - 170);
}

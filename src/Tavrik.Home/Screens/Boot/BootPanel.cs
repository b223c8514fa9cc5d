using static Stage.Widgets;

namespace Tavrik;

/// <summary>The paper before the gate on which the boot asks for something.</summary>
static class BootPanel
{
    const float Width = 420;

    /// <summary>As high as its content. With a title it gets the ribbon, and three pets look over its edge.</summary>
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

    /// <summary>Pets that look over the upper edge of a panel.</summary>
    public static SceneObject Guests(float panelTop) => Box(PageWidth, 240,
        Image("Pets/RabbitHappy", 146, 190).At(61, 28), Image("Pets/PandaHappy", 146, 190).At(293, 28),
        Image("Pets/CatHappy", 168, 218).At(166, -4)).At(0, panelTop - 170);
}

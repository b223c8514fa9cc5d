using static Stage.Widgets;

namespace Tavrik;

/// <summary>The ribbon at a window's upper edge, with the title. It becomes wider for a long title.</summary>
public sealed class TitleRibbon : Component
{
    const float Width = 290, Height = 52, TextWidth = 290, Ends = 84;

    public Label Title { get; private set; } = null!;

    protected override void OnUpdate() => Object.Width = MathF.Max(Width, Title.TextSize.X + Ends);

    protected override void Build()
    {
        Title = Label("", 32, width: TextWidth, height: 44).Outlined(4);
        Title.Wraps = false;
        Object.Size = new(Width, Height);
        Object.With(Image(Skin.Title.Picture).Fill(), Title.Center(down: -2));
    }
}

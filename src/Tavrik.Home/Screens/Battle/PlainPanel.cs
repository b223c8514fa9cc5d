using static Stage.Widgets;

namespace Tavrik;

/// <summary>A window with a ribbon, some content and buttons that close it, for what has no window of its own yet.</summary>
public sealed class PlainPanel(string ribbon, string title, INode content, params (string Text, Skin Skin, Action? OnClick)[] buttons)
    : PopUpWindowComponent(WindowLayers.Dialog)
{
    // Somebody goes on only after one of the buttons.
    public override bool AwaitsAnswer => true;

    protected override SceneObject BuildWindow()
    {
        var paper = Window(new() { Width = 380, Spacing = 10 }, Box(300, 34), content);
        foreach (var (text, skin, onClick) in buttons)
            paper.With(Button(text, () =>
            {
                Close();
                onClick?.Invoke();
            }, skin, 240));
        return paper.With(Box(460, 146, Image(ribbon).Fill(), Label(title, 40, Palette.Paper).Outlined(5).Center()).Top(-66).Floating());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        WindowClosed += () => this.DestroyAfter(1);
    }
}

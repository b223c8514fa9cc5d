/*
 * Shows its content as soon as it is created and destroys itself on closing, so an instance serves
 * only once. Build must run before OnCreate, which registers the panel with the manager and
 * measures what Build has made.
 */
using static Stage.Widgets;

namespace Tavrik;

/// <summary>A window with a title, some content, and buttons that close it.</summary>
public sealed class PlainPanel(WindowManagerComponent manager, WindowLayers layer, string ribbon, string title,
    INode content, params (string Text, Skin Skin, Action? OnClick)[] buttons)
    : Component
{
    const float Width = 380;

    SceneObject _panel = null!;

    public WindowLayers Layer => layer;

    public void Close()
    {
        if (Object.IsDestroyed) return;
        manager.RemovePopUpWindow(this);
        Object.Destroy();
    }

    protected override void Build()
    {
        var column = Column(10, content);
        foreach (var (text, skin, onClick) in buttons)
            column.With(Button(text, () =>
            {
                // The panel is already unregistered and destroyed when the callback runs, so the
                // callback must not rely on it.
                Close();
                onClick?.Invoke();
            }, skin, 240));
        var inner = column.Get<Flow>()!;
        // The ribbon starts 66 above the edge and is 146 high, so it reaches 80 down; hence the
        // larger padding.
        inner.Padding = new(20, title == "" ? 30 : 78, 20, 30);
        _panel = Box(Width, 0, Panel(Width, 0, Skin.Paper).Fill(), column.Top(), title == ""
            ? null : Image(ribbon, 460, 146).Top(-66), Label(title, 40).Outlined(5).Top(-25));
        Object.Size = new(PageWidth, PageHeight);
        Object.With(Shield(0.55f), _panel.Center());
    }

    protected override void OnCreate()
    {
        manager.AddPopUpWindow(this);
        Theatre.Arrange();
        // Build leaves the height at 0, because the column's height depends on its content and is
        // only known after Arrange.
        _panel.Height = _panel.Child("Column")!.Height;
        if (!Theatre.IsWatched) return;
        Object.Alpha = 0;
        Object.FadeTo(1, 0.15f);
        _panel.Scale = new(0.6f);
        _panel.ScaleTo(1, 0.3f, Ease.OutBack);
        Rexes.PlaySound.Invoke("UI_PanelOpen");
    }

    /// <summary>
    /// Unregisters the panel even if it is destroyed without Close. After Close, this is a repeated
    /// removal.
    /// </summary>
    protected override void OnDestroy() => manager.RemovePopUpWindow(this);
}

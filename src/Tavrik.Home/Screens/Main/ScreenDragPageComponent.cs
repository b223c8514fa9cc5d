using static Stage.Widgets;

namespace Tavrik;

/// <summary>One page of the main screen, which may be longer than the screen.</summary>
public sealed class ScreenDragPageComponent : ScrolledPage
{
    SceneObject _content = null!;

    /// <summary>A page move has ended on this page.</summary>
    public event Action? PageFocus;

    /// <summary>What the page shows, from its top.</summary>
    public static ScreenDragPageComponent Of(SceneObject content)
    {
        var page = new SceneObject(content.Name) { Size = new(PageWidth, PageHeight) }.Add(new ScreenDragPageComponent());
        page._content = content;
        page.Object.With(content.Top());
        return page;
    }

    public override float Offset
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, MaxY);
            _content.Top(-field);
        }
    }

    /// <summary>The offset at which its end is seen.</summary>
    public float MaxY => MathF.Max(0, _content.Height - PageHeight);

    public void ResetPosition()
    {
        if (!CanMove) return;
        StopScrolling();
        Offset = 0;
    }

    /// <summary>Scrolls something on the page out from behind the header or the bar.</summary>
    public void BringIntoView(SceneObject thing)
    {
        var (screen, place) = (Object.Box, thing.GetBounds(Object));
        var way = MathF.Max(0, screen.Bottom + Gui_NaviBarBehavior.Height - place.Bottom)
            - MathF.Max(0, place.Top + Gui_HeaderBehavior.Height - screen.Top);
        if (way != 0) TweenToPosition(Offset + way, 0.2f);
    }

    public void OnPageFocus() => PageFocus?.Invoke();
}

namespace Tavrik;

/// <summary>A page of the main screen, which can be longer than the screen.</summary>
public sealed class ScreenDragPageComponent : ScrolledPage
{
    SceneObject _content = null!;

    /// <summary>Raised when the pages have stopped moving and this is the current page.</summary>
    public event Action? PageFocus;

    /// <summary>Creates a page with the given content.</summary>
    public static ScreenDragPageComponent Create(SceneObject content)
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

    /// <summary>The offset at which the end of the page is visible.</summary>
    public float MaxY => MathF.Max(0, _content.Height - PageHeight);

    public void ResetPosition()
    {
        if (!CanMove) return;
        StopScrolling();
        Offset = 0;
    }

    /// <summary>Scrolls the page if the header or the navigation bar covers an object.</summary>
    public void BringIntoView(SceneObject thing)
    {
        var (screen, place) = (Object.Box, thing.GetBounds(Object));
        var way = MathF.Max(0, screen.Bottom + Gui_NaviBarBehavior.Height - place.Bottom)
            - MathF.Max(0, place.Top + Gui_HeaderBehavior.Height - screen.Top);
        if (way != 0) TweenToPosition(Offset + way, 0.2f);
    }

    public void OnPageFocus() => PageFocus?.Invoke();
}

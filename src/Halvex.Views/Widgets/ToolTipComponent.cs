using Halvex;

/// <summary>The only tooltip of a page. It disappears with the next press, wherever that is.</summary>
public sealed class ToolTipComponent : Component
{
    public enum UiSide { Bottom, BottomLeft, BottomRight, Left, Right, Top, TopLeft, TopRight }

    const float Margin = 22;
    const float MaxTextWidth = 320;
    const float PageMargin = 8;

    // The box of the tooltip overlaps its node. The drawing leaves this part free, because nodes can be as low as a number.
    const float OverlapAbove = 17, OverlapBelow = 13, ShiftLeft = 13;

    static readonly ResettableValue<ToolTipComponent> _instance = new();
    long _shownAt;

    // Points down at the node. Below a node, it would cover it.
    Image _tail = null!;

    /// <summary>The existing tooltip, or null if there is none.</summary>
    public static ToolTipComponent? Instance =>
        _instance.Value.Alive() ?? (_instance.Value = Theatre.Current.Find<ToolTipComponent>());

    /// <summary>Whether the tooltip stays hidden. This ends when a window is closed.</summary>
    public bool ForceHide { get; set; }

    public Label TooltipText { get; private set; } = null!;
    public bool IsActive => Active;

    public void HideTooltip() => Active = false;

    /// <summary>Shows a text above or below a node. Other sides aren't supported: the tooltip appears where it was last.</summary>
    public void ShowTooltip(string text, INode target, UiSide side = UiSide.Bottom, float xOffSet = 0)
    {
        if (!Prepare(text)) return;
        var bounds = target.Object.GetBounds(Object.Parent);
        var half = Object.Height / 2;
        var x = bounds.Center.X + xOffSet - ShiftLeft;
        if (side == UiSide.Top)
        {
            Place(new(x, bounds.Top - OverlapAbove + half));
            _tail.Active = true;
            _tail.Object.Position = new(bounds.Center.X - Object.X, OverlapAbove + 2 - half, 0);
        }
        else if (side == UiSide.Bottom) Place(new(x, bounds.Bottom + OverlapBelow - half));
    }

    /// <summary>Shows a text below a position in the window, in pixels.</summary>
    public void ShowTooltip(string text, Vector2 screen)
    {
        if (!Prepare(text)) return;
        var world = Theatre.Camera.ToWorld(screen);
        Place((Object.Parent?.ToLocal(world) ?? world) - new Vector2(0, 0.7f * Object.Height));
    }

    protected override void Build()
    {
        TooltipText = Widgets.Label("", 22).Center(down: -2);
        Object.With(Widgets.Image("Ui/Tooltip").Fill(0, OverlapBelow, 0, OverlapAbove).Object.With(TooltipText),
            _tail = Widgets.Image("Ui/TooltipTail", 32, 24).Floating());
    }

    protected override void OnCreate()
    {
        _instance.Value = this;
        HideTooltip();
    }

    protected override void OnUpdate()
    {
        // The press that has opened the tooltip was in the same step, so it doesn't count.
        if (ForceHide || Theatre.Pointer.WasPressed && _shownAt != Theatre.StepCount) HideTooltip();
    }

    bool Prepare(string text)
    {
        if (ForceHide) return false;
        TooltipText.Wraps = false;
        TooltipText.Text = text;
        if (TooltipText.TextSize.X > MaxTextWidth) (TooltipText.Wraps, TooltipText.Object.Width) = (true, MaxTextWidth);
        Object.Size = TooltipText.TextSize + new Vector2(2 * Margin, 2 * Margin + OverlapAbove + OverlapBelow);
        Object.ToFront();
        _tail.Active = false;
        Active = true;
        _shownAt = Theatre.StepCount;
        return true;
    }

    /// <summary>Moves the centre of the tooltip to a position, or as close to it as the page allows.</summary>
    void Place(Vector2 middle)
    {
        if (Object.Parent is { Width: > 0 } page)
        {
            var room = Vector2.Max(default, (page.Size - Object.Size) / 2 - new Vector2(PageMargin));
            middle = Vector2.Clamp(middle, page.Box.Center - room, page.Box.Center + room);
        }
        Object.Position = new(middle, 0);
    }
}

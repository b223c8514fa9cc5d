using Halvex;

/// <summary>The one tooltip of a page. It goes with the next press, wherever that is.</summary>
public sealed class ToolTipComponent : Component
{
    public enum UiSide { Bottom, BottomLeft, BottomRight, Left, Right, Top, TopLeft, TopRight }

    const float Margin = 22;
    const float PageMargin = 8;

    static readonly ProcessValue<ToolTipComponent> _instance = new();
    long _shownAt;

    /// <summary>The one that lives now, if there is any.</summary>
    public static ToolTipComponent? Instance =>
        _instance.Value.Alive() ?? (_instance.Value = Theatre.Current.Find<ToolTipComponent>());

    /// <summary>Hides it and keeps it hidden, as while a window opens.</summary>
    public bool ForceHide { get; set; }

    public Label TooltipText { get; private set; } = null!;
    public bool IsActive => Active;

    public void HideTooltip() => Active = false;

    /// <summary>Shows a text above or below something; on another side it shows where it was last.</summary>
    public void ShowTooltip(string text, INode target, UiSide side = UiSide.Bottom, float xOffSet = 0)
    {
        if (!Prepare(text)) return;
        var bounds = target.Object.GetBounds(Object.Parent);
        var half = Object.Height / 2;
        if (side == UiSide.Top) Place(new(bounds.Center.X + xOffSet, bounds.Top + half));
        else if (side == UiSide.Bottom) Place(new(bounds.Center.X + xOffSet, bounds.Bottom - half));
    }

    /// <summary>Shows a text below a point of the window.</summary>
    public void ShowTooltip(string text, Vector2 screen)
    {
        if (!Prepare(text)) return;
        var world = Theatre.Camera.ToWorld(screen);
        Place((Object.Parent?.ToLocal(world) ?? world) - new Vector2(0, 0.7f * Object.Height));
    }

    protected override void Build()
    {
        TooltipText = Widgets.Label("", 22).Center(down: -2);
        Object.With(Widgets.Image("Ui/Tooltip").Fill(), TooltipText);
    }

    protected override void OnCreate()
    {
        _instance.Value = this;
        HideTooltip();
    }

    protected override void OnUpdate()
    {
        // The press that opened it came earlier in this same step.
        if (ForceHide || Theatre.Pointer.WasPressed && _shownAt != Theatre.StepCount) HideTooltip();
    }

    bool Prepare(string text)
    {
        if (ForceHide) return false;
        TooltipText.Text = text;
        Object.Size = TooltipText.TextSize + new Vector2(2 * Margin);
        Object.ToFront();
        Active = true;
        _shownAt = Theatre.StepCount;
        return true;
    }

    /// <summary>Puts its middle there, or as near as the page allows.</summary>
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

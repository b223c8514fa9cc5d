namespace Tavrik;

/// <summary>Turns its object into a speech bubble that points at something. The bubble is as large as its content.</summary>
public sealed class Bubble : Component
{
    const float Gap = 12, PageMargin = 8;

    Image _tail = null!;

    /// <summary>Opens the bubble above a place, or below it if there isn't enough room above.</summary>
    /// <param name="place">In the coordinates of the page on which the bubble is.</param>
    /// <param name="ceiling">The upper limit for the bubble, in the same coordinates.</param>
    public void Open(Rect place, float ceiling)
    {
        var page = Object.Parent!.Box;
        Active = true;
        Object.ToFront();
        Theatre.Arrange();
        var isAbove = place.Top + Gap + Object.Height < ceiling;
        var room = MathF.Max(0, (page.Width - Object.Width) / 2 - PageMargin);
        Object.Pivot = new(0.5f, isAbove ? 0 : 1);
        Object.Position = new(Math.Clamp(place.Center.X, page.Center.X - room, page.Center.X + room),
            isAbove ? place.Top + Gap : place.Bottom - Gap, 0);
        _tail.Object.Position = new(place.Center.X - Object.X, isAbove ? 2 : -2, 0);
        _tail.Object.ScaleY = isAbove ? 1 : -1;
        Object.StopMotions();
        Object.Scale = new(0.7f);
        this.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    protected override void Build()
    {
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing, flow.Padding) = (1, new(8), new(14, 12, 14, 20));
        Object.Add<Image>().Set(static paper => paper.CatchesPointer = true).Key = Skin.Tooltip.Picture;
        Object.With(_tail = Image("Ui/TooltipTail", 32, 24).Floating());
        Active = false;
    }
}

namespace Tavrik;

/// <summary>
/// Scrolls everything that opens in front of the pages of the main screen: the map, the list of levels, and the page
/// with all stalls.
/// </summary>
public sealed class LevelScreenDragComponent : PageDragger
{
    public required LevelScreenDragPageComponent Page { get; set; }

    protected override ScrolledPage ScrolledPage => Page;
    protected override bool IsBlocked => base.IsBlocked || !Rexes.SubPageShowing.Value;
}

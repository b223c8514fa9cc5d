namespace Tavrik;

/// <summary>Scrolls what lies over the pages of the main screen: the map, the list of levels over it, and the stalls.</summary>
public sealed class LevelScreenDragComponent : PageDragger
{
    public required LevelScreenDragPageComponent Page { get; set; }

    protected override ScrolledPage ScrolledPage => Page;
    protected override bool IsBlocked => base.IsBlocked || !Rexes.SubPageShowing.Value;
}

using static Stage.Widgets;

namespace Tavrik;

/// <summary>What the season gives, level by level.</summary>
public sealed class Gui_Group_SeasonBehavior : ViewBehaviour<PlayerSeasonData>
{
    /// <summary>Turns to the part with a level.</summary>
    public void GotoLevel(int level) { }

    protected override void Build() => Frame(440, 300, null, Label(PageId.Home.GetText(), 30, Palette.Ink).Center());
}

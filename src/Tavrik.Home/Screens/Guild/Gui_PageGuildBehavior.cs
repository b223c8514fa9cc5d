using static Stage.Widgets;

namespace Tavrik;

/// <summary>The player's guild.</summary>
public sealed class Gui_PageGuildBehavior : ViewBehaviour<GameData>, IMainPage
{
    protected override void Build() => Frame(PageWidth, PageHeight, null, Label(PageId.Guild.GetText(), 40, Palette.Paper).Outlined().Center());
}

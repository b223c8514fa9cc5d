using static Stage.Widgets;

namespace Tavrik;

/// <summary>Cards and chests for sale.</summary>
public sealed class Gui_PageShopBehavior : ViewBehaviour<GameData>, IMainPage
{
    protected override void Build() => Frame(PageWidth, PageHeight, null, Label(PageId.Shop.GetText(), 40, Palette.Paper).Outlined().Center());
}

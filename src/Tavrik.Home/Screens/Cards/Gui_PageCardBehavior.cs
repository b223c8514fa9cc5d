using static Stage.Widgets;

namespace Tavrik;

/// <summary>The player's pets and decks.</summary>
public sealed class Gui_PageCardBehavior : ViewBehaviour<GameData>, IMainPage
{
    protected override void Build() => Frame(PageWidth, PageHeight, null, Label(PageId.Card.GetText(), 40, Palette.Paper).Outlined().Center());
}

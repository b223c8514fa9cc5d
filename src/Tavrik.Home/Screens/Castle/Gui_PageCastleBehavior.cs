using static Stage.Widgets;

namespace Tavrik;

/// <summary>The castles that a player's levels bring, in the place of the home page.</summary>
public sealed class Gui_PageCastleBehavior : ViewBehaviour<GameData>
{
    public void SetIsOpen(bool isOpen) => Active = isOpen;

    public void ScrollToCurrentRankLevel() { }

    protected override void Build() => Frame(PageWidth, PageHeight, null, Image("Backgrounds/Market").Center(),
        IconButton("Icons/Back", Rexes.GuiBackHomePage.Invoke, Skin.Round).At(16, PageHeight - 90).Id("CastlePage_Back", "NormalButton"));
}

/*
 * Lists the players of a guild adventure in ranking order, one page at a time. Open stores the
 * adventure and starts the pages anew, and each turn of a page rebuilds the rows from the stored
 * data.
 */
namespace Tavrik;

public sealed class GuildAdventureRankDialog() : PopUpWindow<GuildAdventureRankVo>(WindowLayers.Assist)
{
    GuildAdventureInfo _data = new();
    SceneObject _players = null!;
    PageTurner _pages = null!;

    protected override void Open(GuildAdventureRankVo vo)
    {
        // Without an adventure the window doesn't open.
        if (vo.GuildAdventure is not { } adventure) return;
        _data = adventure;
        _pages.Begin();
        UpdateMemberPage();
        PopUp(forceClearOthers: true);
    }

    protected override SceneObject BuildWindow()
    {
        _pages = PageTurner.Create(8, "GuildRank");
        _pages.Turned += UpdateMemberPage;
        return Window(new() { Title = ClientText.Title_GuildAdventure, Width = 472, Closes = true, Spacing = 12 },
            _players = Column(6), _pages);
    }

    void UpdateMemberPage()
    {
        _players.DestroyChildren();
        // The index starts at 0, the places shown at 1.
        foreach (var (index, player) in _pages.GetCurrentItems(_data.GetRanking()))
            _players.With(Gui_GuildAdventurePlayerItemBehavior.Create(player, index + 1));
    }
}

using Halvex;
using Tavrik.Model;
using Tavrik.QuestModel;
using Tavrik.Samples;
using Tavrik.Tests.Services;
using static Stage.Widgets;

namespace Tavrik.Tests.Map;

public class QuestMapTests : StageTest
{
    readonly Gui_LevelIslandPageBehavior _map;

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    public QuestMapTests()
    {
        Content.LoadWorld();
        Content.LoadBoard();
        SamplePlayers.Load("new");
        TavrikClientGlobal.Sender.SetRequester(new FakeServer());
        Cache.RebuildLevelCache([new() { Level = "Level_1_01", State = LevelPlayState.New }]);
        _map = Make<Gui_LevelIslandPageBehavior>();
        Page("Map", _map);
        _map.PerformDisplay(Cache.Data);
        Theatre.Step(2);
    }

    /// <summary>
    /// The map of each series needs a place for every person. Quests use the same places on all maps, and the check of
    /// the content knows their names.
    /// </summary>
    [Theory]
    [InlineData("Series_Beach")]
    [InlineData("Series_Bamboo")]
    [InlineData("Series_Reef")]
    [InlineData("Series_Terraces")]
    [InlineData("Series_Embers")]
    public void EverybodyHasAPlace(string series)
    {
        Assert.Empty(DataStorage.GetDataIds<SiteInfo>().Except(MapLayout.Get(series).Places.Keys));
        Assert.Equal(MapLayout.PlaceNames, MapLayout.Get(series).Places.Keys);
    }

    /// <summary>
    /// An island is shown while the player has its quest. If two quests share an island, it belongs to the first one,
    /// until the player asks for the way to the other.
    /// </summary>
    [Fact]
    public void AnIslandShowsOnlyWhatThePlayerHas()
    {
        Assert.Equal([], Shown());
        Give("Quest_Harbour5");
        Assert.Equal(["Quest_Harbour5"], Shown());
        DataStorage.GetObject<QuestInfo>("Quest_Table")!.BindingLocation = "Island_Lighthouse";
        Give("Quest_Table");
        Assert.Equal(["Quest_Harbour5"], Shown());
        Rexes.NavigateToQuestLocation.Invoke("Quest_Table", true);
        Assert.Equal(["Quest_Table"], Shown());
        Take("Quest_Table");
        Assert.Equal(["Quest_Harbour5"], Shown());
        Take("Quest_Harbour5");
        Assert.Equal([], Shown());
    }

    /// <summary>The map can be open when the trader comes and when he leaves.</summary>
    [Fact]
    public void TheTraderIsThereDuringHisVisit()
    {
        var now = Cache.Now;
        Cache.UpdateSiteItem(new()
        {
            Site = "Site_Mist", TimeEnabled = true, StartTime = now.AddHours(1), EndTime = now.AddHours(2),
        }, opened: true);
        Assert.Equal([false, true, false], new[] { 0.5, 1.5, 2.5 }.Select(hours =>
        {
            Cache.ServerTime = new(now.AddHours(hours));
            Rexes.SecondAction.Invoke();
            return _map.Sites.Single(static site => site.SiteId == "Site_Mist").Npc.Active;
        }));
    }

    static void Give(string quest)
    {
        Cache.UpdateQuest(PlayerQuest.Create(quest), isInit: false);
        Rexes.QuestAdded.Invoke(quest);
    }

    static void Take(string quest)
    {
        Cache.RemoveQuest(quest, isInit: false);
        Rexes.QuestRemoved.Invoke(quest);
    }

    string[] Shown() => [.. _map.Object.FindAll<Gui_QuestIslandItemBehavior>().Select(static island => island.DisplayedData!.Quest)];
}

/*
 * Opens the map of the levels for a player who has reached a given number of them, and tests its
 * islands, list, windows, dragging and the commands of scripts. The constructor loads the content
 * and the sample player, sends requests to a fake server and makes the windows that can pop up.
 * OpenMap then fills the cache of levels and displays a new map. OpenDetails goes on from there
 * through the list to one level. The cache and the stored level objects are shared, so they must
 * be prepared before a view reads them.
 */
using Halvex;
using Stage;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Samples;
using Tavrik.Tests.Services;
using TavrikScripts.Functions;
using static Stage.Widgets;

namespace Tavrik.Tests.Map;

public class MapTests : StageTest
{
    /// <summary>
    /// The keys are in the order in which the levels are reached: Level_1_01 to Level_1_06, then
    /// Level_2_01 to Level_2_06.
    /// </summary>
    static readonly string[] _levels =
        [.. new[] { 1, 2 }.SelectMany(static series => Enumerable.Range(1, 6).Select(level => $"Level_{series}_0{level}"))];

    readonly WindowManagerComponent _windows;
    readonly FakeServer _server = new();

    public MapTests()
    {
        Content.LoadWorld();
        Content.LoadBoard();
        SamplePlayers.Load("new");
        TavrikClientGlobal.Sender.SetRequester(_server);
        _windows = Make<WindowManagerComponent>().Add(Make<MainLevelConditionDialog>(), Make<GameBeginWindowComponent>(), Make<OkDialog>());
        Rexes.SubPageShowing.Value = true;
    }

    /// <summary>
    /// Seven levels are the whole first series and one of the second, so only 2_01 is shown.
    /// Without any level, both lists are empty.
    /// </summary>
    [Theory]
    [InlineData(0, "", "")]
    [InlineData(1, "1_01", "1_01")]
    [InlineData(5, "1_01 1_02 1_03 1_04 1_05", "1_05")]
    [InlineData(7, "2_01", "2_01")]
    [InlineData(12, "2_01 2_02 2_03 2_04 2_05 2_06", "2_06")]
    public void TheMapShowsTheSeriesOfTheNewestLevelAndOnlyThatCanBePressed(int reached, string shown, string open)
    {
        var islands = OpenMap(reached).Object.FindAll<Gui_LevelIslandItemBehavior>();
        Assert.Equal(shown, Names(islands));
        Assert.Equal(open, Names(islands.Where(static island => island.LevelButton.Interactable)));

        // Cuts off the start that all keys share, so Level_2_01 becomes 2_01.
        static string Names(IEnumerable<Gui_LevelIslandItemBehavior> islands) =>
            string.Join(" ", islands.Select(static island => island.LevelKey!["Level_".Length..]));
    }

    [Fact]
    public void AClosedMapShowsNothing()
    {
        // The map is never displayed here, so neither adventures nor the button of the activity
        // may have been made.
        Make<Gui_LevelIslandPageBehavior>().Hidden();
        Theatre.Step();
        Assert.Null(Theatre.Find<Gui_SoloAdventureItemBehavior>());
        Assert.Null(Theatre.Find<BlackIronActivityButton>());
    }

    [Fact]
    public void ThePlayerCanScrollToAdventuresThatAppearWhileTheMapIsOpen()
    {
        var sea = OpenMap(1).Object.FindAll<LevelScreenDragPageComponent>()[0];
        var end = sea.End;
        TavrikClientGlobal.DataCache.UpdateSoloAdventure(0, new() { Level = "Level_1_04" });
        // The adventure belongs to a level beyond the only one reached, so the sea must get
        // longer. Its end is a lower limit, which therefore sinks.
        Assert.True(sea.End < end);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnIslandWithAConditionTellsItFirst(bool pressReward)
    {
        // The fifth island is Level_1_05, the newest level, whose condition the sample player
        // doesn't meet.
        var island = OpenMap(5).Object.FindAll<Gui_LevelIslandItemBehavior>()[4];
        // A press on the reward must lead to the same dialog as one on the island.
        Theatre.ClickOn(pressReward ? island.Object.FindAll<ValueProgressComponent>().Single() : island.LevelButton);
        Assert.True(_windows.IsWindowPopped<MainLevelConditionDialog>());
    }

    [Fact]
    public void ASiteInTheFogTellsWhatOpensIt()
    {
        var map = OpenMap(1);
        // The clicks below write their text to the tooltip, so it must exist before them.
        Page("Tips", 88, Make<ToolTipComponent>());
        foreach (var (site, task) in new[] { ("Site_Harbour", "Quest_Harbour1_Level"), ("Site_Teahouse", "Quest_Teahouse1_Level") })
        {
            var view = map.Object.FindAll<Gui_SiteBehavior>().Single(view => view.SiteId == site);
            // Scrolls to the site, as it can lie outside the screen. The steps afterwards let the
            // map move before the click.
            map.ScreenToLocalPosition(view.Object.Y, 0);
            Theatre.Step(2);
            Theatre.ClickOn(view);
            Assert.Contains(TextHelper.GetText(task), ToolTipComponent.Instance!.TooltipText.Text);
        }
    }

    [Theory]
    [InlineData("Level_1_02", false)]
    [InlineData("Level_1_05", true)]
    public void TheDetailsOfALockedLevelAreItsCondition(string level, bool isLocked)
    {
        OpenDetails(level);
        // Exactly one of the two windows must be open. Level_1_05 still has an unmet condition,
        // and Level_1_02 is cleared.
        Assert.Equal((isLocked, !isLocked),
            (_windows.IsWindowPopped<MainLevelConditionDialog>(), _windows.IsWindowPopped<GameBeginWindowComponent>()));
    }

    /// <summary>Only a press asks the server. A win can be watched if it was recorded on this version of the level.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    [InlineData(null, 0)]
    public void OnlyRecordedWinsCanBeWatched(int? version, int doors)
    {
        // Without a version, the server replies, but with no recording at all.
        _server.Answer = _ => new GetReplayResult
        {
            Replay = version is { } played
                ? new() { Id = "Level_1_02", Replays = [new() { Record = new() { Level = "Level_1_02", Version = played } }] } : null!,
        };
        // The parameter counts down from the expected number of closed doors. It must end at 0, so
        // a door that closes unexpectedly leaves -1.
        Rexes.CloseDoorToGameScene.AddActionListener(() => doors--);
        OpenDetails("Level_1_02");
        // Opening the details alone must not send anything.
        Assert.Empty(_server.Requests);
        Press("GameBegin_Watch");
        Assert.Single(_server.Requests);
        // The level has version 0, so only that recording fits. null != 0 is true, so a missing
        // recording must give the same message as one of another version.
        Assert.Equal((0, version != 0), (doors, Says(ClientText.LevelNotRecorded)));
    }

    [Fact]
    public void WhileTheServerIsAskedForARecordingNothingElseCanBeStarted()
    {
        // The details are opened before the sounds are collected, so the clicks on the way there
        // don't count.
        OpenDetails("Level_1_02");
        var sounds = new List<string>();
        Rexes.PlaySound.AddActionListener(sounds.Add);
        // Only the first press may have an effect. The other two must neither send a request nor
        // make a sound.
        Press("GameBegin_Watch", "GameBegin_Watch", "GameBegin_Start");
        Assert.IsType<GetReplay>(Assert.Single(_server.Requests));
        Assert.Equal([Sounds.UI_Button2], sounds);
    }

    [Fact]
    public void LevelsWithoutRecordingsSaySo()
    {
        var level = DataStorage.GetObject<LevelBasicInfo>("Level_1_02")!;
        level.ReplayDisabled = true;
        OpenDetails("Level_1_02");
        Press("GameBegin_Watch");
        // The level object is shared with other tests, so the change is undone before the
        // assertions, which could end the test early.
        level.ReplayDisabled = false;
        Assert.True(Says(ClientText.LevelNotWatchable));
        Assert.Empty(_server.Requests);

        // Nobody learns how a level is won before they have tried it.
        TavrikClientGlobal.DataCache.GetPlayableLevel("Level_1_02")!.State = LevelPlayState.New;
        // OpenDetails had this level as cleared. The window must be set up again to read the new
        // state.
        _windows.GetWindowComponent<GameBeginWindowComponent>()!.SetupWindow("Level_1_02");
        // The button stays visible but can't be pressed, unlike above, where a press gives a
        // message.
        Assert.False(Find("GameBegin_Watch").Object.Get<Button>()!.Interactable);
    }

    /// <summary>A drag moves the sea within its limits. A tap doesn't move it, and neither does a drag while a window is open.</summary>
    [Theory]
    [InlineData("tap", 0)]
    [InlineData("up", 0)]
    [InlineData("down", -1)]
    [InlineData("down under a window", 0)]
    public void TheSeaFollowsTheFinger(string gesture, int direction)
    {
        var sea = OpenMap(6).MainLevelObject;
        var before = sea.Y;
        // The dialog lies over the map, so the same drag must now leave the sea alone.
        if (gesture.EndsWith("window", StringComparison.Ordinal)) _windows.GetWindowComponent<OkDialog>()!.PopUp();
        // Both drags down use the last case. The tap moves a little too, but too little to count
        // as a drag.
        var way = gesture switch { "tap" => 0.05f, "up" => 4, _ => -4f };
        Theatre.PressAt(default);
        // Moves in ten equal parts, as a finger would. On the way down, the fifth one is at -2.
        for (var i = 1; i <= 10; i++) Theatre.MoveTo(new(0, way * i / 10));
        Theatre.ReleaseAt(new(0, way));
        Theatre.Step(120);
        // Only the direction matters, not how far the sea has moved. The drag up gives 0, as the
        // sea already lies at that limit when the map opens.
        Assert.Equal(direction, MathF.Sign(sea.Y - before));
    }

    [Fact]
    public void ALongListOpensAtItsEndAndTheMapKeepsStill()
    {
        var map = OpenMap(12);
        var sea = map.MainLevelObject.Y;
        map.OpenLevelList();
        Theatre.Step(60);
        // The list shows all levels reached, while the map itself shows only those of one series.
        Assert.Equal(12, map.Object.FindAll<Gui_LevelSelectItemBehavior>().Count);
        Theatre.Input.WheelTurned(-3);
        Theatre.Step();
        // The wheel belongs to the open list, so the sea behind it must not move.
        Assert.Equal(sea, map.MainLevelObject.Y);
        map.GoBack();
        Assert.Empty(map.Object.FindAll<Gui_LevelSelectItemBehavior>());
    }

    [Fact]
    public void AnIslandWhoseConditionHasJustBeenMetLooksLikeAnyOther()
    {
        var player = TavrikClientGlobal.DataCache.Data!;
        // The newest level needs a character of level 2. The map is first displayed with the
        // condition unmet and then once more with it met.
        player.CharacterLevel = 1;
        var map = OpenMap(5);
        player.CharacterLevel = 2;
        map.PerformDisplay(player);
        // Compares the old map with one that has never shown the condition, so parts left over
        // from it would be counted.
        Assert.Equal(CountParts(OpenMap(5)), CountParts(map));

        static int CountParts(Gui_LevelIslandPageBehavior map) =>
            map.Object.FindAll<Gui_LevelIslandItemBehavior>()[^1].Object.FindAll<Image>().Count;
    }

    [Fact]
    public void AScriptHighlightsALevelUntilItCancelsThat()
    {
        var map = OpenMap(5);
        // The level is highlighted before the list exists, so the list must take this into account
        // when it is opened.
        GuiFunction.HighlightLevel(null, _levels[1]);
        map.OpenLevelList();
        Theatre.Step(30);
        Assert.Equal([_levels[1]], GetHighlighted());
        GuiFunction.CancelHighlightLevel(null);
        Theatre.Step(120);
        Assert.Empty(GetHighlighted());

        // Highlighted levels have a ring, in addition to the parts that all levels have.
        IEnumerable<string?> GetHighlighted()
        {
            var views = map.Object.FindAll<Gui_LevelSelectItemBehavior>();
            // The first level serves as the measure for a level without a ring, so this only works
            // while another one is highlighted.
            return views.Where(view => view.Object.ChildCount > views[0].Object.ChildCount).Select(static view => view.LevelKey);
        }
    }

    [Fact]
    public void AScriptHidesTheIslandsAndShowsThemAgain()
    {
        // Must happen before the map is opened, so that the button of the activity is among the
        // islands.
        TavrikClientGlobal.DataCache.Data!.OpenedGameSystem.Add(GameSystemEnum.BlackIronActivity);
        var map = OpenMap(3);
        var shown = GetShown();
        map.SetAllIslandVisible(false);
        // The sites are no islands in this sense and stay visible.
        Assert.All(GetShown(), static island => Assert.NotNull(island.Get<Gui_SiteBehavior>()));
        map.SetAllIslandVisible(true);
        // The same objects must be back in the same order.
        Assert.Equal(shown, GetShown());
        Assert.Contains(shown, static island => island.Get<BlackIronActivityButton>() != null);

        List<SceneObject> GetShown()
        {
            var shown = new List<SceneObject>();
            // The adventures, sites and the button of the activity share one parent, so its
            // children are everything that can be hidden.
            foreach (var island in map.SoloAdventures[0].Object.Parent!.Children)
                if (island.Active) shown.Add(island);
            return shown;
        }
    }

    /// <summary>
    /// The level must be among the first five, because the list has no button for others and Single
    /// would throw.
    /// </summary>
    void OpenDetails(string level)
    {
        var map = OpenMap(5);
        map.OpenLevelList();
        Theatre.Step(60);
        Theatre.ClickOn(map.Object.FindAll<VuzComponent>().Single(button => button.Id == "LevelSelect_Details_" + level));
        Theatre.Step(60);
    }

    VuzComponent Find(string id) => _windows.Object.FindAll<VuzComponent>().Single(button => button.Id == id);
    /// <summary>
    /// Looks only in the windows, for a label with exactly this text.
    /// </summary>
    bool Says(string text) => _windows.Object.FindAll<Label>().Any(label => label.Text == text);

    void Press(params ReadOnlySpan<string> ids)
    {
        // The steps come after the last click, so several ids are pressed in quick succession,
        // before the windows have had time to react.
        foreach (var id in ids) Theatre.ClickOn(Find(id));
        Theatre.Step(60);
    }

    Gui_LevelIslandPageBehavior OpenMap(int reached)
    {
        // The last level reached is new and those before it are cleared: with 3, Level_1_01 and
        // Level_1_02 are cleared and Level_1_03 is new.
        TavrikClientGlobal.DataCache.RebuildLevelCache(_levels.Take(reached).Select((level, i) =>
            new PlayerLevelItem { Level = level, State = i < reached - 1 ? LevelPlayState.Cleared : LevelPlayState.New }));
        var map = Make<Gui_LevelIslandPageBehavior>();
        Page("Map", map);
        map.PerformDisplay(TavrikClientGlobal.DataCache.Data);
        Theatre.Step(2);
        return map;
    }
}

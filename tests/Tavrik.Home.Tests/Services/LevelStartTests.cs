/*
 * Drives the start of a level through the Rexes events and checks which requests are sent, which
 * windows ask and how often the doors to the game scene close. The constructor loads the content
 * and a sample player, routes requests to a fake server and counts the doors in a field. A test
 * then sets the player's state or the server's reply, presses one or more levels and answers the
 * question if there is one. The two helpers at the end let the theatre run for 60 steps, so the
 * assertions see the settled state.
 */
using Halvex;
using Halvex.EngineVuz;
using Stage;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Samples;
using Tavrik.SubSystems;
using static Stage.Widgets;

namespace Tavrik.Tests.Services;

/// <summary>Tests that the player is asked once and pays for one game, whatever they press and however often.</summary>
public class LevelStartTests : StageTest
{
    /// <summary>
    /// Grants each level start unless a test sets another reply. A request that expects another
    /// type of result would stay pending with this one, so the test of the activity has to replace
    /// it.
    /// </summary>
    readonly FakeServer _server = new() { Answer = static _ => new StartLevelResult() };
    readonly WindowManagerComponent _windows;
    int _doors;

    public LevelStartTests()
    {
        Content.LoadWorld();
        Content.LoadBoard();
        // The subsystems are created for what their constructors do, and before the start action
        // so that they exist when it runs.
        _ = new AppSubSystem();
        _ = new SupportSubSystem();
        VuzModule.StartAction.Invoke();
        SamplePlayers.Load("new");
        TavrikClientGlobal.Sender.SetRequester(_server);
        _windows = Make<WindowManagerComponent>().Add(Make<OkDialog>(), Make<YesNoDialog>());
        Rexes.CloseDoorToGameScene.AddActionListener(() => _doors++);
    }

    static GameData Player => TavrikClientGlobal.DataCache.Data!;

    [Fact]
    public void TwoPressesAskOnceAndStartOneGame()
    {
        // A full shelf is what makes the start ask first. Without it, Level_1_01 starts without a
        // question.
        foreach (var place in Player.HotpotSlots) place.State = HotpotSlotStates.HasHotpot;
        // Both presses arrive before the theatre steps. A single No must leave no window open, so
        // the second press may not have queued a question of its own.
        Press("Level_1_01", "Level_1_01");
        Answer(yes: false);
        Assert.False(_windows.IsAnyWindowPopped);
        Assert.Empty(_server.Requests);

        // The second press names another level, but the only request must carry the level of the
        // first. The press after the Yes must add neither a request nor a door.
        Press("Level_1_01", "Level_2_02");
        Answer(yes: true);
        Press("Level_1_01");
        Assert.Equal("Level_1_01", Assert.IsType<StartLevel>(Assert.Single(_server.Requests)).LevelKey);
        Assert.Equal(1, _doors);

        // In the next scene, another game can be started.
        Rexes.SceneEntered.Invoke();
        Press("Level_1_01");
        Answer(yes: true);
        Assert.Equal(2, _doors);
    }

    [Theory]
    [InlineData(CookingSlotStates.HasHotPot, 600, nameof(ClientText.StartBattleNoHotpot))]
    [InlineData(CookingSlotStates.HasHotPot, -1, nameof(ClientText.StartBattleHotpotDone))]
    [InlineData(CookingSlotStates.Empty, 0, nameof(ClientText.StartBattleFreeStove))]
    public void TheQuestionAboutAFullShelfNamesTheCheapestWayOut(CookingSlotStates stove, int secondsToCook, string question)
    {
        foreach (var place in Player.HotpotSlots) place.State = HotpotSlotStates.HasHotpot;
        // The finish time is relative to the clock of the cache: 600 is a hotpot that needs ten
        // more minutes, -1 one that was done a second ago.
        Player.CookingSlots = [new() { State = stove, FinishTime = TavrikClientGlobal.DataCache.Now.AddSeconds(secondsToCook) }];
        Press("Level_1_01");
        var text = DataStorage.GetObject<ClientTextInfo>($"ClientText.{question}")!.Text;
        Assert.Contains(_windows.Object.FindAll<Label>(), label => label.Text == text);
    }

    /// <summary>
    /// Level_1_01 starts even with 0 vitality and Level_2_02 starts with 60, both without a
    /// question. With 5, Level_2_02 asks first, and the Yes sets ConsumeDiamond in the request.
    /// </summary>
    [Theory]
    [InlineData("Level_1_01", 0, false, false)]
    [InlineData("Level_2_02", 60, false, false)]
    [InlineData("Level_2_02", 5, true, true)]
    public void MissingVitalityIsPaidInDiamonds(string level, int vitality, bool asks, bool paysDiamonds)
    {
        Player.Vitality = vitality;
        Press(level);
        Assert.Equal(asks, _windows.IsWindowPopped<YesNoDialog>());
        if (asks) Answer(yes: true);
        Assert.Equal(paysDiamonds, Assert.IsType<StartLevel>(Assert.Single(_server.Requests)).ConsumeDiamond);
    }

    [Fact]
    public void ARefusedStartCanBeTriedAgain()
    {
        _server.Answer = static _ => new ErrorResult(nameof(TavrikStatusCode.ConditionInvalid));
        Press("Level_1_01");
        Assert.True(_windows.IsWindowPopped<OkDialog>());
        // The dialog about the refusal has not been closed, and the second press must still reach
        // the server.
        Press("Level_1_01");
        Assert.Equal(2, _server.Requests.Count);
        Assert.Equal(0, _doors);
    }

    /// <summary>
    /// After a lost connection the client can't tell whether the server has started the level. If
    /// the cache then says so, the next press enters the game without a second request, otherwise
    /// it asks the server again. The doors close once in both cases.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void AStartWithoutAnAnswerIsOnlyRepeatedIfItIsNecessary(bool hasArrived, int requests)
    {
        _server.Answer = static _ => new ErrorResult(nameof(StatusCodes.ConnectionClosed));
        Press("Level_2_02");
        _server.Answer = static _ => new StartLevelResult();
        // This is what the next login brings.
        if (hasArrived)
            TavrikClientGlobal.DataCache.UpdatePlayingState("Level_2_02", isLevelStarted: true, isBattleStarted: false, default);
        Press("Level_2_02");
        Assert.Equal((requests, 1), (_server.Requests.Count, _doors));

        // A game that the player has left in the middle is paid for again.
        Rexes.SceneEntered.Invoke();
        Press("Level_2_02");
        // Entering a scene uses up the paid start, so the row with one request now has two, and
        // the other has three.
        Assert.Equal((requests + 1, 2), (_server.Requests.Count, _doors));
    }

    [Fact]
    public void TheActivityOpensTheLevelThatTheServerHasChosen()
    {
        _server.Answer = static _ => new StartBlackIronActivityResult { LevelKey = "Level_2_02" };
        LevelStarter.StartBlackIronActivity();
        Theatre.Step(60);
        // The client has named no level here, so the key can only come from the server's reply.
        Assert.Equal(("Level_2_02", 1), (GamePlays.Setup.PlayingLevelKey, _doors));
    }

    /// <summary>If a hotpot is done while the doors close, the bar is updated, although the map still covers the screen.</summary>
    [Fact]
    public void TheBarShowsNoTipWhileAGameStarts()
    {
        Player.Pets[0].CardNum = 100;
        Player.Gold = 1000;
        TavrikClientGlobal.DataCache.RebuildLevelCache([new() { Level = "Level_1_01" }]);
        var tip = Make<ToolTipComponent>();
        var bar = Make<Gui_NaviBarBehavior>();
        Page("Tips", tip);
        Page("Bar", bar);
        Theatre.Step();
        bar.Refresh();
        // Proves that the bar has a reason to show its tip. Otherwise the last assertion would
        // also pass with a bar that has nothing to say.
        Assert.True(tip.IsActive);

        tip.HideTooltip();
        Press("Level_1_01");
        bar.Refresh();
        Assert.False(tip.IsActive);
    }

    /// <summary>
    /// Invokes the start for all levels without a step in between, like quick presses, and only
    /// then lets time pass.
    /// </summary>
    void Press(params ReadOnlySpan<string> levels)
    {
        foreach (var level in levels) Rexes.StartLevel.Invoke(level);
        Theatre.Step(60);
    }

    /// <summary>
    /// Single throws unless exactly one component has the id, so an answer without an open question
    /// fails the test.
    /// </summary>
    void Answer(bool yes)
    {
        var id = yes ? "YesNoDialog_Yes" : "YesNoDialog_No";
        Theatre.ClickOn(_windows.Object.FindAll<VuzComponent>().Single(button => button.Id == id));
        Theatre.Step(60);
    }
}

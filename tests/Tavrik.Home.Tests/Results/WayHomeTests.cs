/*
 * Ends games on the board in different ways and follows the player back to the main screen. A test
 * logs in, starts a game within Begin, which waits until the player can move, and then calls End.
 * GoHome presses the buttons that lead on and returns their ids, so an empty list shows that the
 * player had nothing to confirm. Other tests measure the time between the end and the way home, or
 * check which windows and questions appear before the player may leave.
 */
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Results;

/// <summary>Tests that every game leads back to the main screen with the rewards from the server.</summary>
public class WayHomeTests : PlayedGameTest
{
    /// <summary>
    /// The last argument is the first button GoHome must press after a win, or the button the test
    /// presses itself after "left". It is empty where no press is expected.
    /// </summary>
    [Theory]
    [InlineData(GameModeEnum.Level, "won", "Win_Ok")]
    [InlineData(GameModeEnum.Level, "lost", "")]
    [InlineData(GameModeEnum.Level, "given up", "")]
    [InlineData(GameModeEnum.Level, "left", "Stop_Leave")]
    [InlineData(GameModeEnum.SoloAdventure, "won", "Win_Ok")]
    [InlineData(GameModeEnum.SoloAdventure, "lost", "")]
    [InlineData(GameModeEnum.SoloAdventure, "given up", "")]
    [InlineData(GameModeEnum.SoloAdventure, "left", "Stop_Leave")]
    [InlineData(GameModeEnum.BlackIronActivity, "won", "Win_Ok")]
    [InlineData(GameModeEnum.BlackIronActivity, "lost", "")]
    [InlineData(GameModeEnum.BlackIronActivity, "left", "Stop_Leave")]
    public void AGameEndsAtHome(GameModeEnum mode, string end, string firstPress)
    {
        LogIn();
        Begin(() =>
        {
            // The player starts the game while a page is waiting for a reply.
            TavrikClientGlobal.Sender.SendGetTVReplays(new());
            // Makes sure that the request is still under way, or the case would not be tested.
            Assert.True(TavrikClientGlobal.GameClient!.IsChannelBusy(1));
            Start(mode);
        });
        End(end);
        // GoHome doesn't know this button, so it has to be pressed here.
        if (end == "left") Press(firstPress);
        var pressed = GoHome();

        if (end == "won") Assert.Equal(firstPress, pressed[0]);
        else if (end != "left") Assert.Empty(pressed);
        // The chest with the rewards appears after a win and after no other end.
        Assert.Equal(end == "won", pressed.Contains("ChestGet_Next"));
        AssertSameData();
    }

    [Theory]
    [InlineData("won")]
    [InlineData("lost")]
    [InlineData("left")]
    public void AScriptOpensAnyLevelButItsResultDoesNotCount(string end)
    {
        const string Level = "Level_5_06";
        LogIn();
        // Requests from the login must be finished before the counting starts.
        Until(static () => !TavrikClientGlobal.GameClient!.IsChannelBusy(1));
        var requests = 0;
        TavrikClientGlobal.Sender.Sending += channel => requests += channel == 1 ? 1 : 0;
        var before = (Client.Data!.Vitality, Client.Data.Gold, Client.Data.Diamond);
        Begin(static () => GuiFunction.StartCustomLevel(null, Level));
        Assert.Equal(Level, GamePlays.Setup.PlayingLevelKey);
        End(end);
        if (end == "left") Press("Stop_Leave");
        Assert.DoesNotContain("ChestGet_Next", GoHome());

        // No request on channel 1, the same vitality, gold and diamonds, and a level that still
        // isn't cleared.
        Assert.Equal((0, before, false),
            (requests, (Client.Data.Vitality, Client.Data.Gold, Client.Data.Diamond), Client.IsLevelCleared(Level)));
        AssertSameData();
    }

    /// <summary>The board says why the level was lost, before the request and until the player has left.</summary>
    [Fact]
    public void ALostLevelEndsOnTheBoard()
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        // Loses through the rules of the board instead of a command, because the last step is used
        // up before the goals are reached.
        Board.SetStep(1, 0);
        Board.FinishStep();
        Until(() => Board.GameResult == GameResults.Lose);
        var lost = Theatre.Time;
        Until(() => Board.HasEnded);
        Assert.InRange(Theatre.Time - lost, 1.4, 1.6);
        Until(() =>
        {
            // Checked whenever the condition is polled, so the test fails as soon as the text
            // disappears before the reply.
            Assert.Contains(ClientText.LevelFailedReason_Target, Texts);
            return !TavrikClientGlobal.GameClient!.IsChannelBusy(1);
        });
        Assert.Empty(GoHome());
    }

    /// <summary>
    /// The reason is already there for 1.5 s when the game is settled. Then the player has more time to read it, or goes on with a press.
    /// </summary>
    [Theory, InlineData(false, 2.5), InlineData(true, 0.5)]
    public void APlayerHasTimeToReadWhyTheLevelIsLost(bool presses, double seconds)
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        Theatre.IsWatched = true;
        var isLeaving = false;
        Rexes.CloseDoorToMainScene.AddActionListener(_ => isLeaving = true);
        Board.SetStep(1, 0);
        // Puts another text on the screen first, to show that the reason replaces it.
        Board.BoardView.Indicator.ShowOneStepCombo();
        Assert.Contains(ClientText.Game_FirstPop, Texts);
        Board.FinishStep();
        Until(() => Texts.Contains(ClientText.LevelFailedReason_Target, StringComparison.Ordinal));
        Assert.DoesNotContain(ClientText.Game_FirstPop, Texts);
        // The cover marks the moment of settlement, from which the seconds are counted.
        Until(() => Theatre.FindAll<Control>().Any(static control => control.Object.Name == "PageCover"));
        var settled = Theatre.Time;
        Theatre.Run(0.5);
        Assert.False(isLeaving);
        // Half a second has passed by now, so a press leads home at 0.5 s. Without one, the player
        // leaves at 2.5 s.
        if (presses) Theatre.ClickOn(Theatre.FindAll<Control>().Single(static control => control.Object.Name == "PageCover"));
        Until(() => isLeaving);
        Assert.Equal(seconds, Theatre.Time - settled, 0.1);
        Assert.Empty(GoHome());
    }

    /// <summary>The number of the level appears when its goals are covered, shortly before the button.</summary>
    [Fact]
    public void TheTitleOfAWonLevelComesLast()
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        End("won");
        // The title must still be missing after half a second, but be there once the button can be
        // pressed.
        Theatre.Run(0.5);
        var title = ClientText.GetLevelClearedTitle.GetTextFormat(GamePlays.Setup.LevelNumber);
        Assert.DoesNotContain(title, Texts);
        Until(() => CanPress("Win_Ok"));
        Assert.Contains(title, Texts);
    }

    [Theory]
    [InlineData("Stop_Leave")]
    [InlineData("Setting_Quit")]
    public void NoPressLosesTheGameWithoutAQuestion(string button)
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        OpenWindow();
        Press(button);
        Press("YesNoDialog_No");
        // The answer "No" must leave the game playable. The windows are closed and the board waits
        // for a move before the second attempt.
        Rexes.ClosePopupWindows.Invoke();
        Until(Board.CanUserMove);
        OpenWindow();
        Press(button);
        Press("YesNoDialog_Yes");
        Until(() => Board.HasEnded);

        void OpenWindow()
        {
            if (button == "Stop_Leave") End("left");
            else VuzMapper.Global.Handle(SettingVo.Empty);
        }
    }

    /// <summary>Players who close the window twice want to leave. The game doesn't ask if it was free, because they lose nothing.</summary>
    [Fact]
    public void ClosingTheWindowAsksOnceIfTheGameWasPaid()
    {
        LogIn();
        Assert.True(Theatre.MayClose());
        Begin(() => Start(GameModeEnum.Level));
        // Closing is allowed at once just when the level costs no vitality.
        Assert.Equal(Client.GetLevelVitality("Level_1_01") == 0, Theatre.MayClose());
        End("given up");
        GoHome();

        Begin(() => Start(GameModeEnum.SoloAdventure));
        Assert.False(Theatre.MayClose());
        // Answering "No" starts over: the next attempt is refused and asks again, and the one
        // after it is allowed because the question is still open.
        Press("YesNoDialog_No");
        Assert.False(Theatre.MayClose());
        Assert.True(Theatre.MayClose());
        Press("YesNoDialog_Yes");
        Until(() => Theatre.IsExitRequested);
    }

    /// <summary>The board continues until the reply arrives, but a win no longer counts.</summary>
    [Fact]
    public void WhoGivesUpCantWin()
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        // The win follows without a step in between, so the reply to giving up can't have ended
        // the game first.
        End("given up");
        End("won");
        Assert.Empty(GoHome());
        Assert.False(Client.IsLevelCleared("Level_1_01"));
    }

    [Fact]
    public void WhoHasWonCantLeaveBeforeTheStars()
    {
        LogIn();
        Begin(() => Start(GameModeEnum.Level));
        // Replaces the goals so that a single step wins. The win then comes from play, and the
        // test can catch the board between LevelClear and the stars.
        GameFunction.SetLevelGoal_Boss(null, [], 0);
        new ThinkingPlayer(this, PlayStyle.Skilled, 1).PlayStep();
        Until(() => Board.GameResult == GameResults.LevelClear);
        Theatre.Find<WindowManagerComponent>()!.GetWindowComponent<StopWindowComponent>()!.SettingWindowShow();
        // The window was asked to open but must stay closed, or the player could leave a game that
        // is already won.
        Assert.False(Theatre.Find<WindowManagerComponent>()!.IsWindowPopped<StopWindowComponent>());
        GoHome();
        Assert.True(Client.IsLevelCleared("Level_1_01"));
    }

    /// <summary>
    /// Triggers the end and returns without waiting for it. "left", like any unknown text, just
    /// opens the stop window, and the caller has to press its button.
    /// </summary>
    void End(string end)
    {
        switch (end)
        {
            case "won":
                // With this, the win counts as perfect.
                Board.IsDebugging = true;
                VuzMapper.Global.Handle(WinVo.Empty);
                break;
            case "lost": VuzMapper.Global.Handle(LoseVo.Lose); break;
            case "given up": VuzMapper.Global.Handle(LoseVo.GiveUp); break;
            default: Theatre.Find<WindowManagerComponent>()!.GetWindowComponent<StopWindowComponent>()!.SettingWindowShow(); break;
        }
    }
}

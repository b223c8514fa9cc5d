using CsCheck;
using Halvex;
using Stage;
using Stage.Hosting;
using Tavrik.Model;
using Tavrik.Simulation;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Results;

/// <summary>Tests the first levels of a new player, with the real scripts and servers.</summary>
public class FirstHourTests : PlayedGameTest
{
    static readonly string[] _firstLevels = ["Level_1_01", "Level_1_02", "Level_1_03"];

    // The lessons that every player gets. Others can be missing, for example if the player wins before the first rainbow appears.
    static readonly string[] _lessons = ["Home", "Skewer", "Three", "Finish", "Chest", "Stove", "Map", "Island", "Four", "Dish"];

    // The buttons that the player presses if no finger is shown.
    static readonly string[] _waysOut = ["CardInfo_Close",
        .. _firstLevels.Select(static level => "Dialog_Level_MainLevel_" + level), "NaviBar_Play"];

    // A message is in front of the question that was open before it, so it has to be answered first.
    static readonly string[] _answers = ["OkDialog_Ok", "YesNoDialog_Yes"];

    readonly List<string> _heard = [];
    int _pauses;

    protected override bool IsTaught => true;

    // The lessons that the server had stored when the game was last started.
    List<string> _learnt = [];

    /// <summary>The player does what the finger shows, and plays on alone if there is none. No lesson may come a second time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoFollowsTheFingerLearnsEachThingOnce(bool endsAfterEachSentence)
    {
        LogIn();
        for (var i = 0; !_firstLevels.All(Client.IsLevelCleared); i++)
        {
            Assert.True(i < 2000, "The player is stuck. They have heard:\n" + string.Join('\n', _heard));
            Theatre.Step(40);
            if (HearsSomethingNew() && endsAfterEachSentence)
            {
                Theatre.Step(10);
                QuitGame();
                StartGame();
                LogIn();
                _learnt = [.. _lessons.Where(IsLearnt)];
            }
            else GoOn();
        }
        // If the game ends during a lesson, the lesson may never come again.
        if (endsAfterEachSentence) return;
        Assert.Equal(_lessons, _lessons.Where(IsLearnt));
        Assert.Equal(_lessons, _lessons.Where(lesson => _heard.Contains(TextHelper.GetText("Lesson_" + lesson))));
    }

    /// <summary>
    /// Whatever the player does, they must never get stuck, and each game must end and lead back to the main screen. To
    /// test more players, run <c>PLAYERS=500 ./test FirstHour</c>.
    /// </summary>
    [Theory]
    [MemberData(nameof(Players))]
    public void WhoPressesAnywhereIsNeverStuck(int seed)
    {
        LogIn();
        var random = new PCG((uint)seed, 1);
        for (var game = 0; game < 3; game++)
        {
            for (var press = 0; press < 40 && !IsAtBoard; press++) PressAnything(random);
            // The last press may have led back to the first scene.
            Until(() => IsAtBoard || IsLoggedIn);
            for (var press = 0; press < 10 && !IsAtBoard; press++)
            {
                // A message may cover the button. The first press closes it.
                if (_answers.SelectMany(VuzComponent.GetObjectsById).FirstOrDefault(static button => button.ActiveInTree) is { } answer)
                    Theatre.ClickOn(answer);
                else Rexes.StartLevel.Invoke(Client.GetLastMainLevel()!.Level);
                Theatre.Step(120);
            }
            Begin(static () => { });
            var player = new RandomPlayer(this, seed);
            var isOver = RunUntil(() =>
            {
                if (!IsOver) player.Act();
                return IsOver;
            }, seconds: 1800);
            Assert.True(isOver, "The game doesn't end. On the screen:\n" + Texts);
            GoHome();
        }
    }

    /// <summary>Kills the program at random moments. The player must lose nothing, get nothing twice and never be stuck.</summary>
    [Theory]
    [MemberData(nameof(Players))]
    public void WhoeverIsKilledHasEverythingAgain(int seed)
    {
        LogIn();
        var random = new PCG((uint)seed, 2);
        for (var i = 0; !_firstLevels.All(Client.IsLevelCleared); i++)
        {
            Assert.True(i < 4000, "The player is stuck. On the screen:\n" + Texts);
            Theatre.Step((int)random.Next(60));
            // Games have to last longer, or the player would never win.
            if (random.Next(IsAtBoard ? 200u : 15u) == 0) Kill();
            else if (!IsAtBoard && random.Next(4) == 0) PressAnything(random);
            else GoOn();
        }
    }

    [Fact]
    public void WhatOpensAtHomeIsThereAtOnce()
    {
        LogIn();
        Assert.False(CanPress("HomePage_Challenge"));
        GuiFunction.OpenGameSystem(null, GameSystemEnum.ChallengeMode);
        Until(() => CanPress("HomePage_Challenge"));
    }

    public static TheoryData<int> Players =>
        [.. Enumerable.Range(0, int.Parse(System.Environment.GetEnvironmentVariable("PLAYERS") ?? "3"))];

    void Kill()
    {
        var (belongings, hasWon) = (DescribeBelongings(), Rexes.LocalLevelRequest.Value != null);
        TavrikClientGlobal.GameClient!.Dispose();
        StopServers();
        StartServers();
        StartGame();
        LogIn();
        // A win that wasn't reported yet brings its rewards now.
        Until(static () => Rexes.LocalLevelRequest.Value == null);
        if (!hasWon) Assert.Equal(belongings, DescribeBelongings());
        AssertSameData();
    }

    string DescribeBelongings()
    {
        var data = Player.Data;
        return string.Join(' ', [
            data.Gold, data.Ring, data.Diamond, data.Star, data.CharacterLevel, data.Experience,
            .. data.Pets.Select(static pet => $"{pet.Pet}:{pet.Level}:{pet.CardNum}"),
            .. data.HotpotSlots.Select(static slot => $"{slot.State}:{slot.Hotpot}"),
            .. data.CookingSlots.Select(static stove => $"{stove.State}:{stove.Hotpot}"),
            .. data.Quests.Select(static quest => $"{quest.Quest}:{string.Join('+', quest.Progress.Select(static item => item.Progress))}"),
        ]);
    }

    void PressAnything(PCG random)
    {
        List<Control> controls = [];
        // While a gate is closed, there is nothing to press. Controls beside the page can't be pressed either.
        Until(() => IsAtBoard
            || (controls = Theatre.FindAll<Control>().FindAll(static control => control is { IsRunning: true, Interactable: true }
                && Camera.View.Contains(control.Object.GetBounds().Center))).Count > 0);
        controls.RemoveAll(control => IsOutOfTheGame(control.Object));
        if (controls.Count > 0)
        {
            var control = controls[(int)random.Next((uint)controls.Count)];
            // If the player gets stuck, the failure shows these entries.
            Logs.LogDebug($"Presses {control.Object.Name} {control.Object.Get<VuzComponent>()?.Id}");
            Theatre.ClickOn(control);
        }
        Theatre.Step(40);
    }

    /// <summary>Whether a press on the control would end the program or open something for developers.</summary>
    bool IsOutOfTheGame(SceneObject control)
    {
        for (var hit = Theatre.Pointer.HitTest(control.GetBounds().Center)?.Object; hit != null; hit = hit.Parent)
            if (hit.Get<VuzComponent>()?.Id is "Setting_Quit" or "HomePage_Function") return true;
        return false;
    }

    static bool IsLearnt(string lesson) => Client.HasCustomData("Lesson_" + lesson);

    void GoOn()
    {
        if (Theatre.Find("Finger") is { } finger)
        {
            _pauses = 0;
            Theatre.ClickAt(new(finger.WorldPosition.X, finger.WorldPosition.Y));
        }
        else if (IsAtBoard && !IsOver)
        {
            if (++_pauses >= 3 && Board.CanUserMove()) new ThinkingPlayer(this, PlayStyle.Skilled, _heard.Count).PlayStep();
        }
        else if (WaysOn.Concat(_waysOut).FirstOrDefault(static id => GuiFunction.CanPress(null, id)) is not { } way) _pauses = 0;
        // The finger may be about to appear.
        else if (++_pauses >= 3) Press(way);
    }

    bool HearsSomethingNew()
    {
        if (Theatre.Find<GuideDialog>()?.Object.FindBelow<Label>()?.Text is not { Length: > 0 } text
            || _heard.LastOrDefault() == text) return false;
        Assert.DoesNotContain(text, _learnt.Select(static lesson => TextHelper.GetText("Lesson_" + lesson)));
        var isNew = !_heard.Contains(text);
        _heard.Add(text);
        return isNew;
    }
}

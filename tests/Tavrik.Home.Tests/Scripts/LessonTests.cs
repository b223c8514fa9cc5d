using System.Numerics;
using Halvex;
using Halvex.Vuz.Mapping;
using Stage;
using Stage.Hosting;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Helpers;
using Tavrik.Model;
using Tavrik.SubSystems;
using Tavrik.Tests.Results;
using TavrikScripts.Functions;

namespace Tavrik.Tests.Scripts;

/// <summary>Tests what the teacher does if the player doesn't follow the finger exactly.</summary>
public class LessonTests : PlayedGameTest
{
    const string FirstLesson = "Lesson_Skewer";

    protected override bool IsTaught => true;

    string Words => Theatre.Find<GuideDialog>()?.Object.FindBelow<Label>()?.Text ?? "";
    Vector3 BoardPlace => Theatre.Find("Board")!.WorldPosition;

    /// <summary>The cell at which the finger points.</summary>
    Int2? Shown => (Theatre.Find("Finger")?.WorldPosition - BoardPlace) is { } place
        ? new(Board.LayerMain.GetU(place.X), Board.LayerMain.GetV(place.Y)) : null;

    [Fact]
    public void WhoOnlyTakesTheLowerTomatoIsShownTheUpperOneAgain()
    {
        StartFirstLevel();
        var upper = Shown!.Value;
        Tap(upper with { V = upper.V + 1 });
        Until(() => Words == TextHelper.GetText("Lesson_Three") && Shown == upper);
        Tap(upper);
        Until(() => Shown is { } next && next.U != upper.U);
        Tap(Shown!.Value);
        Until(() => Board.StatsRound.StickPopTimes == 1);
    }

    [Fact]
    public void WhoTakesWhatDoesNotPopIsShownTheWayOn()
    {
        StartFirstLevel();
        // Three alike foods above each other would have popped before the first step.
        Tap(new(7, 4));
        Until(() => Words == TextHelper.GetText("Lesson_Mixed") && Theatre.Find("Finger") != null);
        Board.FinishStep();
        Until(static () => Client.HasCustomData("Lesson_Mixed"));
    }

    /// <summary>The teacher speaks again after ten seconds, and by then there can be nothing left to drop.</summary>
    [Fact]
    public void WhoTakesEverythingBackIsNotToldToDropIt()
    {
        StartFirstLevel();
        Tap(new(7, 4));
        Until(() => Words == TextHelper.GetText("Lesson_Mixed"));
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Board.BoardView.GuiPerformUndo();
        Until(() => Board.StickMain.PieceCount == 0);
        Theatre.Run(11);
        Assert.Equal("", Words);
    }

    [Fact]
    public void TheTeacherWaitsWhileAWindowIsOpen()
    {
        StartFirstLevel();
        VuzMapper.Global.Handle(SettingVo.Empty);
        Theatre.ClickAt(default);
        Theatre.Run(30);
        Assert.Equal("", Words);
        Rexes.ClosePopupWindows.Invoke();
        Until(() => Words == TextHelper.GetDescription(FirstLesson));
    }

    [Fact]
    public void TheTeacherSaysHowToGoOnWhenNoRunFits()
    {
        StartFirstLevel();
        Theatre.ClickAt(GetPlace(new(0, 10)));
        BeginStepWithoutRun();
        Until(() => Words == TextHelper.GetText("Lesson_Stuck"));
        Theatre.ClickAt(GetPlace(new(0, 10)));
        // The next step has no run either.
        Rexes.DoControllerEvent.Invoke(GuiTypes.LevelFinishStep);
        Theatre.Run(1);
        Rexes.DoControllerEvent.Invoke(GuiTypes.LevelNewStep);
        Until(() => Words == TextHelper.GetDescription("Lesson_Stuck"));
        Assert.False(Client.HasCustomData("Lesson_Stuck"));
        Board.FinishStep();
        Until(static () => Client.HasCustomData("Lesson_Stuck"));
    }

    [Fact]
    public void NobodyIsToldToFillASkewerThatObstaclesKeepFromTheFood()
    {
        StartLevel("Level_1_05");
        Until(() => Board.CanUserMove());
        // The lower corners are holes.
        for (var u = 0; u < 8; u++) GameFunction.CreatePiece(null, LayerId.Main, u, u is 0 or 7 ? 6 : 7, "Piece_Stone1");
        BeginStepWithoutRun();
        Theatre.Run(1);
        Assert.Equal("", Words);
        GameFunction.CreatePiece(null, LayerId.Main, 1, 7, "Piece_Tomato");
        BeginStepWithoutRun();
        Until(() => Words == TextHelper.GetText("Lesson_Stuck"));
    }

    void BeginStepWithoutRun()
    {
        Board.StickHints.Clear();
        Rexes.DoControllerEvent.Invoke(GuiTypes.LevelNewStep);
    }

    /// <summary>Without this lesson, the first tap could end the step unexpectedly. The level's own lesson follows.</summary>
    [Theory]
    [InlineData("Level_1_03", "Poke", "Stone")]
    [InlineData("Level_1_04", "PokeTower", "Tower")]
    public void PokesAreExplainedBeforeTheFirstTap(string level, string poke, string lesson)
    {
        StartLevel(level, knowsPokes: false);
        foreach (var name in new[] { poke, lesson })
        {
            Until(() => Words != "");
            Assert.Equal((TextHelper.GetText("Lesson_" + name), 0), (Words, Board.StepUsed));
            Theatre.ClickAt(GetPlace(new(0, 10)));
            Until(() => Words == "");
        }
        Until(() => Client.HasCustomData("Lesson_" + poke));
    }

    /// <summary>The words are in front of the skewer, which can't do anything yet. It must not ask for food when the player closes them.</summary>
    [Fact]
    public void APressOnTheWordsBeforeTheFirstTapOnlyClosesThem()
    {
        StartLevel("Level_1_03", knowsPokes: false);
        Until(() => Words == TextHelper.GetText("Lesson_Poke"));
        Theatre.Run(1);
        var skewer = GetPlace(new(4, 10));
        Assert.True(Theatre.Find<GuideDialog>()!.Object.FindBelow<Label>()!.Object.Parent!.GetBounds().Contains(skewer));
        Theatre.ClickAt(skewer);
        Theatre.Run(0.3f);
        Assert.Equal(("", false), (Words, Board.BoardView.Indicator.SmallNotice.Active));
        // At the same place, this could be the second press of a double click.
        Theatre.ClickAt(GetPlace(new(3, 10)));
        Theatre.Run(0.3f);
        Assert.True(Board.BoardView.Indicator.SmallNotice.Active);
    }

    /// <summary>Other lessons can come first. By then, the pet may have left again.</summary>
    [Fact]
    public void AHelperIsOnlyExplainedWhileItIsThere()
    {
        StartLevel("Level_1_03");
        Until(() => Words != "");
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Until(() => Words == "");
        Change(static player =>
        {
            foreach (var lesson in new[] { "Stone", "Food", "Stuck" }) player.UpdateCustomData("Lesson_" + lesson, "learnt");
        });
        var rabbit = new PlayerPetItem { Pet = "Pet_Rabbit", Level = 1 };
        Board.MyBuffList.CreateBuff(rabbit, OriginPositionTypes.Stick);
        Board.MyBuffList.Clear();
        Rexes.DoControllerEvent.Invoke(GuiTypes.LevelNewStep);
        Theatre.Run(2);
        Assert.Equal("", Words);
        Board.MyBuffList.CreateBuff(rabbit, OriginPositionTypes.Stick);
        Rexes.DoControllerEvent.Invoke(GuiTypes.LevelNewStep);
        Until(() => Words == TextHelper.GetText("Lesson_Helper"));
    }

    [Fact]
    public void TheLessonAfterAWarningDoesNotCoverASkewerInUse()
    {
        StartLevel("Level_1_03", knowsPokes: false);
        Until(() => Words == TextHelper.GetText("Lesson_Poke"));
        Tap(new(0, 7));
        Until(() => Board.StickMain.PieceCount > 0);
        Theatre.Run(2);
        Assert.Equal("", Words);
        Board.FinishStep();
        Until(() => Words == TextHelper.GetText("Lesson_Stone"));
    }

    [Fact]
    public void ATapOnTheSkewerOffersAPoke()
    {
        ClearTheWayToATower();
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Theatre.Run(1);
        Tap(new(7, 7));
        Until(() => Board.StickMain.PieceCountStep == 1 && Board.CanUserMove());
        Theatre.Run(1);
        Tap(new(4, 10));
        Until(() => Board.BoardView.Indicator.SmallNotifyText.Text == ClientText.Game_Notice_StickCanAttack);
        // Words above the board would cover the notice.
        Assert.True(Board.BoardView.Indicator.SmallNotice.Active);
        VuzMapper.Global.Handle(new TutorialMessageVo { Align = Valigns.Top, Mode = TutorialDialogModes.Tips });
        Assert.False(Board.BoardView.Indicator.SmallNotice.Active);
        Tap(Board.StickHints.GetBestTouchHint()!.Position);
        Until(() => Board.StepUsed == 1);
    }

    /// <summary>The stick hits the tower before it reaches the food.</summary>
    [Fact]
    public void ATapOnAFoodBehindATowerPokesAtOnce()
    {
        ClearTheWayToATower();
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Theatre.Run(1);
        var tower = Board.StickHints.GetBestTouchHint()!.Position;
        Tap(tower with { V = tower.V - 1 });
        Until(() => Board.StepUsed == 1);
    }

    /// <summary>The next lesson must not come between the press that closes a sentence and the end of the same tap.</summary>
    [Fact]
    public void ATapThatClosesASentenceStillSkewers()
    {
        ClearTheWayToATower();
        Rexes.DoControllerEvent.Invoke(GuiTypes.StickMatched);
        var food = GetPlace(new(7, 7));
        Theatre.PressAt(food);
        Theatre.Run(0.1f);
        Theatre.ReleaseAt(food);
        Until(() => Board.StickMain.PieceCountStep == 1);
    }

    /// <summary>The press that closes a sentence can end the step, and then the next sentence would come in the defender's turn.</summary>
    [Fact]
    public void TheNextSentenceWaitsForTheEndOfTheDefendersTurn()
    {
        LogInWithPokes();
        Begin(() => Start(GameModeEnum.GuildAdventure));
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        // Otherwise, the second sentence about towers could come next.
        Rexes.DoControllerEvent.Invoke(GuiTypes.PiecePopSibling);
        Rexes.DoControllerEvent.Invoke(GuiTypes.LevelTimeUp);
        Theatre.Run(1);
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Until(() => Board.CanUserMove());
        Board.FinishStep();
        Until(() => Words == "");
        Until(() => Words != "");
        Assert.Equal((TextHelper.GetText("Lesson_Clock"), true), (Words, Board.CanUserMove()));
    }

    /// <summary>The second sentence comes in the next step, and after both, the player knows the lesson.</summary>
    [Theory]
    [InlineData("Level_2_01", "Ice")]
    [InlineData("Level_2_02", "Lock")]
    [InlineData("Level_2_03", "Wind")]
    [InlineData("Level_2_04", "Hatch")]
    [InlineData("Level_2_05", "Swap")]
    [InlineData("Level_3_01", "Donut")]
    [InlineData("Level_3_02", "Garbage")]
    [InlineData("Level_3_03", "Egg")]
    [InlineData("Level_3_04", "IceBlock")]
    [InlineData("Level_3_05", "Bomb")]
    [InlineData("Level_3_06", "Hound", "Robot")]
    [InlineData("Level_4_01", "Bush")]
    [InlineData("Level_4_02", "Crystal")]
    [InlineData("Level_4_03", "Turn")]
    [InlineData("Level_4_04", "Slide")]
    [InlineData("Level_4_05", "WaterLeaf")]
    [InlineData("Level_4_06", "Pagoda")]
    [InlineData("Level_5_01", "HotPlate")]
    [InlineData("Level_5_02", "GarbageBomb")]
    [InlineData("Level_5_03", "Crane")]
    [InlineData("Level_5_04", "Smoke")]
    [InlineData("Level_5_05", "HotBelt")]
    [InlineData("Level_5_06", "Pot")]
    public void EachNewKindOfBoardIsExplained(string level, string lesson, string? urgent = null)
    {
        StartLevel(level);
        string[] sentences = [TextHelper.GetText("Lesson_" + lesson),
            .. urgent == null ? (string[])[] : [TextHelper.GetText("Lesson_" + urgent), TextHelper.GetDescription("Lesson_" + urgent)],
            TextHelper.GetDescription("Lesson_" + lesson)];
        foreach (var sentence in sentences)
        {
            Until(() => Words != "");
            Assert.Equal(sentence, Words);
            Theatre.ClickAt(GetPlace(new(0, 10)));
            Until(() => Words == "" && Board.CanUserMove());
            Board.FinishStep();
        }
        // How obstacles break is only learnt by falling food that hits one.
        Rexes.DoControllerEvent.Invoke(GuiTypes.PiecePopSibling);
        Until(() => Client.HasCustomData("Lesson_" + lesson));
    }

    void StartLevel(string level, bool knowsPokes = true)
    {
        if (knowsPokes) LogInWithPokes();
        else LogIn();
        DataStorage.GetObject<LevelConditionInfo>(level)!.Condition = new LvCondition_Empty();
        // On some boards, so much pops after a step that the pieces that the next lesson is about are gone.
        DataStorage.GetObject<LevelBasicInfo>(level)!.FixedSeed = 1;
        Change(player =>
        {
            while (player.GetLastMainLevel()!.Level is var last && last != level)
            {
                player.ClearLevel(last, 3, 1);
                player.OpenNextLevel();
            }
        });
        Begin(() => Rexes.StartLevel.Invoke(level));
    }

    /// <summary>Players can meet any kind of battle first. While they read, their time stands still.</summary>
    [Theory]
    [InlineData(GameModeEnum.ChallengeBattle)]
    [InlineData(GameModeEnum.ResourceIsland)]
    [InlineData(GameModeEnum.GuildAdventure)]
    public void TheFirstBattleIsExplained(GameModeEnum mode)
    {
        LogInWithPokes();
        Begin(() => Start(mode));
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        Theatre.Step(2);
        var time = Board.BoardView.Indicator.RestTime.Text;
        AdvanceClock(TimeSpan.FromSeconds(30));
        Assert.Equal((TextHelper.GetText("Lesson_Tower"), 0), (Words, Board.StepUsed));
        // The server limits the time of guild adventures.
        Assert.Equal(mode != GameModeEnum.GuildAdventure, Board.BoardView.Indicator.RestTime.Text == time);
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Until(() => Words == "");
        AdvanceClock(TimeSpan.FromSeconds(30));
        Assert.NotEqual(time, Board.BoardView.Indicator.RestTime.Text);
        Until(() => Words == TextHelper.GetText("Lesson_TimeUp"));
        Assert.Equal(1, Board.StepUsed);
    }

    /// <summary>The level that explains the same thing is then silent about it, because the player knows the lesson.</summary>
    [Theory]
    [InlineData("Level_B_03", "Wind")]
    [InlineData("Level_B_08", "Hatch")]
    [InlineData("Level_B_09", "Swap")]
    [InlineData("Level_B_10", "Ferry")]
    [InlineData("Level_B_11", "Turn")]
    [InlineData("Level_B_12", "Kitchen")]
    [InlineData("Level_B_13", "Bomb")]
    public void AKitchenIsExplainedOnceIfNoLevelHasDoneSo(string kitchen, string lesson)
    {
        LogInWithPokes();
        Change(static player => player.UpdateCustomData("Lesson_Tower", "learnt"));
        PlayerConfig.Default!.TutorialChallangeLevels = [kitchen];
        Begin(() => Start(GameModeEnum.ChallengeBattle));
        Until(() => Words == TextHelper.GetText("Lesson_" + lesson));
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Until(() => Client.HasCustomData("Lesson_" + lesson));
    }

    /// <summary>The same script teaches in all battles, so it must not wait for a sentence that disappeared with the last one.</summary>
    [Fact]
    public void ABattleIsExplainedAfterOneThatWasLeftInTheMiddleOfASentence()
    {
        LogInWithPokes();
        foreach (var mode in new[] { GameModeEnum.ChallengeBattle, GameModeEnum.GuildAdventure })
        {
            Begin(() => Start(mode));
            Until(() => Words == TextHelper.GetText("Lesson_Tower"));
            Rexes.CloseDoorToMainScene.Invoke(PageId.Home);
            Until(() => IsLoggedIn);
        }
    }

    [Fact]
    public void OvertimeIsExplained()
    {
        LogInWithPokes();
        Begin(() => Start(GameModeEnum.GuildAdventure));
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Rexes.DoControllerEvent.Invoke(GuiTypes.LevelTimeUp);
        Until(() => Words == TextHelper.GetText("Lesson_Overtime"));
    }

    /// <summary>With many foods on the skewer, the teacher speaks over the board, right below the clock.</summary>
    [Fact]
    public void TheClockCanBeSeenWhileTheTeacherExplainsIt()
    {
        LogInWithPokes();
        Begin(() => Start(GameModeEnum.GuildAdventure));
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Theatre.Run(1);
        for (var u = 0; Board.StickMain.PieceCount < 4; u = (u + 1) % 8)
        {
            Tap(new(u, 7));
            Theatre.Run(1);
        }
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Board.BoardView.Indicator.ShowSmallNotifyText("The words would cover a part of this.", stays: true);
        var message = TextHelper.GetText("Lesson_Clock");
        VuzMapper.Global.Handle(new TutorialMessageVo { Message = message, Align = Valigns.Bottom, Mode = TutorialDialogModes.Tips });
        Until(() => Words == message);
        Theatre.Run(1);
        var words = Theatre.Find<GuideDialog>()!.Object.FindBelow<Label>()!.Object.Parent!.GetBounds();
        Assert.Equal(0, Board.BoardView.Indicator.StepTime.Object.GetBounds().Intersect(words).Height);
        Assert.False(Board.BoardView.Indicator.SmallNotice.Active);

        // Behind the words are foods, but a press there only closes them.
        var count = Board.StickMain.PieceCount;
        Theatre.ClickAt(words.Center);
        Theatre.Run(1);
        Assert.Equal(("", count), (Words, Board.StickMain.PieceCount));
    }

    /// <summary>The sentence would cover the button that leads home.</summary>
    [Fact]
    public void TheTeacherIsSilentAfterABattleThatWasLostMeanwhile()
    {
        LogInWithPokes();
        Begin(() => Start(GameModeEnum.ChallengeBattle));
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        AdvanceClock(TimeSpan.FromHours(1));
        Until(() => CanPress("Lose_Back"));
        Theatre.Run(1);
        Assert.Equal("", Words);
    }

    [Theory]
    [InlineData("Pet_Frog", "Fed")]
    [InlineData("Pet_Rabbit", "Guard")]
    public void ThePlayerLearnsWhoHasActedBetweenTheSteps(string pet, string lesson)
    {
        LogInWithPokes();
        Begin(() =>
        {
            Start(GameModeEnum.GuildAdventure);
            Client.Guild!.GuildAdventure.Pets = [new() { Pet = pet, Version = 1, Level = 1 }];
        });
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Until(() => Words == "");
        Board.DefenderPetList.FillEnergyAll(100);
        Board.FinishStep();
        Until(() => Words != "");
        Assert.Equal((TextHelper.GetText("Lesson_" + lesson), true), (Words, Board.CanUserMove()));
    }

    /// <summary>The foods of the opponent's pet can leave no run that fits. Players first wonder where they come from.</summary>
    [Fact]
    public void StrangeFoodsOnTheSkewerAreExplainedFirst()
    {
        LogInWithPokes();
        Begin(() => Start(GameModeEnum.ChallengeBattle));
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Until(() => Words == "");
        Rexes.DoControllerEvent.Invoke(GuiTypes.DefenderTurn);
        Board.StickMain.DoStickPierceAction(0, 7, true, false);
        BeginStepWithoutRun();
        Until(() => Words != "");
        Assert.Equal(TextHelper.GetText("Lesson_Fed"), Words);
    }

    /// <summary>Even a weak shield absorbs a whole attack. Then no steps are lost, and there is nothing to explain.</summary>
    [Theory]
    [InlineData("Pet_Rabbit", "PetAttack")]
    // This pet fights with its own skewer.
    [InlineData("Pet_Dragon", "PetAttack")]
    [InlineData("Piece_Cannon2", "CannonAttack")]
    public void TheFirstAttackThatTakesStepsIsExplained(string attacker, string lesson)
    {
        StartBattleWithoutPets();
        Board.SetStep(12, 1);
        EndStepWithAttack(attacker);
        Until(() => Board.CanUserMove());
        Theatre.Run(1);
        Assert.Equal(("", 11, 0), (Words, Board.StepRest, Board.StepShield));

        EndStepWithAttack(attacker);
        Until(() => Words != "");
        Assert.Equal((TextHelper.GetText("Lesson_" + lesson), true), (Words, Board.CanUserMove()));
        Assert.True(Board.StepRest < 10);
        Theatre.ClickAt(GetPlace(new(0, 10)));
        Until(() => Client.HasCustomData("Lesson_" + lesson));

        Board.SetStep(12, 0);
        EndStepWithAttack(attacker);
        Until(() => Board.CanUserMove());
        Theatre.Run(1);
        Assert.Equal("", Words);
    }

    /// <summary>The attack ends the game, so there is no step in which the teacher could speak.</summary>
    [Fact]
    public void AnAttackThatTakesTheLastStepIsExplainedInTheNextBattle()
    {
        StartBattleWithoutPets();
        Board.SetStep(2, 0);
        EndStepWithAttack("Piece_Cannon2");
        Until(() => CanPress("Lose_Back"));
        Theatre.Run(1);
        Assert.Equal("", Words);
        GoHome();

        StartBattleWithoutPets();
        Theatre.Run(1);
        Assert.Equal("", Words);
        Board.SetStep(12, 0);
        EndStepWithAttack("Piece_Cannon2");
        Until(() => Words == TextHelper.GetText("Lesson_CannonAttack"));
    }

    [Fact]
    public void TheCannonsOfALevelAreExplained()
    {
        StartLevel("Level_2_06");
        Board.SetStep(12, 0);
        Board.FinishStep();
        Until(() => Words == TextHelper.GetText("Lesson_CannonAttack"));
    }

    /// <summary>Starts a battle in which only <see cref="EndStepWithAttack"/> brings attackers, and there are no other lessons.</summary>
    void StartBattleWithoutPets()
    {
        LogInWithPokes();
        Change(static player =>
        {
            foreach (var lesson in new[] { "Tower", "Clock", "Stuck" }) player.UpdateCustomData("Lesson_" + lesson, "learnt");
        });
        Begin(() => Start(GameModeEnum.ChallengeBattle));
        foreach (var side in new[] { PlayerSides.MySide, PlayerSides.DefenderSide }) Board.GetPetList(side).DeleteAllGamePets(false);
    }

    void EndStepWithAttack(string attacker)
    {
        if (attacker.StartsWith("Piece_", StringComparison.Ordinal)) GameFunction.CreatePiece(null, LayerId.Main, 0, 0, attacker);
        else
            Board.DefenderBuffList.CreateBuff(new() { Pet = attacker, Version = 1, Level = 1 }, OriginPositionTypes.Tower)
                .SetWrap(PieceWrapType.None);
        Board.FinishStep();
    }

    /// <summary>The press may open another page, where the sentence would be out of place.</summary>
    [Fact]
    public void TheTeacherAtHomeWaitsForTheEndOfAPress()
    {
        LogIn();
        Theatre.PressAt(default);
        Theatre.Run(3);
        Assert.Equal("", Words);
        Theatre.ReleaseAt(default);
        Until(() => Words == TextHelper.GetText("Lesson_Home"));
    }

    /// <summary>The finger makes way for players who look around. When it comes or goes, it must not close what they read.</summary>
    [Fact]
    public void WhoPressesSomethingElseThanTheFingerShowsCanReadItsTooltip()
    {
        LogIn();
        Until(() => Words == TextHelper.GetText("Lesson_Home"));
        Theatre.ClickAt(default);
        Until(() => Theatre.Find("Finger") != null);
        Theatre.Run(1);
        for (var i = 0; i < 2; i++)
        {
            var jars = Theatre.Find("Jars")!.GetBounds().Center;
            Theatre.PressAt(jars);
            Theatre.Run(0.3f);
            Theatre.ReleaseAt(jars);
            Theatre.Run(0.5f);
            Assert.True(ToolTipComponent.Instance!.IsActive);
            Theatre.ClickAt(default);
        }
    }

    /// <summary>Logs in a player who has already had the lesson about pokes. It would come before all others.</summary>
    void LogInWithPokes()
    {
        LogIn();
        Change(static player =>
        {
            foreach (var lesson in new[] { "Poke", "PokeTower" }) player.UpdateCustomData("Lesson_" + lesson, "learnt");
        });
    }

    void ClearTheWayToATower()
    {
        LogInWithPokes();
        Change(static player =>
        {
            foreach (var level in new[] { "Level_1_01", "Level_1_02", "Level_1_03" })
            {
                player.ClearLevel(level, 3, 1);
                player.OpenNextLevel();
            }
        });
        // On some boards, a tap on the skewer leaves a food on it. Then there is no poke in this step.
        DataStorage.GetObject<LevelBasicInfo>("Level_1_04")!.FixedSeed = 1;
        Begin(static () => Rexes.StartLevel.Invoke("Level_1_04"));
        Until(() => Words == TextHelper.GetText("Lesson_Tower"));
        // A cast would have its own lesson.
        Board.Config.SkillDisabled = true;
        for (var v = 5; v < 8; v++) Board.LayerMain.DestroyPiece(0, v);
        Board.BoardView.CheckShowStickHint(true);
    }

    /// <summary>When the teacher speaks of something that has just opened, the player doesn't have to close the sentence to see where it is.</summary>
    [Fact]
    public void TheFingerShowsWhatTheTeacherSpeaksOf()
    {
        LogIn();
        Change(static player =>
        {
            while (player.GetLastMainLevel()!.Level is var level and not "Level_2_01")
            {
                player.ClearLevel(level, 3, 1);
                player.OpenNextLevel();
            }
            foreach (var part in new[] { "Site_Harbour", "ShopCard" }) player.UpdateClientGlobalTriggerEnabled("Open_" + part, false);
            foreach (var lesson in new[] { "Stove", "Pets", "LevelUp", "Harbour" }) player.UpdateCustomData("Lesson_" + lesson, "learnt");
        });
        Theatre.Scenes.Load(AppSubSystem.MainScene);
        Until(() => Words == TextHelper.GetText("Open_ChallengeMode") && Theatre.Find("Finger") != null);
    }

    [Fact]
    public void WhoDoesNotKnowTowersIsSentToTheLevelThatTeachesThem()
    {
        LogIn();
        Ask(static () => TavrikClientGlobal.Sender.SendCreateGuild(new() { Name = "The Ladles", FlagKey = "Cat" }));
        Ask(static () => TavrikClientGlobal.Sender.SendStartGuildAdventure(new()));
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Guild));
        // While the pages move, a press could still open a window of the home page.
        Theatre.Run(1);
        Until(() =>
        {
            if (Words == TextHelper.GetText("Lesson_Early")) return true;
            // The teacher may already speak of the first level.
            if (Words != "") Theatre.ClickAt(default);
            return false;
        });
        Theatre.ClickAt(default);
        Until(static () => Client.HasCustomData("Lesson_Early"));
    }

    void StartFirstLevel()
    {
        LogIn();
        Begin(static () => Rexes.StartLevel.Invoke("Level_1_01"));
        Until(() => Words == TextHelper.GetText(FirstLesson) && Shown != null);
    }

    void Tap(Int2 cell) => Theatre.ClickAt(GetPlace(cell));
    Vector2 GetPlace(Int2 cell) => new(BoardPlace.X + cell.U + 0.5f, BoardPlace.Y - cell.V - 0.5f);
}

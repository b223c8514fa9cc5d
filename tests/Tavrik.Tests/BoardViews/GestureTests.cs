using System.Numerics;
using Stage;
using Stage.Hosting;
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

/// <summary>Tests the actions on the board that result from pointer gestures.</summary>
public sealed class GestureTests : IDisposable
{
    const string Foods = """
        T C P S T C P S
        C P S T C P S T
        T C P S T C P S
        C P S T C P S T
        T C P S T C P S
        C P S T C P S T
        T C P S T C P S
        C O S T C P S T
        """;

    // Two pieces in the upper row can change places.
    const string Floor = ". s s";

    readonly Theatre _theatre = TextBoard.Game.Theatre;
    readonly bool _autoStickEnabled = GameConfigInfo.Default.AutoStickEnabled;

    // All tests share the stage and the rules.
    public void Dispose() => (_theatre.IsWatched, GameConfigInfo.Default.AutoStickEnabled) = (false, _autoStickEnabled);

    [Theory]
    [InlineData("press 3,6 release", "StickPierce 3,6")]
    [InlineData("press 3,6 wait release", "StickPierce 3,6")]
    [InlineData("press 3,6 move 3.4,6.4 release", "StickPierce 3,6")]
    [InlineData("press 3,6 release press 5,7 release", "StickPierce 3,6; StickPierce 5,7")]
    // After a move to another cell, the press is no longer a tap, wherever it ends.
    [InlineData("press 3,6 move 4,6 release", "")]
    [InlineData("press 3,6 move 4,6 move 3,6 release", "")]
    [InlineData("press 3,6 move 3,9 release", "")]
    [InlineData("press -1,3 release", "")]
    // Bubbles handle taps themselves.
    [InlineData("press 1,7 release", "Click 1,7")]
    // A quick tap on the stick ends the step, but only if something was skewered.
    [InlineData("press 4,10 release", "")]
    // The first tap on the stick only warns the player, because the stick could still hit the bubble.
    [InlineData("press 3,7 release rest press 4,10 release rest press 4,10 release", "StickPierce 3,7; FireAndFinishStep 0,0")]
    [InlineData("press 3,7 release rest press 4,10 wait release", "StickPierce 3,7")]
    [InlineData("press 3,7 release rest press 1,10 release", "StickPierce 3,7")]
    [InlineData("press 3,7 release rest press 4,12 release", "StickPierce 3,7")]
    // The player is warned again after each tap on the board.
    [InlineData("press 3,7 release rest press 4,10 release rest press 5,7 release rest press 4,10 release", "StickPierce 3,7; StickPierce 5,7")]
    // The sign says what a tap does, so it can be tapped, too. So can the handle of the stick.
    [InlineData("press 3,7 release rest press 1.4,10 release rest press 1.4,10 release", "StickPierce 3,7; FireAndFinishStep 0,0")]
    [InlineData("press 3,7 release rest press 3.5,12 release rest press 3.5,12 release", "StickPierce 3,7; FireAndFinishStep 0,0")]
    // Pieces can only be moved on the special floor.
    [InlineData("press 1,0 move 2,0 release", "DragStart 1,0; DragMove 2,0")]
    [InlineData("press 2,0 move 3,0 release", "")]
    // The tap begins while the two pieces are still moving back.
    [InlineData("press 1,0 move 2,0 release press 3,6 wait wait wait release", "DragStart 1,0; DragMove 2,0; StickPierce 3,6")]
    public void TheBoardHears(string gesture, string heard)
    {
        _ = new TextBoard(Foods, area: Floor);
        Play(gesture);
        Assert.Equal(heard,
            string.Join("; ", TextBoard.Model.Record!.Info.Steps.Select(step => $"{(ReplayActionType)step.Action} {step.U},{step.V}")));
    }

    /// <summary>The pointer can be fast, and it can leave the row or the board on its way.</summary>
    [Theory]
    [InlineData("l l l l l l l l", "press 0,0 move 2,0", "4,0", 4)]
    [InlineData("l l l l l l l l", "press 3,0 move 4,1 move 5,1", "6,0", 3)]
    [InlineData("l l l l l l l l", "press 3,0 move 0,0 move -1,0 move 0,0", "1,0", -2)]
    [InlineData("d d d d d d d d", "press 0,0 move 2,0 move 2,1 move 5,1", "6,0", 6)]
    // It can even leave the row before anything has moved, and pass other floors.
    [InlineData("l l l l l l l l", "press 0,0 move 0,1 move 1,4", "2,7", 2)]
    [InlineData("d d d d d d d d", "press 0,0 move 0,1 move 1,4", "2,7", 2)]
    public void PushedRowsAndDraggedFoodsStayBelowThePointer(string floor, string gesture, string end, int way)
    {
        _ = new TextBoard(Foods, area: floor);
        Play(gesture);
        _theatre.ReleaseAt(Place(end));
        var steps = TextBoard.Model.Record!.Info.Steps;
        Assert.Equal(way, Sum(ReplayActionType.DragMove) - Sum(ReplayActionType.DragStart));

        int Sum(ReplayActionType action) => steps.Where(step => step.Action == (byte)action).Sum(static step => step.U);
    }

    /// <summary>Otherwise, the row would stay where it is, pets would no longer cast skills, and the next tap would end the step.</summary>
    [Fact]
    public void ARowThatIsReleasedBehindAWindowReturnsWhenTheWindowCloses()
    {
        _ = new TextBoard(Foods, area: "l l l l l l l l");
        _theatre.PressAt(Place("0,0"));
        _theatre.MoveTo(Place("1,0"));
        _theatre.Step();
        Assert.True(TextBoard.Model.IsAreaPieceMoving);
        _theatre.Input.KeyPressed(Key.Escape);
        _theatre.Run(1);
        _theatre.ReleaseAt(Place("1,0"));
        _theatre.ClickOn(VuzComponent.GetObjectsById("Stop_Continue").Single());
        _theatre.Run(1);
        Assert.False(TextBoard.Model.IsAreaPieceMoving);
    }

    [Fact]
    public void ATapOnTheStickThatDoesNothingSaysWhatToDo()
    {
        _ = new TextBoard(Foods);
        var notice = TextBoard.Game.View.Indicator.SmallNotifyText;
        Play("press 4,10 release");
        Assert.Equal(ClientText.Game_Notice_SkewerFirst, notice.Text);
        Play("press 3,7 release rest press 4,10 release");
        Assert.Equal(ClientText.Game_Notice_StickCanAttack, notice.Text);
        // This one waits for the player.
        TextBoard.Game.Theatre.Run(10);
        Assert.True(notice.Object.ActiveInTree);
        TextBoard.Game.Theatre.PressAt(Place("-1,3"));
        TextBoard.Game.Theatre.Step();
        Assert.False(notice.Object.ActiveInTree);
    }

    /// <summary>By default, a tap on the stick plays no hint. Otherwise, players could win with taps on the stick alone.</summary>
    [Theory]
    [InlineData(null, true, false)]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    public void ATapOnTheStickPlaysAHintIfTheRulesAndTheLevelAllowIt(bool? rules, bool level, bool plays)
    {
        GameConfigInfo.Default.AutoStickEnabled = rules ?? _autoStickEnabled;
        _ = new TextBoard(Foods[..^15] + "T T T S C P S P");
        TextBoard.Model.SetStickHintEnabled(level);
        var hasHint = TextBoard.Model.StickHints.FoodHints.Count > 0;
        Play("press 4,10 release");
        TextBoard.Game.Theatre.Run(3);
        Assert.Equal((true, plays), (hasHint, TextBoard.Model.Record!.Info.Steps.Count > 0));
    }

    /// <summary>The stick hits a stone on its way, and that ends the step, unless the stick can pass obstacles.</summary>
    [Theory]
    [InlineData(false, 0, 1)]
    [InlineData(true, 1, 0)]
    public void ATapBehindAnObstaclePokesAtOnce(bool passes, int foods, int steps)
    {
        _ = new TextBoard("T C\nT C\n# C");
        if (passes) TextBoard.GiveAbility(AttackAbilities.SkipObstacle);
        Play("press 0,1 release");
        TextBoard.Game.Theatre.Run(3);
        Assert.Equal((foods, steps), (TextBoard.Model.StickMain.PieceCount, TextBoard.Model.StepUsed));
    }

    /// <summary>
    /// Taps the stick at different moments after a pop: while the stick returns, while energy flies and while pets cast their skills
    /// and their cards cover the stick.
    /// </summary>
    [Fact]
    public void ATapOnTheStickWaitsUntilTheStepCanEnd()
    {
        var game = TextBoard.Game;
        game.Theatre.IsWatched = true;
        // The first taps play a hint.
        GameConfigInfo.Default.AutoStickEnabled = true;
        var moments = new HashSet<(BoardActionStates, bool IsStickMoving, bool IsAnythingUnderWay)>();
        for (var wait = 0; wait < 200; wait += 7)
        {
            game.Start((TrialGame.Create("Level_1_05") with { Pets = TrialGame.Create("Level_1_04").Pets }).CreateSetup(wait));
            TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
            TextBoard.Model.MyPetList.FillEnergyAll(3);
            // Two taps at once show a single hint.
            Tap();
            Tap();
            TextBoard.RunUntil(static () => TextBoard.Model.StatsRound.StickPopTimes > 0);
            game.Theatre.Step(wait);
            moments.Add((TextBoard.Model.ActionState, TextBoard.Model.StickMain.IsAutomationWorking, TextBoard.Model.IsAnythingUnderWay));
            Assert.Equal(0, TextBoard.Model.StepUsed);
            Tap();
            game.Theatre.Run(15);
            Assert.Equal((wait, 1), (wait, TextBoard.Model.StepUsed));
        }
        Assert.Contains((BoardActionStates.Idle, true, true), moments);
        Assert.Contains((BoardActionStates.UpdateMySkill, false, true), moments);

        static void Tap()
        {
            TextBoard.Game.Theatre.PressAt(Place("4,10"));
            TextBoard.Game.Theatre.ReleaseAt(Place("4,10"));
        }
    }

    [Fact]
    public void TapsOnFoodsWaitUntilThePetHasCastItsSkill()
    {
        TextBoard.Game.Start((TrialGame.Create("Level_1_05") with { Pets = TrialGame.Create("Level_1_04").Pets }).CreateSetup(1));
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        TextBoard.Model.MyPetList.FillEnergyAll(6);
        TextBoard.RunUntil(static () => TextBoard.Model.ActionState == BoardActionStates.UpdateMySkill);
        Play("press 1,7 release press 5,7 release press 6,7 release");
        // The skill has popped the first of them.
        Assert.Equal([new(5, 7), new(6, 7)], TextBoard.Model.Record!.Info.Steps
            .Where(static step => step.Action == (byte)ReplayActionType.StickPierce).Select(static step => new Int2(step.U, step.V)));
    }

    [Theory]
    [InlineData("Level_4_04", 3)]
    [InlineData("Level_4_06", 6)]
    public void PetsWaitWhileThePlayerPushesARowOrDragsAFood(string level, int row)
    {
        TextBoard.Game.Start((TrialGame.Create(level) with { Pets = TrialGame.Create("Level_1_04").Pets }).CreateSetup(1));
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Play($"press 3,{row} move 4,{row}");
        TextBoard.Model.MyPetList.FillEnergyAll(6);
        _theatre.Run(3);
        Assert.Equal(BoardActionStates.Idle, TextBoard.Model.ActionState);
        _theatre.ReleaseAt(Place($"4,{row}"));
        TextBoard.RunUntil(static () => TextBoard.Model.MyPetList.IsSkillCasting);
    }

    /// <summary>After the opponent's turn, the board is at rest for a moment, and players already begin to tap.</summary>
    [Fact]
    public void TapsOnFoodsWaitForTheNextStepUnlessSomethingGetsInTheWay()
    {
        _ = new TextBoard(Foods);
        TextBoard.Model.DefenderBuffList.CreateShield(OriginPositionTypes.Stick, 4, false);
        TextBoard.Model.FinishStep();
        TextBoard.RunUntil(static () => TextBoard.Model.ActionState == BoardActionStates.InNewStep);
        foreach (var cell in (string[])["3,7", "5,6", "6,7"])
        {
            TextBoard.Game.Theatre.PressAt(Place(cell));
            TextBoard.Game.Theatre.ReleaseAt(Place(cell));
        }
        var foods = TextBoard.Model.LayerMain;
        foods.PickPiece(5, 7);
        foods.SetPiece(5, 7, TextBoard.Model.CreatePiece("Piece_Stone1")!);
        Play("rest wait");
        Assert.Equal([new(3, 7), new(6, 7)],
            TextBoard.Model.Record!.Info.Steps.Select(static step => new Int2(step.U, step.V)));
    }

    /// <summary>Dragging a food ends the step, and so does a pushed row that brings a match.</summary>
    [Fact]
    public void ATapAfterADraggedFoodWaitsForTheNextStep()
    {
        _ = new TextBoard(Foods, area: "d d d d d d d d");
        _theatre.PressAt(Place("0,0"));
        _theatre.MoveTo(Place("1,0"));
        _theatre.ReleaseAt(Place("1,0"));
        TextBoard.RunUntil(static () => TextBoard.Model.ActionState == BoardActionStates.InNewStep);
        Play("press 3,6 release rest wait");
        Assert.Equal((byte)ReplayActionType.StickPierce, TextBoard.Model.Record!.Info.Steps[^1].Action);
    }

    [Fact]
    public void ATapThatWaitsDoesNothingIfSkeweringIsForbiddenMeanwhile()
    {
        _ = new TextBoard(Foods);
        TextBoard.Model.FinishStep();
        TextBoard.RunUntil(static () => TextBoard.Model.ActionState == BoardActionStates.InNewStep);
        TextBoard.Game.Theatre.PressAt(Place("3,7"));
        TextBoard.Game.Theatre.ReleaseAt(Place("3,7"));
        TextBoard.Model.Config.StickPierceDisabled = true;
        Play("rest wait");
        Assert.Empty(TextBoard.Model.Record!.Info.Steps);
    }

    [Fact]
    public void BesideTheBoardTheStickFollowsButNeverBeyondIt()
    {
        _ = new TextBoard(Foods);
        var stick = TextBoard.Game.View.Stick.Object;
        Play("press 4,10 move 1.25,10");
        Assert.Equal(1.75f, stick.X, 0.01f);
        Play("move 20,10");
        Assert.Equal(7.9f, stick.X, 0.01f);
        Play("move -5,10");
        Assert.Equal(0.1f, stick.X, 0.01f);
        Play("release");
    }

    [Fact]
    public void AHandOnTheRisingStickDoesNotKeepItUp()
    {
        _ = new TextBoard(Foods);
        var theatre = TextBoard.Game.Theatre;
        theatre.PressAt(Place("3,2"));
        theatre.ReleaseAt(Place("3,2"));
        theatre.Run(0.2);
        theatre.PressAt(Place("4,10"));
        Assert.True(TextBoard.Model.StickMain.IsAutomationWorking);
        theatre.Run(2);
        var stick = TextBoard.Game.View.Stick;
        Assert.Equal(stick.GetStickInitialY, stick.Object.Y);
        theatre.ReleaseAt(Place("4,10"));
    }

    [Fact]
    public void AStickThatWasPutAwayIsBackInTheNextGame()
    {
        _ = new TextBoard(Foods);
        var stick = TextBoard.Game.View.Stick;
        stick.DisableStick(true, null);
        TextBoard.Game.Theatre.Run(0.3);
        TextBoard.Model.Restart();
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        Assert.Equal(stick.GetStickInitialY, stick.Object.Y);
    }

    [Fact]
    public void TapsOnTheStickMakeTheShowFaster()
    {
        _ = new TextBoard("T C P S T C P S", change: static level => level.WinCondition = new LevelWinCondition_PopPiece());
        TextBoard.Model.FinishStep();
        TextBoard.RunUntil(static () => TextBoard.Model.GameResult == GameResults.LevelClear);
        var factors = new List<float>();
        for (var i = 0; i < 3; i++)
        {
            Play("press 4,3 release");
            factors.Add(TextBoard.Game.Theatre.TimeFactor);
        }
        Assert.Equal([2, 4, 4], factors);
    }

    /// <summary>The light covers everything up to the pointer or to the first obstacle, or only a floating dish.</summary>
    [Theory]
    [InlineData("move 0,0", 3)]
    [InlineData("move 1,0", 1)]
    [InlineData("move 1,1", 2)]
    [InlineData("move 2,0", 2)]
    public void TheLightShowsWhatATapReaches(string gesture, int cells)
    {
        _ = new TextBoard("T C+ S / P S P* / T T C".Replace('/', '\n'));
        TextBoard.Game.Theatre.IsWatched = true;
        Play(gesture);
        TextBoard.Game.Theatre.Step();
        var light = TextBoard.Game.View.Stick.AimLight;
        Assert.Equal((true, cells * Camera.UnitsPerCell), (light.Active, light.Size.Y));
    }

    /// <summary>A poke ends the step, so the player has to see it before the tap.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMarkShowsWhatATapPokes(bool passes)
    {
        const string Pieces = """
            T C S P S T
            C P* T # T C
            S P C T B S
            P S T P C O
            T T P C S P
            C P S T G T
            T S C P S C
            C C P S T P
            """;
        const string Covers = """
            . . L . . .
            . . . V . .
            L . . . . .
            . . . . . .
            . . . . . .
            . . . . ^ .
            """;
        var wrong = new List<string>();
        for (var v = 0; v < 8; v++)
            for (var u = 0; u < 6; u++)
            {
                _ = new TextBoard(Pieces, above: Covers);
                // Bombs and bubbles react to taps themselves.
                if (TextBoard.Model.GetClickInteractionPiece(u, v) != null) continue;
                TextBoard.Game.Theatre.IsWatched = true;
                if (passes) TextBoard.GiveAbility(AttackAbilities.SkipObstacle);
                Play($"move {u},{v}");
                TextBoard.Game.Theatre.Step();
                var isMarked = TextBoard.Game.Theatre.FindAll<Sprite>()
                    .Any(sprite => sprite.Object.Parent is { Name: "Pieces/AimMark" } mark && (int)mark.X == u);
                Play($"press {u},{v} release");
                TextBoard.Game.Theatre.Run(2);
                if (isMarked != TextBoard.Model.StepUsed > 0) wrong.Add($"{u},{v} {isMarked}");
            }
        Assert.Equal([], wrong);
    }

    [Fact]
    public void TheMarkOfAnObstacleDoesntCoverItsHitPoints()
    {
        _ = new TextBoard("T C P S");
        var piece = TextBoard.Model.LayerMain.GetPiece(1, 0)!;
        piece.PieceView.ShowHpDigi(24);
        TextBoard.Game.Theatre.IsWatched = true;
        TextBoard.Model.BoardView.ShowStickTouchAiming(1, 0, 0, 0);
        var sprites = TextBoard.Game.Theatre.FindAll<Sprite>().ToList();
        var mark = sprites.Single(static sprite => sprite.Object.Parent is { Name: "Pieces/AimMark" });
        var digits = sprites.FindAll(static sprite => sprite.Object.Parent is { Name: "HitPoints" });
        Assert.Equal(2, digits.Count);
        Assert.All(digits, digit => Assert.True(digit.Order > mark.Order));
    }

    [Fact]
    public void HitPointsAreOnlyInsideTheCellBelowTheScore()
    {
        _ = new TextBoard("""
            T C
            C T
            """);
        var (layer, height) = (TextBoard.Model.LayerMain, new List<float>());
        var piece = layer.GetPiece(0, 0)!;
        piece.PieceView.ShowHpDigi(24);
        foreach (var row in new[] { 0, 1, 0 })
        {
            piece.Pickup(TextBoard.Model);
            layer.PickPiece(0, row);
            layer.SetPiece(0, row, piece);
            height.Add(TextBoard.Game.Theatre.Find("HitPoints")!.Position.Y);
        }
        Assert.True(height[0] < height[1] && height[2] < height[1], string.Join(' ', height));
    }

    /// <summary>The defender's turn lasts for more than a second. If nobody defends, there is nothing to see in it.</summary>
    [Fact]
    public void TheRestAfterAStepIsShortIfNobodyDefends()
    {
        _ = new TextBoard("T C P S");
        Assert.InRange(MeasureStep(), 0.4, 1);
        TextBoard.Model.DefenderBuffList.CreateShield(OriginPositionTypes.Stick, 4, false);
        Assert.InRange(MeasureStep(), 1.5, 3);

        static double MeasureStep()
        {
            var (seconds, step) = (0.0, TextBoard.Model.StepUsed);
            TextBoard.Model.FinishStep();
            TextBoard.RunUntil(() =>
            {
                seconds += Theatre.StepTime / TextBoard.Game.Theatre.TimeFactor;
                return TextBoard.Model.StepUsed > step && TextBoard.Model.CanUserMove();
            });
            return seconds;
        }
    }

    /// <summary>
    /// The more there is to see after a win, the faster it gets. A tap beside the stick skips it, but not the banner. Taps that come
    /// at once may still have been meant for a food, so they don't count.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 8)]
    [InlineData(0.9f, 2, 8)]
    [InlineData(1.1f, 1.1, 2.5)]
    public void TheShowAfterAWinIsShort(float skippedAt, double atLeast, double atMost)
    {
        _ = new TextBoard("T C P S T C P S", change: static level => level.WinCondition = new LevelWinCondition_PopPiece());
        TextBoard.Model.FinishStep();
        TextBoard.RunUntil(static () => TextBoard.Model.GameResult == GameResults.LevelClear);
        TextBoard.Game.Theatre.Run(skippedAt);
        if (skippedAt > 0) Play("press 4,0 release");
        double seconds = skippedAt;
        TextBoard.RunUntil(() =>
        {
            seconds += Theatre.StepTime / TextBoard.Game.Theatre.TimeFactor;
            return TextBoard.Model.GameResult == GameResults.Win;
        });
        Assert.InRange(seconds, atLeast, atMost);
    }

    [Theory]
    // A cell includes its left and its lower edge.
    [InlineData(1, 1, 1, 0)]
    [InlineData(0.01f, 0.01f, 0, 0)]
    [InlineData(0.5f, 0.5f, 0, 0)]
    [InlineData(0.99f, 0.99f, 0, 0)]
    [InlineData(1.01f, 0.99f, 1, 0)]
    [InlineData(0.99f, 1.01f, 0, 1)]
    [InlineData(7.99f, 7.99f, 7, 7)]
    [InlineData(-0.01f, 8.01f, -1, 8)]
    [InlineData(4, 10.5f, 4, 10)]
    public void APointLiesInACell(float right, float down, int u, int v)
    {
        _ = new TextBoard(Foods);
        TextBoard.Game.Theatre.MoveTo(ToWorld(right, down));
        Assert.Equal(new Int2(u, v), TextBoard.Game.View.GetMouseUVPosition());
    }

    /// <summary>
    /// Plays a gesture. Positions are cells, and whole numbers mean the middle of a cell. "rest" waits until the board
    /// is at rest.
    /// </summary>
    static void Play(string gesture)
    {
        var theatre = TextBoard.Game.Theatre;
        var place = Vector2.Zero;
        var words = new Queue<string>(gesture.Split(' '));
        while (words.TryDequeue(out var word))
            switch (word)
            {
                case "press": theatre.PressAt(place = Place(words.Dequeue())); break;
                case "move": theatre.MoveTo(place = Place(words.Dequeue())); break;
                case "release": theatre.ReleaseAt(place); break;
                case "wait": theatre.Run(0.5); break;
                case "rest": Rest(); break;
            }
        Rest();

        static void Rest() => TextBoard.RunUntil(static () =>
            TextBoard.Model.GameResult != GameResults.None || TextBoard.Model.CanUserMove()
                && !TextBoard.Model.StickMain.IsAutomationWorking);
    }

    static Vector2 Place(string cell)
    {
        var parts = Array.ConvertAll(cell.Split(','), part => float.Parse(part));
        return ToWorld(parts[0] + 0.5f, parts[1] + 0.5f);
    }

    static Vector2 ToWorld(float right, float down) => TextBoard.Game.View.Object.ToWorld(new(right, -down));
}

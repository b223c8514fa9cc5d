using Halvex;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;

namespace Tavrik.Tests.Boards;

public class HintTests
{
    /// <summary>
    /// Plays whole games with hints only, so that there are dishes and rainbows on the board. They float for cooks, but
    /// not for neutral players.
    /// </summary>
    [Theory]
    [InlineData(CardProfession.Cooking)]
    [InlineData(CardProfession.Neutral)]
    public void TheBestFoodHintEndsInAMatch(CardProfession profession)
    {
        var game = Content.Game;
        string[] levels = ["Level_1_02", "Level_1_05", "Level_2_03", "Level_S_01"];
        var taps = 0;
        for (var seed = 0; seed < 24; seed++)
        {
            game.Start(new GameSetupDebug(new() { DebugLevel = levels[seed % levels.Length], MyProfession = profession }) { FixedSeed = seed });
            var board = game.Board;
            while (game.RunUntil(() => game.IsOver || board.CanUserMove()) && !game.IsOver)
            {
                if (board.StickHints.GetBestFoodHint() is { } hint)
                {
                    var cells = string.Join(' ', hint.Positions);
                    taps += hint.Positions.Count(static cell => cell.Click);
                    board.StickMain.StartHintAutomation(hint);
                    game.RunUntil(() => board.StatsRound.StickPopTimes > 0, 10);
                    Assert.True(board.StatsRound.StickPopTimes > 0,
                        $"{board.PlayingLevelKey} seed {seed}, step {board.StepUsed}: {cells}, "
                        + $"the stick holds {string.Join(' ', board.StickMain.Pieces)}");
                    game.RunUntil(() => game.IsOver || board.CanUserMove() && !board.StickMain.IsAutomationWorking);
                }
                board.FinishStep();
            }
        }
        Assert.Equal(profession == CardProfession.Cooking, taps > 0);
    }

    /// <summary>
    /// In the step with the pop, a tap on the stick ended it. In the next one, it has no effect before the player skewers anything.
    /// </summary>
    [Fact]
    public void WithoutAHintNothingSaysThatATapEndsTheStep()
    {
        var board = new TextBoard("C P S\nP S C").Skewer("T T T");
        TextBoard.Model.StickMain.MatchPop(false);
        TextBoard.RunUntil(static () => TextBoard.Model.CanUserMove());
        var sign = TextBoard.Game.View.Indicator.FinishIndicator;
        Assert.True(sign.Active);
        board.Settle();
        Assert.Empty(TextBoard.Model.StickHints.FoodHints);
        Assert.False(sign.Active);
    }

    [Fact]
    public void InTheDefendersTurnNothingSaysThatATapEndsTheStep()
    {
        new TextBoard("C P S\nP S C").Skewer("T T T");
        var (board, sign) = (TextBoard.Model, TextBoard.Game.View.Indicator.FinishIndicator);
        board.DefenderPetList.AddGamePet(new() { Pet = "Pet_Pig", Level = 1 }, false);
        board.DefenderPetList.InBoardPets[0].MaximunEnergy();
        board.StickMain.MatchPop(false);
        Assert.True(sign.Active);
        board.FinishStep();
        TextBoard.RunUntil(() => board.DefenderPetList.IsSkillCasting);
        Assert.False(sign.Active);
    }

    [Fact]
    public void ThereIsNoHintWhileAFingerPointsAnywhere()
    {
        _ = new TextBoard("T T T");
        Rexes.FingerTips.Value = new() { Obj = TextBoard.Game.View.Stick.Object };
        Assert.False(FindsHint());
        Rexes.FingerTips.Value = null;
        Assert.True(FindsHint());

        static bool FindsHint() => TextBoard.Game.RunUntil(static () => TextBoard.Game.Theatre.Find("Pieces/Highlight") != null, 6);
    }

    [Theory]
    // The stick already holds two tomatoes. It can reach a third one at the bottom of a column, but not above another food.
    [InlineData("C C / P T", "T T", "1,1")]
    [InlineData("C T / C P", "T T", "")]
    // With three in a column, the stick only has to rise once.
    [InlineData("T P / T C / T S", "P", "0,0")]
    public void AFoodHintNamesTheCellsToRiseTo(string picture, string stick, string cells)
    {
        new TextBoard(picture.Replace('/', '\n')).Skewer(stick);
        TextBoard.Model.StickHints.CalculateFood(true);
        var hint = TextBoard.Model.StickHints.FoodHints.Find(static hint => hint.RedundantCount == 0);
        Assert.Equal(cells, string.Join(' ', hint?.Positions.Select(static cell => $"{cell.U},{cell.V}") ?? []));
    }

    [Theory]
    [InlineData("T T C / C P T / P C S", "2,1 Dir_Up T T")]
    // Pairs that begin in the last row give no hint.
    [InlineData("C P S / S C T / T T C", "")]
    // Obstacles can't be moved.
    [InlineData("T T # / C P T / P C S", "")]
    public void AMoveHintCompletesALine(string picture, string expected)
    {
        _ = new TextBoard(picture.Replace('/', '\n'));
        var hints = new PieceMoveHintCollection();
        hints.Calculate(TextBoard.Model, false, false);
        Assert.Equal(expected, string.Join("; ", hints.Hints.Select(static hint => $"{hint.FromU},{hint.FromV} {hint.MoveDirection} "
            + string.Join(' ', hint.Matchings.Select(static cell => Words.Of(TextBoard.Model.LayerMain.GetPiece(cell.U, cell.V)))))));
    }

    [Fact]
    public void AShuffleLeavesNoMatchAndAMove()
    {
        _ = new TextBoard("""
            T T T C
            C C C P
            P P P S
            S S # T
            """, area: """
            s s s s
            s s s s
            s s s s
            s s s s
            """);
        Assert.True(TextBoard.Model.Shuffler.Shuffle(TextBoard.Model));
        Assert.False(TextBoard.Model.LayerMain.CalculateMatches().HasPop);
        Assert.Equal("#", Words.Of(TextBoard.Model.LayerMain.GetPiece(2, 3)));
    }

    /// <summary>
    /// There is no possible move here, so all twenty attempts fail. Each continues with the order that the one before has left.
    /// </summary>
    [Fact]
    public void EachAttemptShufflesTheLastOrder()
    {
        string[] row = ["T", "C", "P", "S"];
        var board = new TextBoard(string.Join(' ', row));
        var random = new SeededRandom(TextBoard.Model.Random.Seed);
        for (var attempt = 0; attempt < 20; attempt++)
        {
            int[] cells = [0, 1, 2, 3];
            cells.Shuffle(random);
            var (before, after) = (row, new string[4]);
            for (var i = 0; i < 4; i++) after[cells[i]] = before[i];
            row = after;
        }
        Assert.False(TextBoard.Model.Shuffler.Shuffle(TextBoard.Model));
        board.ShouldBe(string.Join(' ', row));
    }

    [Fact]
    public void ScriptsKnowTheHintsBeforeTheFirstStep()
    {
        var hints = 0;
        using var listening = Rexes.DoControllerEvent.AddActionListener(key =>
        {
            if (key == GuiTypes.LevelInitializeStep) hints = TextBoard.Model.StickHints.TouchHints.Count;
        });
        _ = new TextBoard("# T", change: static level => level.FillRandomFood = true);
        Assert.Equal(1, hints);
    }
}

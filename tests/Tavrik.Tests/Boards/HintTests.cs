using Tavrik.Game;

namespace Tavrik.Tests.Boards;

public class HintTests
{
    [Fact]
    public void TheBestFoodHintEndsInAMatch()
    {
        var game = Content.Game;
        string[] levels = ["Level_1_02", "Level_1_05", "Level_2_03", "Level_S_01"];
        for (var seed = 0; seed < 24; seed++)
        {
            game.Start(TrialGame.Create(levels[seed % levels.Length]).CreateSetup(seed));
            var board = game.Board;
            Assert.True(game.RunUntil(() => board.CanUserMove()));
            if (board.StickHints.GetBestFoodHint() is not { } hint) continue;
            board.StickMain.StartHintAutomation(hint);
            game.RunUntil(() => board.StatsRound.StickPopTimes > 0, 10);
            Assert.True(board.StatsRound.StickPopTimes > 0,
                $"{board.PlayingLevelKey} seed {seed}: {string.Join(' ', hint.Positions)}, "
                + $"the stick holds {string.Join(' ', board.StickMain.Pieces)}");
        }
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
        Assert.True(new SmartPieceShuffler().Shuffle(TextBoard.Model));
        Assert.False(TextBoard.Model.LayerMain.CalculateMatches().HasPop);
        Assert.Equal("#", Words.Of(TextBoard.Model.LayerMain.GetPiece(2, 3)));
    }
}

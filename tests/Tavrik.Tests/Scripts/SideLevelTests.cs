using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Scripts;

/// <summary>
/// Tests levels whose scripts change the board. That their replays are exact is tested by the random games on all levels.
/// </summary>
public class SideLevelTests
{
    [Fact]
    public void TheBeamOfTheLighthouseComesRoundInTheThirdStep() =>
        Assert.Equal([0, 0, 2], CountMore("Level_S_01", static piece => piece.WrapType == PieceWrapType.Light));

    [Fact]
    public void RainMakesTwoLeavesGrowInTheThirdStep() =>
        Assert.Equal([0, 0, 2], CountMore("Level_S_02", static piece => piece.TypeId == "Piece_Leaf2"));

    /// <summary>Matches before the first step can break up the runs of the level's map, so the script has to bring one.</summary>
    [Fact]
    public void TheLevelThatTeachesARunOfFourAlwaysBeginsWithOne()
    {
        Content.LoadWorld();
        Assert.All(Enumerable.Range(0, 300), static seed =>
        {
            Content.Game.Start(TrialGame.Create("Level_1_02").CreateSetup(seed));
            Assert.True(Content.Game.RunUntil(static () => Content.Game.Board.CanUserMove()));
            var foods = Content.Game.Board.LayerMain;
            var pairs = Enumerable.Range(0, foods.SizeU).Select(u => (First: foods.GetPiece(u, 7)?.TypeId, Second: foods.GetPiece(u, 6)?.TypeId))
                .Where(static pair => pair.First == pair.Second);
            Assert.Contains(pairs.GroupBy(static pair => pair.First), static alike => alike.Count() > 1);
        });
    }

    /// <summary>Otherwise, there could be more foods below the dish than the skewer has room for.</summary>
    [Fact]
    public void TheFirstDishIsInReach()
    {
        Content.LoadWorld();
        Assert.All(Enumerable.Range(0, 10), static seed =>
        {
            Content.Game.Start(TrialGame.Create("Level_1_02").CreateSetup(seed));
            var board = Content.Game.Board;
            Assert.True(Content.Game.RunUntil(() => board.CanUserMove()));
            // In a few games, all hints are for longer runs.
            if (board.StickHints.FoodHints.Find(static hint => hint.MaxMatchCount == 4) is not { } run) return;
            board.StickMain.StartHintAutomation(run);
            Assert.True(Content.Game.RunUntil(() => board.StatsRound.LineDishMade == 1));
            var dish = Assert.Single(board.LayerMain.FindPieces(static piece => piece.IsCompondDish));
            Assert.DoesNotContain(board.LayerMain.FindPieces(), piece => piece.U == dish.U && piece.V > dish.V);
            Assert.Null(board.TutorialLockedDishPosition);
        });
    }

    /// <summary>Returns how many more matching pieces there are after each step than without the script.</summary>
    static IEnumerable<int> CountMore(string level, Predicate<QuorlPiece> condition) =>
        Play(level, condition, hasScript: true).Zip(Play(level, condition, hasScript: false), static (with, without) => with - without);

    static int[] Play(string level, Predicate<QuorlPiece> condition, bool hasScript)
    {
        var game = Content.Game;
        Content.LoadWorld();
        game.Start(TrialGame.Create(level).CreateSetup(3));
        if (!hasScript) GamePlays.UnsetLevel();
        return [.. Enumerable.Range(1, 3).Select(step =>
        {
            Assert.True(game.RunUntil(() => game.Board.CanUserMove()));
            game.Board.FinishStep();
            Assert.True(game.RunUntil(() => game.Board.StepUsed == step && game.Board.CanUserMove()));
            return game.Board.LayerMain.FindPieces(condition).Count() + game.Board.LayerUp.FindPieces(condition).Count();
        })];
    }
}

/*
 * Checks how a level goal counts pieces and towers, and how its labels and the score bar follow.
 * Nearly all tests first build a TextBoard, and the static TextBoard.Game and TextBoard.Model then
 * refer to that board, so Start or a constructor call has to come before Goal or Take. Goals
 * change as soon as HandleCollect returns, while the view catches up only when the theatre runs.
 * The star test plays a real level through Content.Game instead.
 */
using Tavrik.Data;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Tests.Boards;

namespace Tavrik.Tests.BoardViews;

public class GoalTests
{
    static LevelGoalPopPieceComponent Goal => TextBoard.Game.View.LevelGoalPopPiece;

    [Fact]
    public void APieceCountsAtOnceAndShowsWhenItArrives()
    {
        Start(new PopPieceCondition { Piece = "Piece_Tomato", Count = 2 },
            new PopPieceCondition { Piece = "Piece_Corn", Count = 1, Sizer = SizerTypes.Small });
        // Both tomatoes are accepted and the rest falls from 2 to 0, but the label still says 2
        // because the theatre hasn't run yet.
        Assert.True(Goal.HandleCollect(Take(0)));
        Assert.True(Goal.HandleCollect(Take(1)));
        Assert.Equal((0, "2"), (Goal.GetTargetRest("Piece_Tomato"), Goal.Goals[0].TextCount.Text));

        // The goal needs no more tomatoes, and this corn has the wrong size.
        Assert.False(Goal.HandleCollect(TextBoard.Model.LayerMain.GetPiece(2, 0)!));
        var corn = TextBoard.Model.LayerMain.GetPiece(3, 0)!;
        Assert.False(Goal.HandleCollect(corn));
        // The same piece is refused and then accepted, so its size alone makes the difference.
        corn.SetSmall(true);
        Assert.True(Goal.HandleCollect(Take(3)));
        Assert.True(Goal.IsLevelCleared);
        Assert.Equal("2", Goal.Goals[0].TextCount.Text);

        // The level is already cleared here. Running the theatre only brings the label and the
        // finish mark up to date.
        TextBoard.Game.Theatre.Run(2);
        Assert.Equal(("0", true), (Goal.Goals[0].TextCount.Text, Goal.Goals[0].ImageFinish.Active));
    }

    [Fact]
    public void OnlyTheFirstFourCount()
    {
        string[] foods = ["Piece_Tomato", "Piece_Corn", "Piece_Pepper", "Piece_Shrimp", "Piece_Fish"];
        Start([.. foods.Select(static food => new PopPieceCondition { Piece = food, Count = 3 })]);
        // Five conditions of 3 would make 15, but the fish is the fifth, so 4 * 3 = 12 remain.
        Assert.Equal(12, Goal.RestTargetCount);
        Assert.False(Goal.IsTargetPieceType("Piece_Fish", false));
    }

    [Fact]
    public void EveryStoreyOfATowerCounts()
    {
        _ = new TextBoard("WW W T", change: static level => level.WinCondition = new LevelWinCondition_Battle());
        var goal = TextBoard.Model.LevelGoal!;
        // WW is a tower of two storeys and W has one, which makes 3. Taking the single one leaves
        // 2.
        Assert.Equal(3, goal.RestTowerCount);
        Assert.True(goal.HandleCollect(Take(1)));
        Assert.Equal(2, goal.RestTowerCount);
    }

    [Fact]
    public void WhileTheLastTowerHasAStoreyThePlayerGoesOn()
    {
        _ = new TextBoard("WW C T", change: static level => level.WinCondition = new LevelWinCondition_Battle());
        TextBoard.Model.PopPosition(0, 0, PopIntent.Normal, PopSiblingMode.None, PopOptions.NoEnergy | PopOptions.SkipDefend);
        Assert.Equal("Piece_Wall1", TextBoard.Model.LayerMain.GetPieceTypeId(0, 0));
        Assert.Equal((1, false), (TextBoard.Model.LevelGoal!.RestTowerCount, TextBoard.Model.IsGoalReached));
    }

    [Fact]
    public void TheBarReachesAStarWhenThePlayerEarnsIt()
    {
        var game = Content.Game;
        game.Start(TrialGame.Create("Level_1_01").CreateSetup(1));
        Assert.True(game.RunUntil(() => game.Board.CanUserMove()));
        var bar = game.View.GoalBar;
        for (var star = 1; star <= 3; star++)
        {
            // AddScore takes a difference, so this lifts the total to exactly what the star needs.
            game.Board.AddScore(GamePlays.Setup.GetStarScore(star) - game.Board.Score);
            // Star positions count from the middle of the bar. With a width of 400 and an amount
            // of 0.75, the end is at 400 * 0.25 = 100.
            var end = bar.GoalBar.Object.Parent!.Size.X * (bar.GoalBar.Amount - 0.5f);
            Assert.Equal(end, bar.Stars[star - 1].Object.X, 0.1f);
        }
    }

    static void Start(params PopPieceCondition[] pieces) =>
        _ = new TextBoard("T T T C", change: level => level.WinCondition = new LevelWinCondition_PopPiece { Pieces = pieces });

    static QuorlPiece Take(int u)
    {
        var piece = TextBoard.Model.LayerMain.GetPiece(u, 0)!;
        piece.Pickup(TextBoard.Model);
        return piece;
    }
}

using Tavrik.Data;
using Tavrik.Game;

namespace Tavrik.Tests.Boards;

public class AiTests
{
    [Fact]
    public void AnAutomaticPlayerActsInPlaceOfThePlayerUntilItHasNoPlan()
    {
        var board = new TextBoard("""
            T C P
            C P T
            P T C
            """);
        TextBoard.Model.Ai = new(new OnePlan(new AiActionSequence(new Tap(0, 2), new Tap(1, 1))));
        Assert.False(TextBoard.Model.CanUserMove());
        TextBoard.RunUntil(static () => TextBoard.Game.EndReason != null);
        Assert.Equal(ClientText.Game_AutoplayStuck, TextBoard.Game.EndReason);
        // Two taps skewer three foods, because the T below the cell (1, 1) is in the way of the
        // second one.
        Assert.Equal("P T P", board.Stick);
    }

    [Fact]
    public void TheBestPlanHasTheHighestRatingsAltogether()
    {
        var weights = new AiPlan { RatingWin = 10, RatingTarget = 1, RatingBuff = 1 };
        AiPlan wins = new() { RatingWin = 1 }, hits = new() { RatingTarget = 3, RatingBuff = 4, RatingEnergy = 9 };
        var choice = new Choice(hits, wins);
        _ = new TextBoard("T C");
        // Without weights the sums are 3 + 4 + 9 = 16 against 1.
        Assert.Same(hits, choice.GetSimpleSum(TextBoard.Model, Halvex.RandomHelper.Unseeded));

        foreach (var plan in new[] { wins, hits }) plan.MultiplyAndSum(weights);
        // Weights turn the order round: 1 * 10 = 10 against 3 + 4 = 7. Energy has no weight, so
        // its 9 adds nothing.
        Assert.Equal((10, 7), (wins.FinalScore, hits.FinalScore));
        Assert.Same(wins, choice.GetSimpleSum(TextBoard.Model, Halvex.RandomHelper.Unseeded));
    }

    sealed class Tap(int u, int v) : AiAction
    {
        protected override void OnDoAction(QuorlBoard board) => board.StickMain.AddAutomationTarget(u, v);

        protected override void OnUpdate(QuorlBoard board) => FinishAction();
    }

    sealed class OnePlan(AiAction action) : AiBehaviour
    {
        /// <summary>
        /// An empty list means that there is no plan left, which ends the game as stuck.
        /// </summary>
        public override IEnumerable<AiPlan> Calculate(QuorlBoard board, Random random) =>
            action.IsFinished ? [] : [new() { Action = action }];
    }

    sealed class Choice(params AiPlan[] plans) : AiBehaviour
    {
        public override IEnumerable<AiPlan> Calculate(QuorlBoard board, Random random) => plans;
    }
}

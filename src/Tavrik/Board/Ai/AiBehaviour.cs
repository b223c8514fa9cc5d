namespace Tavrik.Game;

/// <summary>Decides what an automatic player does: lists its possible plans for a board, best first.</summary>
public class AiBehaviour
{
    public virtual IEnumerable<AiPlan> Calculate(QuorlBoard board, Random random) => [];

    /// <summary>Returns the plan with the highest sum of ratings, or null if there is no plan.</summary>
    public AiPlan? GetSimpleSum(QuorlBoard board, Random random)
    {
        var plans = Calculate(board, random).ToArray();
        foreach (var plan in plans) plan.ScoreSum();
        return plans.MaxBy(static plan => plan.FinalScore);
    }
}

namespace Tavrik.Game;

/// <summary>How an automatic player thinks: what it could do on a board, the preferred first.</summary>
public class AiBehaviour
{
    public virtual IEnumerable<AiPlan> Calculate(QuorlBoard board, Random random) => [];

    /// <summary>The plan with the best ratings altogether.</summary>
    public AiPlan? GetSimpleSum(QuorlBoard board, Random random)
    {
        var plans = Calculate(board, random).ToArray();
        foreach (var plan in plans) plan.ScoreSum();
        return plans.MaxBy(static plan => plan.FinalScore);
    }
}

namespace Tavrik.Game;

/// <summary>A possible action of an automatic player, with a rating for each criterion.</summary>
public sealed class AiPlan
{
    public AiAction? Action { get; set; }

    public float RatingWin { get; set; }
    public float RatingTarget { get; set; }
    public float RatingEnergy { get; set; }
    public float RatingEnergyDefender { get; set; }
    public float RatingFieldPower { get; set; }
    public float RatingBuff { get; set; }
    public float RatingStickLen { get; set; }
    public float RatingPosition { get; set; }
    public float FinalScore { get; set; }

    public void ScoreSum() =>
        FinalScore =
            RatingWin + RatingTarget + RatingEnergy + RatingEnergyDefender + RatingFieldPower
            + RatingBuff + RatingStickLen + RatingPosition;

    /// <summary>
    /// Multiplies each rating by that of another plan. The final score stays the same until <see cref="ScoreSum"/> is called.
    /// </summary>
    public void Multiply(AiPlan other)
    {
        RatingWin *= other.RatingWin;
        RatingTarget *= other.RatingTarget;
        RatingEnergy *= other.RatingEnergy;
        RatingEnergyDefender *= other.RatingEnergyDefender;
        RatingFieldPower *= other.RatingFieldPower;
        RatingBuff *= other.RatingBuff;
        RatingStickLen *= other.RatingStickLen;
        RatingPosition *= other.RatingPosition;
    }

    public void MultiplyAndSum(AiPlan other)
    {
        Multiply(other);
        ScoreSum();
    }
}

namespace Tavrik.Game;

/// <summary>Something an automatic player could do, with a rating for each criterion.</summary>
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

    /// <summary>Weighs each rating by the other plan's; the final score stays.</summary>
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

/*
 * Carries a battle's phase, score and remaining counts, and derives the stars from the score
 * instead of storing them.
 */
namespace Tavrik.Model;

/// <summary>The state of a running battle.</summary>
[Record("4cd53b9e-f414-43ab-b647-905ad1e14272")]
public partial class BattleBriefInfo
{
    public BattlePhase Phase;
    public int Score;
    public int ScoreMax;
    public int StepRest;
    public int TargetRest;
    public bool Cleared;

    /// <summary>
    /// A score equal to a star's share of ScoreMax doesn't earn it; without a BattleConfig the
    /// result is 0.
    /// </summary>
    public int GetStar() => BattleConfig.Default?.GetScoreStar(Score, ScoreMax) ?? 0;
}

[Record("3131cc37-8800-4839-8efb-dd4afddb2614")]
public enum BattlePhase
{
    None, Assessment, BattleStart, Extra, Bonus,
}

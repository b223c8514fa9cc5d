/*
 * Computes a star's score limit from its configured rate.
 */
namespace Tavrik.Game;

/// <summary>Each star takes a part of the full score.</summary>
static class StarScores
{
    public static int Get(int star, int fullScore, int other) => star switch
    {
        1 => Part(BattleConfig.Default?.Star1Config, fullScore),
        2 => Part(BattleConfig.Default?.Star2Config, fullScore),
        3 => Part(BattleConfig.Default?.Star3Config, fullScore),
        _ => other,
    };

    /// <summary>
    /// The cast drops the fraction: a rate of 0.5 and a full score of 1001 give 500. Without a
    /// config, the limit is the full score.
    /// </summary>
    static int Part(BattleStarConfig? config, int fullScore) => (int)((config?.ScoreRate ?? 1) * fullScore);
}

namespace Tavrik.Game;

static class StarScores
{
    /// <summary>
    /// Returns the score limit of star 1, 2 or 3, which is a share of the full score. For any other number,
    /// returns <paramref name="other"/>.
    /// </summary>
    public static int Get(int star, int fullScore, int other) =>
        star is >= 1 and <= 3 ? BattleConfig.Default?.GetScoreByScoreStar(star, fullScore) ?? fullScore : other;
}

namespace Tavrik.Game;

static class StarScores
{
    /// <summary>The share of the full score that a star needs. Some game modes also require another star first.</summary>
    public static int Get(int star, int fullScore, int other) =>
        star is >= 1 and <= 3 ? BattleConfig.Default?.GetScoreByScoreStar(star, fullScore) ?? fullScore : other;
}

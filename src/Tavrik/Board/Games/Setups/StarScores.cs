namespace Tavrik.Game;

static class StarScores
{
    /// <summary>The part of the full score that a star takes; some ways of playing ask for another star, too.</summary>
    public static int Get(int star, int fullScore, int other) =>
        star is >= 1 and <= 3 ? BattleConfig.Default?.GetScoreByScoreStar(star, fullScore) ?? fullScore : other;
}

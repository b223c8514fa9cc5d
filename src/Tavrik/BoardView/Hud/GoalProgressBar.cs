namespace Tavrik.Game;

/// <summary>Shows the score, the progress to the third star, and the stars that the player has earned.</summary>
public sealed partial class GoalProgressBar : Component
{
    readonly bool[] _starHighlighted = new bool[3];
    int _score;

    /// <summary>Shows a new score. The number counts up to it.</summary>
    public void UpdateScore(int score)
    {
        var before = _score;
        _score = score;
        if (Theatre.IsWatched && score > before)
        {
            ScoreText.StopMotions(MotionKinds.Value);
            ScoreText.Animate(before, score, 0.4f, value => Write(value));
        }
        else Write(score);
    }

    /// <summary>Fills two bars: one with all points, and in front of it one without the points from the defender.</summary>
    public void UpdateScoreProgress(float rate, float rateDefender)
    {
        Fill(GoalBar, rate);
        Fill(GoalDefenderBar, rateDefender);
    }

    public void UpdateStar(int star, bool highLight)
    {
        if (!_bar.Active || _starHighlighted[star - 1] == highLight) return;
        _starHighlighted[star - 1] = highLight;
        var image = Stars[star - 1];
        image.Key = highLight ? "Icons/Star" : "Icons/StarOff";
        if (!highLight || !Theatre.IsWatched) return;
        image.StopMotions();
        image.Object.Scale = Vector2.One;
        image.ScaleTo(2, 0.3f).Then(() => image.ScaleTo(1, 0.3f, Ease.InQuad));
        Rexes.PlaySound.Invoke($"UI_Star{star}");
    }

    /// <summary>Shows which stars of a battle are rewarded with a hotpot, and the score to beat.</summary>
    public void InitializeBattleMatch()
    {
        if (GamePlays.Setup.BattleMatch is not { } match) return;
        for (var star = 1; star <= 3; star++) HotpotStars[star - 1].Active = match.HasHotpot(ModelClock.Now, star);
        GoalBar.Amount = GoalDefenderBar.Amount = 0;
        UpdateScore(match.Score);
    }

    public void HideTextTarget() => ScoreText.Active = false;

    void Write(float score) => ScoreText.Text = $"{score:#,0}";

    void Fill(Image bar, float rate)
    {
        rate = Math.Clamp(rate, 0, 1);
        bar.StopMotions(MotionKinds.Value);
        if (Theatre.IsWatched && rate > bar.Amount) bar.Animate(bar.Amount, rate, 0.4f, amount => bar.Amount = amount);
        else bar.Amount = rate;
    }
}

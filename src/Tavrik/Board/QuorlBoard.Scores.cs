/*
 * Turns pops, matches and blasts into points and shows each gain on the board. Most handlers build
 * a raw value from Rules and pass it to AddRated, which applies the rates, adds the result to
 * Score and returns the whole number to show. Final and defender pops skip the rates, and a
 * defender's points go to a total of their own. The factors read the counters in StatsRound and
 * TotalCombo, so it matters whether a handler raises a counter before or after it computes the
 * score.
 */
namespace Tavrik.Game;

// Most points are the base score, multiplied by a factor that grows with everything that happens in the step.
partial class QuorlBoard
{
    public float Score { get; private set; }
    public float ScoreFromDefender { get; private set; }
    public float TotalScore => Score + ScoreFromDefender;

    /// <summary>
    /// Grows with every match and blast, also across steps. A step without any match, blast, skill or moved piece resets it.
    /// </summary>
    public int TotalCombo { get; private set; }
    /// <summary>
    /// IncreaseCombo only raises this, so it keeps the peak when TotalCombo falls back.
    /// </summary>
    public int MaxTotalCombo { get; private set; }

    public void AddScore(float add)
    {
        Score += add;
        BoardView.UpdateScore();
    }

    /// <summary>
    /// Stops at 0, so 30 points less 50 leave 0. ScoreFromDefender isn't touched.
    /// </summary>
    public void ReduceScore(float reduce)
    {
        Score = Math.Max(Score - reduce, 0);
        BoardView.UpdateScore();
    }

    void IncreaseCombo()
    {
        TotalCombo++;
        MaxTotalCombo = Math.Max(MaxTotalCombo, TotalCombo);
        Count(static stats => stats.Combo++);
    }

    /// <summary>
    /// Score keeps the fraction, but the returned number drops it: 12.7 points add 12.7 and show
    /// 12. After a clear, BonusTimes replaces the player's ScoreMultiplier, and after other results
    /// only the score rate applies.
    /// </summary>
    int AddRated(float value)
    {
        value *= Ability.Attack_ScoreRate;
        if (_gameResult == GameResults.LevelClear) value *= Rules.BonusTimes;
        else if (_gameResult == GameResults.None) value *= Ability.ScoreMultiplier;
        AddScore(value);
        return (int)value;
    }

    /// <summary>
    /// The cap limits the factor, not the points. With times 0.1 and 5 events, the factor is 1.5,
    /// unless ComboTimesMax is lower.
    /// </summary>
    static float Capped(float times, int events) => Math.Min(1 + times * events, Rules.ComboTimesMax) * Rules.BaseScore;

    /// <summary>Gives points for a pop that isn't part of a match. The number of pieces doesn't matter.</summary>
    public void HandleSimplePopScore(int popCount, int u, int v)
    {
        if (popCount >= 1) BoardView.CreateAdditionalPopScore(u, v, AddRated(Capped(Rules.TotalComboTimes, StatsRound.Combo)));
    }

    public void HandleSkillPopScoreOnStick(int popCount)
    {
        if (popCount >= 1)
            BoardView.CreatePopScore(GetStickPosition(), AddRated(Capped(Rules.TotalComboTimes, StatsRound.Combo)));
    }

    public void HandleStickPopScore(int popCount, int powerPieceCount, int rainbowPieceCount)
    {
        // These factors multiply each other and have no cap. Three pieces are neutral, and five
        // add twice StickCountTimes. The counters rise only afterwards, so a first pop gets no
        // bonus from them.
        var score = Rules.BaseScore
            * (1 + Rules.TotalComboTimes * TotalCombo)
            * (1 + Rules.StickCountTimes * (popCount - 3))
            * (1 + Rules.RoundStickPopTimes * StatsRound.StickPopTimes)
            * (1 + Rules.PowerTimes * powerPieceCount)
            * (1 + Rules.RainbowTimes * rainbowPieceCount);
        BoardView.CreatePopScore(GetStickPosition(), AddRated(score));
        Count(static stats => stats.StickPopTimes++);
        IncreaseCombo();
    }

    void HandleMatchPopScore(PieceMatch match)
    {
        Count(static stats => stats.BoardPopTimes++);
        var score = AddRated(Capped(Rules.BoardPopTimes, StatsRound.BoardPopTimes));
        // Without such a position the points still count, but no number appears.
        if (match.GetEnergyPiecePosition(this) is { } cell) BoardView.CreatePopScore(cell.U, cell.V, score);
    }

    void HandleDishBlastScore(DishTypes dishType, int u, int v)
    {
        // Raised before the score is computed, so this blast counts itself.
        StatsRound.BoardPopTimes++;
        var times = dishType == DishTypes.Cross ? Rules.BoardCrossDishTimes : Rules.BoardLineDishTimes;
        BoardView.CreatePopScore(u, v, AddRated(Capped(times, StatsRound.BoardPopTimes)));
    }

    void HandleRainbowBlastScore(int u, int v)
    {
        Count(static stats => stats.BoardPopTimes++);
        BoardView.CreatePopScore(u, v, AddRated(Capped(Rules.BoardRainbowTimes, StatsRound.BoardPopTimes)));
    }

    void HandleCloseAreaScore(int u, int v) => BoardView.CreateAdditionalPopScore(u, v, AddRated(Rules.CloseAreaTimes * Rules.BaseScore));

    void HandlePieceExtraPopScore(QuorlPiece piece)
    {
        if (piece.ExtraScore < 1) return;
        var score = AddRated(piece.ExtraScore);
        if (piece.IsInBoard) BoardView.CreateTargetPopScore(piece.U, piece.V, score);
        else BoardView.CreateTargetPopScore(GetStickPosition(), score);
    }

    public void HandleFinalPopScore(float score, int u, int v)
    {
        if (score <= 0) return;
        AddScore(score);
        BoardView.CreatePopScore(u, v, (int)score);
    }

    public void HandleDefenderPopScore(float score, int u, int v)
    {
        if (score <= 0) return;
        ScoreFromDefender += score;
        BoardView.UpdateScore();
        BoardView.CreatePopScore(u, v, (int)score);
    }

    public void HandleStickReduceScore(int scoreReduce)
    {
        ReduceScore(scoreReduce);
        BoardView.CreateTargetPopScore(BoardView.GetOriginPosition(OriginPositionTypes.ScoreReduce, PlayerSides.MySide, true),
            -scoreReduce);
    }

    Vector3 GetStickPosition() => BoardView.GetOriginPosition(OriginPositionTypes.Stick, PlayerSides.MySide, true);
}

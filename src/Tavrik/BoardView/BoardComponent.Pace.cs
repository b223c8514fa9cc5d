namespace Tavrik.Game;

// The board keeps its own times, but the stage runs faster while there is little to see. Once the goal is reached, the player only watches.
// The longer this takes, the faster it gets, so that every show ends after some seconds.
partial class BoardComponent
{
    const float FastestPace = 12, PaceTime = 1, BannerTime = 1.5f, ShortBannerTime = 0.7f, SkippingPace = 30, EmptyTurnPace = 4, CalmAfterWin = 1;

    float _pace = 1;
    double _paceStart;
    GameResults? _pacedResult;

    /// <summary>Whether the player doesn't want to see the show after a win, and probably not the rest either.</summary>
    public bool IsShowSkipped { get; private set; }

    /// <summary>
    /// Skips the show after a win, but not at once. Players who clear the level in the middle of a step may still tap foods, and would miss
    /// the show before they have noticed it.
    /// </summary>
    public void SkipShow() => IsShowSkipped |= Theatre.Time - _paceStart > CalmAfterWin;

    /// <summary>Shows a banner after a good round. If nobody defends, it stays longer, because the next step begins so soon.</summary>
    public void ShowRank(int rank) => Indicator.ShowRank(rank, BoardMain.IsDefended ? 0.75f : 1.8f);

    void UpdatePace()
    {
        GameResults? result = BoardMain.GameResult == GameResults.LevelClear || BoardMain.IsGoalReached ? BoardMain.GameResult : null;
        if (result != _pacedResult)
        {
            (_pacedResult, _paceStart) = (result, Theatre.Time);
            if (result != null) IsShowSkipped = false;
        }
        SetPace(result != null ? GetShowPace(result.Value) : BoardMain.IsEmptyDefenderTurn ? EmptyTurnPace : 1);
    }

    float GetShowPace(GameResults result)
    {
        // The banner of the win can always be read, even if the player skips the rest.
        var time = (float)(Theatre.Time - _paceStart) - (result != GameResults.LevelClear ? 0 : IsShowSkipped ? ShortBannerTime : BannerTime);
        return time <= 0 ? 1 : IsShowSkipped ? SkippingPace : Math.Min(1 + time / PaceTime, FastestPace);
    }

    void SetPace(float pace)
    {
        if (pace == _pace) return;
        _pace = pace;
        UpdateTimeFactor();
    }

    void UpdateTimeFactor() => Theatre.TimeFactor = Rexes.TimeScale.Value * _pace;
}

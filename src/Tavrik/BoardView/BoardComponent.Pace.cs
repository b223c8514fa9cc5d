namespace Tavrik.Game;

// Once the goal is reached, the player only watches. The longer this takes, the faster it gets, so that every show ends after some seconds.
partial class BoardComponent
{
    const float FastestPace = 12, PaceTime = 1, BannerTime = 1.5f, ShortBannerTime = 0.7f, SkippingPace = 30;

    double _paceStart;
    GameResults? _pacedResult;

    /// <summary>Whether the player doesn't want to see the show after a win, and probably not the rest either.</summary>
    public bool IsShowSkipped { get; private set; }

    public void SkipShow() => IsShowSkipped = true;

    void UpdatePace()
    {
        GameResults? result = BoardMain.GameResult == GameResults.LevelClear || BoardMain.IsGoalReached ? BoardMain.GameResult : null;
        if (result != _pacedResult)
        {
            (_pacedResult, _paceStart) = (result, Theatre.Time);
            if (result == null) Theatre.TimeFactor = Rexes.TimeScale.Value;
            else IsShowSkipped = false;
        }
        if (result == null) return;
        // The banner of the win can always be read, even if the player skips the rest.
        var time = (float)(Theatre.Time - _paceStart) - (result != GameResults.LevelClear ? 0 : IsShowSkipped ? ShortBannerTime : BannerTime);
        var pace = time <= 0 ? 1 : IsShowSkipped ? SkippingPace : Math.Min(1 + time / PaceTime, FastestPace);
        Theatre.TimeFactor = Rexes.TimeScale.Value * pace;
    }
}

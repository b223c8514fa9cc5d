namespace Tavrik;

// The animations of the window. Each part starts at a fixed time, so no part waits for another one.
partial class WinWindowComponent
{
    // Taps that were meant for the board don't close the window.
    const float TapPause = 0.5f;
    const float CountingTime = 0.5f, StarPause = 0.22f, CoverTime = 0.4f, TitleTime = 0.25f, ButtonTime = 0.2f;

    double _shownAt;
    bool _hasNumber;

    void PrepareShow()
    {
        this.StopMotions(MotionKinds.Call);
        var setup = GamePlays.Setup;
        var isBattle = setup.BattleMatch != null || setup.ResourceIsland != null;
        // The number of a level appears later, when its goals are covered.
        _hasNumber = !isBattle && setup.LevelNumber > 0 && Board.LevelGoal is LevelGoalPopPieceComponent;
        _ribbon.Active = isBattle;
        var up = isBattle || _hasNumber ? 0 : TitleHeight;
        _paper.Top(PaperTop - up);
        _okButton.Top(ButtonTop - up);
        _title.Text = isBattle
            ? ClientText.GetChallengeWinTitle.GetTextFormat(TextMarks.Plain(setup.GetDisplayName(PlayerSides.DefenderSide)))
            : ClientText.GetLevelClearedTitle.GetTextFormat(setup.LevelNumber);
        _cover.Active = false;
        _scoreTitle.Text = ClientText.Game_Score;
        _score.Text = "0";
        _towerGain.Text = _battleScore.Text = "";
        _goals.DestroyChildren();
        // After a battle, the score is beside the goal.
        _goals.With(GoalSigns.Make(Board).Center(right: isBattle ? -120 : 0));
        foreach (var star in _stars) star.Object.Scale = default;
        _okButton.Active = false;
        _light.Stop();
        ShowPets();
        _paper.StopMotions();
        _paper.Scale = new(0.7f);
        _paper.ScaleTo(1, 0.35f, Ease.OutBack);
    }

    void PlayShow(WinResult won)
    {
        CountScore(won);
        this.After(CountingTime, () =>
        {
            Rexes.StopSoundLoop.Invoke(Sounds.UI_ScoreCounting);
            Rexes.PlaySound.Invoke(Sounds.UI_ScoreCountingFinish);
            Get<IEffectActorManager>()?.StartBatch(
                Object, EffectActorKeys.GetConfettiBlast(won.Star), new(0, 200, 0), Camera.UnitsPerCell, false);
        });
        var time = CountingTime + 0.1f;
        for (var star = 1; star <= Math.Clamp(won.Star, 0, _stars.Length); star++, time += StarPause)
        {
            var earned = star;
            this.After(time, () => LightStar(earned));
        }
        if (Board.LevelGoal is LevelGoalPopPieceComponent)
        {
            this.After(time, CoverGoals);
            this.After(time += CoverTime, ShowTitle);
            time += TitleTime;
        }
        this.After(time, ShowButton);
        if (Board.BoardView.IsShowSkipped) HurryUp();
    }

    /// <summary>Counts up to the score, or after a battle to the number of the player's own towers.</summary>
    void CountScore(WinResult won)
    {
        _towerTip.Active = won.Towers != null;
        if (won.Towers != null)
        {
            _scoreTitle.Text = ClientText.Label_OwnTowers;
            _battleScore.Text = ClientText.GetLabel_BattleScore.GetTextFormat(
                $"{(int)Board.TotalScore:#,0}", $"{GamePlays.Setup.GetStarScore(3):#,0}");
        }
        else if (won.Star < 3)
            _scoreTitle.Text = ClientText.GetLabel_ScoreForThreeStars.GetTextFormat(GamePlays.Setup.GetStarScore(3));
        var (from, to) = won.Towers is var (old, now) ? (Math.Min(old, now), now) : (0, (int)Board.TotalScore);
        if (won.Towers != null && to > from) _towerGain.Text = $"+{to - from}";
        Rexes.PlaySoundLoop.Invoke(Sounds.UI_ScoreCounting);
        _score.Animate(from, to, CountingTime, value => _score.Text = $"{(int)value:#,0}", Ease.Linear);
        // Makes sure that the final number is correct, even if the animation was interrupted.
        this.After(CountingTime, () => _score.Text = $"{to:#,0}");
    }

    void LightStar(int star)
    {
        var place = _stars[star - 1];
        Rexes.PlaySound.Invoke($"{Sounds.UI_Star_}{star}");
        place.StopMotions();
        place.Object.Scale = new(2.2f);
        place.Object.Alpha = 0;
        place.FadeTo(1, 0.1f);
        place.ScaleTo(1, 0.3f, Ease.OutBack);
        place.Burst(EffectStyles.Stars, 24, 2.2f);
        if (star == 1) _light.Shine();
    }

    void CoverGoals()
    {
        _cover.Active = true;
        _cover.Scale = new(1.6f);
        _cover.Alpha = 0;
        _cover.FadeTo(1, CoverTime / 2);
        _cover.ScaleTo(1, CoverTime, Ease.InQuad);
    }

    /// <summary>Shows the number of the level when the cover has closed.</summary>
    void ShowTitle()
    {
        Rexes.PlaySound.Invoke(Sounds.UI_CloseBox);
        if (!_hasNumber) return;
        _ribbon.Active = true;
        _ribbon.Scale = new(0.4f);
        _ribbon.ScaleTo(1, TitleTime, Ease.OutBack);
    }

    void ShowButton()
    {
        _okButton.Active = true;
        _shownAt = Theatre.Time;
        _okButton.Object.Scale = default;
        _okButton.ScaleTo(1, ButtonTime, Ease.OutBack);
    }

    /// <summary>Called for a press beside the button. The first one ends the animations, and the next one leads on.</summary>
    void PressAnywhere()
    {
        if (!_okButton.Active) HurryUp();
        else if (Theatre.Time - _shownAt > TapPause) OnPressed();
    }

    void HurryUp()
    {
        _score.StopMotions(MotionKinds.Value, complete: true);
        this.StopMotions(MotionKinds.Call, complete: true);
    }
}

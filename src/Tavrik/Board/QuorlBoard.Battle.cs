/*
 * Keeps two clocks for a battle: one for the whole battle and one for the current step.
 * HandleAssessmentStart sets the start time and enters the battle phase; UpdateStepTime and
 * UpdateBattleTime then measure against real time and update the indicators. When a step runs out,
 * HandleStepTimeUp either pops the match or punishes the player. When the battle time runs out,
 * the battle goes on with a different step limit, but a battle that can be prolonged is lost if
 * the server refuses.
 */
namespace Tavrik.Game;

// Battles begin with a look at the opponent's board. Then their clock starts, and each step has a time limit of its own.
partial class QuorlBoard
{
    BattlePhase _battlePhase;
    float _stepTime;
    double _battleStartTime, _battleTimeSpan, _lastProlongTime, _stepTimeChecked;
    float _prolongUpdate;
    bool _canProlongBattleTime, _timeUp, _isProlonging;
    int _gameNumber;

    public BattlePhase CurrentBattlePhase() => _battlePhase;
    public bool IsTimeUp() => _timeUp;

    // Only the connection to a server provides this service, so it can be null.
    static IBattleClock? BattleClock => VuzMapper.Global.Get<IBattleClock>();

    // Real time, so that players can't gain time by suspending the program. Replays don't depend on it, because time-outs are recorded.
    static double Now => (LocalTime.UtcNow - DateTime.UnixEpoch).TotalSeconds;
    double BattleElapsed => Now - _battleStartTime;

    void ResetBattle()
    {
        _battlePhase = BattlePhase.None;
        _stepTime = _prolongUpdate = 0;
        _battleStartTime = _battleTimeSpan = _lastProlongTime = 0;
        _canProlongBattleTime = _timeUp = _isProlonging = false;
    }

    /// <summary>Starts the battle. Called when the player has finished looking at the opponent's board.</summary>
    public void HandleAssessmentStart()
    {
        // Ignores calls in any other state, so a repeated call after the state has changed can't
        // restart the clock or fill the board again.
        if (_actionState != BoardActionStates.BattleAssessment) return;
        var setup = GamePlays.Setup;
        BoardView.SetupBattleStart();
        FillFirstFoods();
        _layerMain.DelayEnterEffect(0, static piece => piece.IsFood);
        _battlePhase = BattlePhase.BattleStart;
        _lastProlongTime = _battleStartTime = Now;
        _battleTimeSpan = setup.BattleTimeSpan.TotalSeconds;
        _canProlongBattleTime = setup.CanProlongBattleTime;
        BoardView.UpdateScore();
        BoardView.HideMyBar();
        Indicator.SetSettingButtonVisible(true);
        Indicator.UpdateStickNumVisible(true);
        BoardView.CheckShowStickHint(true);
        if (setup.BattleMatch != null) LevelGoal?.SetupCounter();
        MyPetList.FinishPreviewAllPets();
        DefenderPetList.FinishPreviewAllPets();
        GotoState(BoardActionStates.GameStart, 0.6f);
    }

    void ResetPlayerStepEndTime()
    {
        // Steps that begin after the battle time has passed get the extra limit instead of the
        // normal one. Without a configuration the old value stays.
        if (BattleConfig.Default is { } config)
            _stepTime = BattleElapsed <= _battleTimeSpan ? config.GamePlayTimeStep : config.GamePlayTimeStepExtra;
    }

    void UpdateStepTime()
    {
        var passed = Now - _stepTimeChecked;
        // Updated even when the player can't move, so that time spent on animations or the
        // opponent's turn isn't charged to the next step.
        _stepTimeChecked = Now;
        if (Config.ClocksDisabled)
        {
            // In a guild adventure, the server doesn't wait.
            if (_canProlongBattleTime) _battleStartTime += passed;
            passed = 0;
        }
        if (!CanUserMove())
        {
            Indicator.HideStepTime();
            return;
        }
        // If the system clock is set back, the passed time is negative. It then counts as zero, so
        // the step gains nothing.
        _stepTime -= (float)Math.Max(passed, 0);
        if (_stepTime < 0)
        {
            _stepTime = 0;
            // While the automation works, the time stays at zero and nothing happens. The time-out
            // follows in a later update, if the player can still move then.
            if (!StickMain.IsAutomationWorking)
            {
                HandleStepTimeUp();
                RaiseEvent(GuiTypes.StepTimeUp);
            }
        }
        // Adds one after cutting the fraction, so 4.2 seconds show as 5 and the last second shows
        // as 1.
        Indicator.UpdateStepTime((int)_stepTime + 1);
    }

    /// <summary>
    /// Without the punishment rule, running out of time pops the current match. With it, the
    /// time-out is recorded for replays, the stick actions are undone, and the step ends after a
    /// popper has been created.
    /// </summary>
    internal void HandleStepTimeUp()
    {
        if (!Rules.StepTimeUpPunishment)
        {
            StickMain.MatchPop(true);
            return;
        }
        RecordStep(ReplayActionType.TimeUp, 0, 0);
        StickMain.UndoStickActions();
        Indicator.ShakeMainBody(0.5f);
        Indicator.ShowReduceOneStep();
        this.CreatePopper(OriginPositionTypes.Step, PlayerSides.MySide, AreaModes.All,
            static piece => piece.IsFood && !piece.IsEnergyPiece, 1, 1);
        FinishStep();
    }

    void UpdateBattleTime()
    {
        if (_battlePhase == BattlePhase.None) Indicator.HideRestTime();
        if (_battlePhase < BattlePhase.BattleStart) return;
        var rest = _battleTimeSpan - BattleElapsed;
        // The flag lets the event fire once per battle, although the rest stays negative from then
        // on. ResetBattle clears it.
        if (rest < 0 && !_timeUp)
        {
            _timeUp = true;
            Logs.LogDebug("Level time is up.");
            RaiseEvent(GuiTypes.LevelTimeUp);
        }
        // The rest is shown without its sign: 10 seconds after the end it shows 10, with the
        // second argument marking it as overtime.
        Indicator.UpdateRestTime(TimeSpan.FromSeconds(Math.Abs(rest)), rest < 0);
        if (_canProlongBattleTime) UpdateBattleTimeProlonging();
    }

    /// <summary>Asks the server for more time at regular intervals, and every second once the time is up.</summary>
    void UpdateBattleTimeProlonging()
    {
        _prolongUpdate += FrameTime;
        if (_prolongUpdate < 1) return;
        _prolongUpdate = 0;
        // Only one request may be open at a time. The callback clears the flag, or ResetBattle
        // does.
        if (_isProlonging || BattleClock is not { } clock) return;
        if (clock.RestTime > TimeSpan.Zero && Now - _lastProlongTime < (MatchConfig.Default?.ProlongTimeSpan ?? 0)) return;
        _lastProlongTime = Now;
        _isProlonging = true;
        Logs.LogDebug("Request prolonging game time...");
        // The answer can arrive after another game has begun. Comparing the numbers keeps an old
        // refusal from ending the new game.
        var game = _gameNumber;
        clock.Prolong(GetBattleBrief(), isRefused =>
        {
            if (game != _gameNumber || BoardView.IsDestroyed) return;
            _isProlonging = false;
            // A refusal counts only while the battle still runs and has no result, so it can't
            // turn a win into a loss.
            if (!isRefused || _battlePhase < BattlePhase.BattleStart || IsWon || _gameResult != GameResults.None) return;
            _battlePhase = BattlePhase.None;
            _gameResult = GameResults.Lose;
            GotoState(BoardActionStates.Lose_Final, 1.5f);
        });
    }

    /// <summary>
    /// Returns true where no server time applies. Only a battle that can be prolonged and has a
    /// clock fails the check, once that clock has no time left.
    /// </summary>
    bool CheckTimeAndNetworkStatus() =>
        !_canProlongBattleTime || !GamePlays.IsAnyBattle || BattleClock is not { } clock || clock.RestTime > TimeSpan.Zero;

    public BattleBriefInfo GetBattleBrief() => new()
    {
        Phase = _battlePhase,
        Score = (int)Score,
        ScoreMax = GamePlays.Setup.GetStarScore(3),
        StepRest = StepRest,
        TargetRest = RestTargetCount,
        Cleared = _gameResult == GameResults.Win,
    };
}

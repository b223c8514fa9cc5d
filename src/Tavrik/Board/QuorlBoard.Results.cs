namespace Tavrik.Game;

partial class QuorlBoard
{
    GameResults _gameResult;
    bool _isGoalReached, _hasEnded;

    public GameResults GameResult => _gameResult;
    public int RestTargetCount => LevelGoal?.RestTargetCount ?? 0;

    /// <summary>Updates the goal's counters and returns whether the goal is reached.</summary>
    public bool CalculateLevelClear() => !Config.CustomGameWin && LevelGoal?.CalculateLevelClear() == true;
    public bool IsLevelCleared() => !Config.CustomGameWin && LevelGoal?.IsLevelCleared == true;

    /// <summary>
    /// Whether the last piece is flying to the goal. From then on, the player can't act. Otherwise, the result would
    /// depend on the player's speed, and a replay could end differently.
    /// </summary>
    public bool IsGoalReached => _isGoalReached;

    /// <summary>
    /// Whether the game has been won, even if the show hasn't ended yet. From then on, the player can't give it up. Only a
    /// score without a star can still turn it into a loss.
    /// </summary>
    public bool IsWon => _gameResult == GameResults.None ? _isGoalReached : _gameResult is GameResults.LevelClear or GameResults.Win;

    /// <summary>Whether the game was stopped for good, so that it can be settled.</summary>
    public bool HasEnded => _hasEnded;

    /// <summary>
    /// Stops the game for good. Call this before the game is settled. It returns false if the game has ended before, so
    /// that a game that was given up can't also be won.
    /// </summary>
    public bool End()
    {
        if (_hasEnded) return false;
        _hasEnded = true;
        _canUserMoveInternal = false;
        return true;
    }

    void CheckGoalAfterCollecting() => _isGoalReached = _gameResult == GameResults.None && CalculateLevelClear();

    void EndWhenGoalIsReached()
    {
        if (!_isGoalReached || _actionState != BoardActionStates.Idle || IsAnythingUnderWay) return;
        GotoState(BoardActionStates.GameResult, 2.5f);
        BoardView.ShowGoalReached();
    }

    /// <summary>Returns the record of this game, or null in a replay.</summary>
    public ReplayInfo? GetRecordInfo() => _recorder?.Info;

    /// <summary>Ends the game if it is won or lost. Returns whether it has ended.</summary>
    bool GameResultCheck()
    {
        Rexes.StopSoundLoop.Invoke(FallingSound);
        _isGoalReached = false;
        if (CalculateLevelClear())
        {
            Rexes.ClosePopupWindows.Invoke();
            StickMain.UndoStickActions();
            MyPetList.SetInBoardPetsState(GamePetState.InBoard);
            DefenderPetList.SetInBoardPetsState(GamePetState.Defeated);
            _canUserMoveInternal = false;
            _gameResult = GameResults.LevelClear;
            Indicator.HideStickIndicators();
            GotoState(BoardActionStates.Clear, 1.5f);
            Indicator.ShowLevelClear();
            _battlePhase = BattlePhase.Bonus;
            return true;
        }
        if (StepRest >= 1 || Config.CustomGameLose) return false;
        Indicator.HideStickIndicators();
        StepRest = 0;
        UpdateBasicUI(false);
        RaiseEvent(GuiTypes.LevelStepZero);
        Lose();
        return true;
    }

    /// <summary>Returns the reason why the game is lost, as a sentence for the player.</summary>
    public string GetLossReason() => LevelGoal switch
    {
        { IsLevelCleared: false } => GetMissedGoal(),
        { } goal when !goal.CheckScoreWin() => ClientText.LevelFailedReason_Score,
        _ => "",
    };

    string GetMissedGoal()
    {
        if (!GamePlays.IsAnyBattle) return ClientText.LevelFailedReason_Target;
        // In a guild adventure, the fallen towers count, even if others still stand.
        var fallen = InitialTowerCount - RestTargetCount;
        return GamePlays.Setup.GuildAdventure != null && fallen > 0
            ? ClientText.GetLevelFailedReason_Guild.GetTextFormat(fallen) : ClientText.LevelFailedReason_Tower;
    }

    /// <summary>Loses the game, but leaves the player time to read why. After a battle, a window shows the reason.</summary>
    void Lose()
    {
        _gameResult = GameResults.Lose;
        GotoState(BoardActionStates.Lose_Final, 1.5f);
        // A script can end a game without any of the usual reasons.
        if (!IsReplaying && !GamePlays.IsAnyBattle && GetLossReason() is { Length: > 0 } reason) Indicator.ShowLossReason(reason);
    }

    void HandleLoseFinal()
    {
        _canUserMoveInternal = false;
        GotoState(BoardActionStates.Idle, 0);
        // If the record continues after the loss, the player got more steps at this point.
        if (_replayer is { IsBroken: false, NextStep: not null })
        {
            Respawn();
            return;
        }
        var isAnybodyThere = VuzTree.Global.GetListener(Rexes.HandleAdRespawn.Path) is { ListenerCount: > 0 };
        if (IsReplaying || !GamePlays.Setup.SupportAdRespawn || !isAnybodyThere)
        {
            HandleLoseInternal();
            return;
        }
        // The callback may come late or twice. Only the first call counts, and only during the same game.
        var game = _gameNumber;
        var answered = false;
        Rexes.HandleAdRespawn.Invoke(respawn =>
        {
            if (answered || game != _gameNumber || BoardView.IsDestroyed) return;
            answered = true;
            if (respawn) Respawn();
            else HandleLoseInternal();
        });
    }

    void Respawn()
    {
        var setup = GamePlays.Setup;
        _canUserMoveInternal = true;
        GotoState(BoardActionStates.Idle, 0);
        StepRest = 5;
        StepBonus = 0;
        if (setup.StepShieldEnabled) StepShield = setup.StepShield;
        UpdateBasicUI(false);
        _gameResult = GameResults.None;
        StickMain.ClearStick();
        Indicator.StopBanner();
        PlaySound(Sounds.Game_PieceReplace);
    }

    void HandleLoseInternal()
    {
        GotoState(BoardActionStates.Idle, 0);
        Rexes.StopAllBgm.Invoke();
        PlaySound(Sounds.Game_Act_Lose);
        Indicator.SetSettingButtonVisible(false);
        RaiseEvent(GuiTypes.LevelFailed);
        _canUserMoveInternal = false;
        _battlePhase = BattlePhase.None;
        BoardView.HandleLoseFinal();
        GamePlays.Setup.OnGameFinish(false);
    }

    /// <summary>Ends a game that was won. Scripts can call this, too.</summary>
    public void HandleWinFinal()
    {
        _canUserMoveInternal = false;
        BoardView.HandleWinFinal();
        GamePlays.Setup.OnGameFinish(true);
    }
}

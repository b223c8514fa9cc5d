/*
 * Drives the game from Update, which the stage calls once per step. While pieces are popping, only
 * the poppers run and the state waits; otherwise UpdateState counts down the delay and RunState
 * carries out the state. After that come the idle work, the goal check and the clocks, and finally
 * the next replay step or the automatic skills and the AI. The state, phase and timer are shared
 * by the whole class, and other code changes them through GotoState and GotoPhase.
 */
namespace Tavrik.Game;

// The board's state machine. Each state does its part of a step and sets the next state with its delay.
partial class QuorlBoard
{
    BoardActionStates _actionState;
    BoardActionPhase _actionPhase;
    /// <summary>
    /// The seconds until the current state runs. At 0, the state runs in the next Update that has
    /// no poppers, except for Idle and None, which rest.
    /// </summary>
    float _actionStateTimer;
    float _energyTipsTimer = 3;
    /// <summary>
    /// The first slow tick comes after 2.5 s of idle time, later ones after 5 s.
    /// </summary>
    float _slowTickTimer = 2.5f;

    public BoardActionStates ActionState => _actionState;
    public BoardActionPhase ActionPhase => _actionPhase;

    /// <summary>Advances the game by one step of the stage, which lasts 1/60 s.</summary>
    public void Update()
    {
        if (_hasEnded) return;
        // The delay of the state doesn't count down meanwhile, so no state can overtake a pop that
        // is still running.
        if (_piecePoppers.Count > 0)
        {
            RunActions(_piecePoppers);
            UpdateSkillWindow();
        }
        else UpdateState();

        if (_actionState is BoardActionStates.Idle or BoardActionStates.UpdateDefenderSkill) UpdateIdleWork();
        EndFinishedHighlight();
        EndWhenGoalIsReached();
        if (GamePlays.Setup.RequireStepTime) UpdateStepTime();
        if (GamePlays.IsAnyBattle) UpdateBattleTime();
        if (IsReplaying)
        {
            // The delay is shorter than one step of 1/60 s, so the Replay state runs in the next
            // Update without poppers.
            if (IsInIdleState()) GotoState(BoardActionStates.Replay, 0.01f);
        }
        else
        {
            if (_actionState == BoardActionStates.Idle) CastAnyMySkill();
            Ai?.Update(this);
        }
    }

    void UpdateState()
    {
        // A delay of 0.5 s takes about 30 Updates. A resting state that was set with a delay still
        // runs once when the delay ends, because only the branch below returns early for it.
        if (_actionStateTimer > 0)
        {
            _actionStateTimer -= FrameTime;
            if (_actionStateTimer > 0) return;
            _actionStateTimer = 0;
        }
        else if (_actionState is BoardActionStates.Idle or BoardActionStates.None) return;
        RunState();
    }

    void RunState()
    {
        // Kept so that the catch block can tell whether the state had moved on before it threw. A
        // state that has set itself again with a positive delay counts as moved on, too.
        var state = _actionState;
        try
        {
            DoCurrentActionState();
        }
        catch (Exception e)
        {
            e.LogError();
            // If the state has already set the next one, the game can continue. Otherwise, it would throw again and again.
            if (_actionState == state && _actionStateTimer <= 0) Halt();
        }
    }

    /// <summary>Stops a game that can't continue, and lets the player leave.</summary>
    void Halt()
    {
        // None rests in UpdateState, so the failing state isn't run again. The player's moves are
        // blocked, and the dialog leads back to the home page.
        _canUserMoveInternal = false;
        GotoState(BoardActionStates.None, 0);
        VuzMapper.Global.Handle(new OkDialogVo
        {
            Message = ClientText.Game_Notice_Halted,
            OnOk = () => Rexes.CloseDoorToMainScene.Invoke(PageId.Home),
        });
    }

    /// <summary>
    /// Nothing is queued: the new state replaces the old one at once, together with what was left
    /// of its delay. The last call before the next Update wins. The phase stays as it was.
    /// </summary>
    public void GotoState(BoardActionStates state, float duration)
    {
        _actionState = state;
        _actionStateTimer = duration;
    }

    public void GotoState(BoardActionStates state, BoardActionPhase phase, float duration)
    {
        _actionPhase = phase;
        GotoState(state, duration);
    }

    public void GotoPhase(BoardActionPhase phase) => _actionPhase = phase;

    void DoCurrentActionState()
    {
        // States without a case, such as BattleAssessment and DefenseSetup, do nothing here and
        // last until other code sets the next one.
        switch (_actionState)
        {
            case BoardActionStates.OpenDoor: DoState_OpenDoor(); break;
            case BoardActionStates.LevelGoalPreview: GotoState(BoardActionStates.Initialize, 0.1f); break;
            case BoardActionStates.Initialize: DoState_Initialize(); break;
            case BoardActionStates.ActionInit: DoState_ActionInit(); break;
            case BoardActionStates.GameStart: DoState_GameStart(); break;
            // Reached only if Idle was set with a delay. GotoState(Idle, 0) rests at once and
            // leaves the sound to the other states.
            case BoardActionStates.Idle: Rexes.StopSoundLoop.Invoke(FallingSound); break;
            case BoardActionStates.InNewStep:
                RaiseEvent(GuiTypes.PiecesStep);
                NewStep();
                break;
            case BoardActionStates.InNextStep: DoState_NextStep(); break;
            case BoardActionStates.BlastIndicate: DoState_BlastIndicate(); break;
            case BoardActionStates.BlastPop: DoState_BlastPop(); break;
            case BoardActionStates.MoveDown:
                Rexes.PlaySoundLoop.Invoke(FallingSound);
                DoState_MoveDown();
                break;
            case BoardActionStates.MatchPop:
                Rexes.StopSoundLoop.Invoke(FallingSound);
                DoState_MatchPop();
                break;
            case BoardActionStates.Direction:
                Rexes.StopSoundLoop.Invoke(FallingSound);
                DoState_Direction();
                break;
            case BoardActionStates.DirectionFinish: DoState_DirectionFinish(); break;
            case BoardActionStates.Reshuffle: GotoState(BoardActionStates.Idle, 0); break;
            case BoardActionStates.StepTimeUp: HandleStepTimeUp(); break;
            case BoardActionStates.SwapBegin: DoState_SwapBegin(); break;
            case BoardActionStates.SwapAction: DoState_SwapAction(); break;
            case BoardActionStates.CastMySkillAuto: DoState_CastMySkillAuto(); break;
            case BoardActionStates.UpdateMySkillAuto: DoState_UpdateMySkill(BoardActionStates.CastMySkillAuto); break;
            case BoardActionStates.UpdateMySkill: DoState_UpdateMySkill(BoardActionStates.Idle); break;
            case BoardActionStates.CastDefenderSkill: DoState_CastDefenderSkill(); break;
            case BoardActionStates.UpdateDefenderSkill: DoState_UpdateDefenderSkill(); break;
            case BoardActionStates.MyBuffAttackCheck: DoState_MyBuffAttackCheck(); break;
            case BoardActionStates.MyBuffAttack: DoState_MyBuffAttack(); break;
            case BoardActionStates.MyPieceAttack: DoState_MyPieceAttack(); break;
            case BoardActionStates.DefenderBuffAttack: DoState_DefenderBuffAttack(); break;
            case BoardActionStates.DefenderPieceAttack: DoState_DefenderPieceAttack(); break;
            case BoardActionStates.DefendStickAttack: DoState_DefenderStickAttack(); break;
            case BoardActionStates.GameResult:
                // If the game is won or lost, the check has already set Clear or Lose_Final, which
                // mustn't be overwritten.
                if (!GameResultCheck()) GotoState(BoardActionStates.Idle, 0);
                break;
            case BoardActionStates.DefenderTurn: DefenderTurn(); break;
            case BoardActionStates.Undo: DoState_Undo(); break;
            case BoardActionStates.Lose_Final: HandleLoseFinal(); break;
            case BoardActionStates.Clear: DoState_Clear(); break;
            case BoardActionStates.Win_CreateBonus: DoState_WinCreateBonus(); break;
            case BoardActionStates.Win_Blast: DoState_WinBlast(); break;
            case BoardActionStates.Win_CheckFinal: DoState_WinCheckFinal(); break;
            case BoardActionStates.Win_Final: DoState_WinFinal(); break;
            case BoardActionStates.Replay:
                // Idle has to come before the step, because the step may set a state of its own,
                // such as UpdateMySkill for a skill. Set afterwards, Idle would cancel it.
                GotoState(BoardActionStates.Idle, 0);
                _replayer?.DoNextStep(this);
                break;
        }
    }

    void DoState_OpenDoor()
    {
        Rexes.OpenDoor.Invoke(null);
        Rexes.PlayBGM_Game_Id.Invoke(_playingLevel!.BgmId);
        PlaySound(Sounds.Voice_GameStart);
        RaiseEvent(GuiTypes.LevelDoorOpening);
        GotoState(BoardActionStates.Initialize, 0);
    }

    void DoState_NextStep()
    {
        BoardView.ClearTargetHighLight();
        DoMainDownUpLayerAction(piece => piece.Send_OnNextStep(this));
        _pieceActionDone = false;
        GotoState(BoardActionStates.ActionInit, 0);
    }

    void UpdateIdleWork()
    {
        // Slow ticks stop once there is a result, while the dish hints below go on.
        if (_gameResult == GameResults.None)
        {
            _slowTickTimer -= FrameTime;
            if (_slowTickTimer <= 0)
            {
                _slowTickTimer = 5;
                DoSlowTick();
            }
        }
        _energyTipsTimer -= FrameTime;
        if (_energyTipsTimer <= 0)
        {
            _energyTipsTimer = 3;
            IndicateDish();
        }
        if (_piecePlacers.Count == 0) return;
        // The hints are worked out only after the last placer has finished, so they match the full
        // board and not one that is still changing.
        if (RunActions(_piecePlacers) && _piecePlacers.Count == 0)
        {
            _moveHints.Calculate(this, true, true);
            BoardView.CheckShowStickHint(true);
        }
        UpdateSkillWindow();
    }

    void DoSlowTick()
    {
        // Comes before the check for the finger, so the pieces get their tick during a lesson,
        // too.
        DoMainDownUpLayerAction(piece => piece.Send_OnSlowTick(this));
        // The finger of a lesson already shows what to do.
        if (BoardView.HasFinger) return;
        // The stick hints are only a fallback for when there is no move hint to show. A replay
        // shows neither.
        if (!IsReplaying && !_moveHints.ShowHints(this)) StickHints.ShowHints();
        MyPetList.ShowUseHints();
    }

    void IndicateDish()
    {
        foreach (var piece in _layerMain.FindPieces(static piece => piece.IsEnergyPiece)) piece.PieceView.DishTipsBitMove();
    }

    public void UpdateSkillWindow()
    {
        // Update calls this after running the poppers, so the window is refreshed as soon as the
        // last one is gone, provided the player can move.
        if (_piecePoppers.Count == 0 && CanUserMove()) BoardView.UpdateSkillWindow(true);
    }
}

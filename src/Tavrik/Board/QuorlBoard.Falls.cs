/*
 * ActionInit looks for blasts and matches and chooses between BlastIndicate, MatchPop and
 * MoveDown. MoveDown repeats until nothing slides or fills, and MatchPop until all matches found
 * have popped; if that leaves gaps, ActionInit starts over. Once the board is at rest,
 * FinishSettling picks the next state by _actionPhase. The states share _matches, which
 * FindMatches must have set before MatchPop can pop anything.
 */
namespace Tavrik.Game;

// Pieces fall and match in turns until the board has settled.
partial class QuorlBoard
{
    PieceMatchCollection? _matches;
    /// <summary>
    /// MoveDown runs many times in one step, and this lets the pieces act only in the first of
    /// these runs.
    /// </summary>
    bool _pieceActionDone;
    /// <summary>
    /// The checksum of the board when the current matches were found, and that of a board whose
    /// matches are known to change nothing.
    /// </summary>
    ulong _matchPassStart, _deadMatches;

    void DoState_ActionInit()
    {
        CleanPoppedBlasting();
        FindMatches();
        // Blasts go before matches, and falling comes last, when there is neither.
        if (HasBlasting) GotoState(BoardActionStates.BlastIndicate, 0);
        else if (_matches != null)
        {
            // Matches found in MoveDown or DirectionFinish go to MatchPop without this step.
            EmpowerMatches(_matches);
            GotoState(BoardActionStates.MatchPop, 0);
        }
        else GotoState(BoardActionStates.MoveDown, 0);
    }

    void DoState_MoveDown()
    {
        if (_actionPhase == BoardActionPhase.FirstStep && !_pieceActionDone)
        {
            _pieceActionDone = true;
            DoMainDownUpLayerAction(piece => piece.Send_OnPieceAction(this));
        }
        // The single & is needed: with &&, the rows wouldn't be filled in a pass in which
        // something still slides.
        var isSettled = _directionGroup.DoSlide(this) & _layerMain.FillRow();
        UpdateBasicUI(false);
        if (!isSettled)
        {
            GotoState(BoardActionStates.MoveDown, 0.11f);
            return;
        }
        // Has to come before FindMatches, since the new foods can form matches of their own.
        if (Rules.OptionAutoFillEmpty) FillFoodOnMyArea(false);
        if (FindMatches()) GotoState(BoardActionStates.MatchPop, 0.11f);
        else FinishSettling(0.11f);
    }

    void DoState_MatchPop()
    {
        if (_matches != null)
        {
            // Pops a single match in each run and comes back after a short delay while there are
            // more, so the matches pop one after another.
            PopNextMatch(_matches);
            if (_matches?.HasPop == true)
            {
                GotoState(BoardActionStates.MatchPop, 0.15f);
                return;
            }
            _matches = null;
            CleanPoppedBlasting();
            // These matches have changed nothing, so they are ignored from now on. Otherwise, matches of indestructible
            // pieces would pop forever.
            if (GetChecksum() == _matchPassStart) _deadMatches = _matchPassStart;
            if (HasBlasting)
            {
                GotoState(BoardActionStates.BlastIndicate, 0);
                return;
            }
            // Goes to ActionInit and not straight to MoveDown, so blasts and remaining matches are
            // dealt with before pieces fall into the gaps.
            if (_directionGroup.NeedFill(this) || _layerMain.NeedFillRow())
            {
                GotoState(BoardActionStates.ActionInit, 0.15f);
                return;
            }
        }
        FinishSettling(0.15f);
    }

    void FinishSettling(float delay)
    {
        switch (_actionPhase)
        {
            case BoardActionPhase.Initialize:
                DoMainDownUpLayerAction(piece => piece.Send_OnInitialize(this));
                BoardView.CheckShowStickHint(true);
                GotoState(BoardActionStates.Idle, delay);
                ResetPlayerStepEndTime();
                RaiseEvent(GuiTypes.LevelInitializeStep);
                // The level's script may have changed the board.
                BoardView.CheckShowStickHint(true);
                break;
            // Direction switches the phase to SecondStep, so the next time the board settles, the
            // turn goes on to the attacks and not to Direction again.
            case BoardActionPhase.FirstStep: GotoState(BoardActionStates.Direction, delay); break;
            case BoardActionPhase.SecondStep: GotoState(BoardActionStates.MyBuffAttackCheck, 0); break;
            case BoardActionPhase.Win: GotoState(BoardActionStates.Win_Blast, 0); break;
        }
    }

    /// <summary>Finds the matches on the board. Returns false if there are none, or if popping them has changed nothing before.</summary>
    bool FindMatches()
    {
        _matches = null;
        var found = _layerMain.CalculateMatches();
        if (!found.HasPop) return false;
        // Taken before anything pops, so that DoState_MatchPop can tell whether popping made a
        // difference. On a dead board _matches stays null, and callers treat it as a board without
        // matches.
        _matchPassStart = GetChecksum();
        if (_matchPassStart == _deadMatches) return false;
        _matches = found;
        return true;
    }

    void EmpowerMatches(PieceMatchCollection matches)
    {
        if (Ability.Attack_AdditionalPopPower <= 0) return;
        FindOriginPosition(AttackAbilities.AdditionalPopPower, true);
        matches.MultipleSiblingPop = Ability.Attack_AdditionalPopPower;
    }

    void PopNextMatch(PieceMatchCollection matches)
    {
        var match = matches.PopOneStep(this);
        Indicator.ShowOneStepCombo();
        if (match == null) return;
        // Scored before the combo rises, so the match itself isn't yet part of the combo at that
        // moment.
        ScoreMatch(match);
        IncreaseCombo();
        BoardView.PlaySound_Compo();
    }

    void ScoreMatch(PieceMatch match)
    {
        HandleMatchPopScore(match);
        // With the ability BoardMatchPopStick, a match on the board also pops pieces of its type
        // on the player's stick, if there are any.
        if (match.TypeId == null || !Ability.Attack_BoardMatchPopStick || !StickMain.ContainsTypeId(match.TypeId)) return;
        FindOriginPosition(AttackAbilities.BoardMatchPopStick, true);
        BoardView.Stick.StickPopBackEffect(match);
        StickMain.PopPieceByTypeId(match.TypeId);
    }

    void DoState_Direction()
    {
        var level = _playingLevel!;
        // Set before the early return, because the phase must advance even in levels that neither
        // move nor rotate anything.
        _actionPhase = BoardActionPhase.SecondStep;
        if (!level.DoDirection && level.BoardRotationMode == RotationModes.None)
        {
            GotoState(BoardActionStates.MyBuffAttackCheck, 0);
            return;
        }
        if (level.DoDirection)
        {
            // The upper layer moves along with the main one, while the layer below stays where it
            // is.
            _layerMain.DoDirectionMove(true, HandleDirectionOutOfBound);
            _layerUp.DoDirectionMove(true, HandleDirectionOutOfBound);
            if (Rules.OptionAutoFillEmpty) FillFoodOnMyArea(false);
        }
        if (level.BoardRotationMode != RotationModes.None) DoRotation(level.BoardRotationMode);
        DoMainDownUpLayerAction(piece => piece.Send_OnDirectionAction(this));
        GotoState(BoardActionStates.DirectionFinish, 0.5f);
    }

    void DoState_DirectionFinish()
    {
        // The move may have formed matches or opened gaps. Either sends the board through another
        // round of settling, now in the second phase.
        if (FindMatches()) GotoState(BoardActionStates.MatchPop, 0);
        else if (_layerMain.NeedFillRow()) GotoState(BoardActionStates.MoveDown, 0);
        else GotoState(BoardActionStates.MyBuffAttackCheck, 0);
    }

    public void DoRotation(RotationModes rotate)
    {
        // Only these three layers turn; the direction and area layers keep their places.
        _layerMain.DoRotation(rotate);
        _layerDown.DoRotation(rotate);
        _layerUp.DoRotation(rotate);
    }

    /// <summary>Collects a piece that was pushed off the board, with all layers of its stack.</summary>
    void HandleDirectionOutOfBound(QuorlPiece piece)
    {
        // Each round handles one layer of the stack and creates the next from NextStackPiece: a
        // stack of three is collected as three pieces, and an empty key ends the loop.
        for (QuorlPiece? current = piece; current != null;)
        {
            var position = current.PieceView.GetPosition(true);
            var next = current.Info.NextStackPiece;
            ReplaceLostEnergyPiece(current);
            current.Popped = true;
            // A piece the goal doesn't want still has to disappear, so it shrinks away without
            // being counted.
            if (LevelGoal?.HandleCollect(current) == true) CountCollected();
            else current.PieceView.ScaleInPop(this, true, 0);

            current = string.IsNullOrEmpty(next) ? null : CreatePiece(next);
            if (current != null) BoardView.SetPiecePosition(current, position, true);
        }
        // Checked once after the whole stack, so the goal is judged with all its layers counted.
        CheckGoalAfterCollecting();
    }

    /// <summary>Creates a new dish or rainbow somewhere else if this one leaves the board without a blast.</summary>
    void ReplaceLostEnergyPiece(QuorlPiece piece)
    {
        // The new dish keeps the dish type and TypeId of the lost one. Other pieces are not
        // replaced.
        if (piece.IsRainbow) this.CreatePlacerRainbow(OriginPositionTypes.Stick, PlayerSides.MySide, AreaModes.All, 1, null);
        else if (piece.IsCompondDish)
            this.CreatePlacerDish(OriginPositionTypes.Stick, PlayerSides.MySide,
                AreaModes.All, piece.CompondDishType, piece.TypeId, null, 0);
    }

    void FillFoodOnMyArea(bool animate)
    {
        if (_playingLevel == null) return;
        // The cells are copied first, because filling them changes the result of GetIsFillable
        // during the loop.
        foreach (var cell in FindPositions(GetIsFillable, AreaModes.Attack).ToArray())
        {
            if (animate) this.CreateFoodPlacer(cell.U, cell.V, _rnd, OriginPositionTypes.Step, PlayerSides.MySide, 0.5f)?.Start();
            else _layerMain.CreateRandomPiece(cell.U, cell.V, false, false, SpawnLibraryType.Default)?.PieceView.ScaleEnterEffect(0.3f, 0);
        }
    }
}

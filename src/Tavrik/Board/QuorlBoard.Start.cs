/*
 * Prepares a game, leads it to the first move and clears it again. InitializeBoard creates the
 * layers, the random generator, the recorder or replayer and both decks, then hands over to the
 * state machine by setting OpenDoor. That later calls DoState_Initialize, which places the pieces
 * or turns to the assessment or the defence editor, and DoState_GameStart, which hands out energy
 * and opens play. A board that was used before must go through BoardReset first, as Restart does,
 * because InitializeBoard doesn't clear what the last game left behind.
 */
namespace Tavrik.Game;

partial class QuorlBoard
{
    const string FallingSound = Sounds.Game_PieceInitialize;

    public DateTime GameStartTime { get; private set; }

    /// <summary>
    /// Starts the game that <see cref="GamePlays"/> has set up. Replays rely on the order of the random draws: the last
    /// random value, both pet seeds, the background, then the first foods.
    /// </summary>
    public void InitializeBoard()
    {
        var setup = GamePlays.Setup;
        // Throws for a missing set-up as well as a missing level, before any field of the board
        // has changed.
        var level = setup?.PlayingLevel ?? throw new InvalidOperationException("GamePlays.GameMode.PlayingLevel == null");
        _playingLevel = level;
        // Must be set before InitializeLayer, which hands it to the new layers.
        FillOption = level.FillOption;
        LevelGoal = BoardView.SetupLevelGoal(level);
        InitializeLayer();
        BoardView.HideGoalBar();
        BoardView.HideMyBar();
        MyPetList.UpdateSkillEnergy();
        DefenderPetList.UpdateSkillEnergy();

        // Must be set before the decks are dealt, because DealCards loads the pets with it.
        Seed = setup.Seed;
        _rnd = new(Seed);
        // A game has either a replayer or a recorder. In a replay the recorder stays null, so
        // GetRecordInfo returns null and nothing is recorded twice.
        if (setup.Replay is { } replay) _replayer = new(replay);
        else
        {
            _recorder = new(new()
            {
                Level = level.Key,
                Version = level.GetChallengeLevelVersion(),
                ExInfoEnabled = RecorderExInfoEnabled,
                Seed = Seed,
            });
        }

        LastRandomValue = _rnd.NextInt();
        MyPetList.SetSeed(_rnd.NextInt());
        DefenderPetList.SetSeed(_rnd.NextInt());
        DealCards(DefenderPetList);
        SetupMySide(setup);

        _canUserMoveInternal = true;
        Indicator.HideStickIndicators();
        ShowScene(setup, level);
        ShowPlayer(setup, PlayerSides.MySide);
        ShowPlayer(setup, PlayerSides.DefenderSide);
        // The rest of the start runs from Update: OpenDoor, Initialize, then GameStart, unless an
        // assessment or the defence editor comes in between.
        GotoState(BoardActionStates.OpenDoor, 0.01f);
        StickHints = new(this);
        if (level.DisableAutoStick) SetStickHintEnabled(false);
        var player = TavrikClientGlobal.DataCache;
        if (player.HasAuthority(DevAuthority.PreEntry) || player.HasAuthority(DevAuthority.ModifyCurrency))
            BoardView.ShowDebugLevelText(level.Key);
    }

    void InitializeLayer()
    {
        _layerMain = Make(LayerId.Main, BoardView.LayerMainZ);
        _layerDown = Make(LayerId.Down, BoardView.LayerDownZ);
        _layerUp = Make(LayerId.Up, BoardView.LayerUpZ);
        _layerDirection = Make(LayerId.Direction, BoardView.LayerDirectionZ);
        _layerArea = Make(LayerId.Area, BoardView.LayerAreaZ);

        // The layers share their size, spacing and fill option, and differ only in id and depth.
        BoardLayer Make(LayerId id, float depth) => new(this, id, BoardSizeU, BoardSizeV, BoardSizeVAll, BoardView.PieceSpace)
        {
            CellWidth = BoardView.CellWidth,
            CellHeight = BoardView.CellHeight,
            OffsetX = BoardView.OffsetX,
            OffsetY = BoardView.OffsetY,
            PieceZ = depth,
            MoveDownDuration = 0.5f,
            FillOption = FillOption,
        };
    }

    /// <summary>
    /// Sets up everything that depends on the player's deck: the pets, the number of steps, the step shield and the stick.
    /// </summary>
    void SetupMySide(QuorlGameSetup setup)
    {
        // ReloadMySkills runs this method a second time when the player changes the deck before a
        // battle. It therefore has to set full starting values instead of adding to the present
        // ones.
        Indicator.ResetStartValues();
        DealCards(MyPetList);
        StepRest = StepTotal = setup.StepCount;
        // The cast drops the fraction, so 25 steps give 7.
        FastEnergyModeStartStep = (int)(StepTotal * 0.3f);
        if (setup.StepShieldEnabled) StepShield = setup.StepShield;
        CalculateAbility();
        StickMain.SetupStick(null, null, false, null);
    }

    void DealCards(QuorlPetList pets)
    {
        // The order matters: the old state goes first, then the pets are loaded, and only then do
        // they get their initial energy.
        pets.Reset();
        pets.ReloadAllPets(Seed);
        pets.SetInitialEnergy();
    }

    void ShowScene(QuorlGameSetup setup, LevelInfo level)
    {
        // Drawn in every game, even if it isn't used. A record doesn't contain the background, and its replay has to draw the same numbers.
        var drawn = _rnd.Range(0, 3);
        // Scene ids count from 1 but backgrounds from 0, so scene 3 uses index 2. An id below 1
        // means a random background, with an index from 0 to 2.
        Indicator.UpdateBackground(setup.SceneId < 1 ? drawn : setup.SceneId - 1, level.SceneColorStyle);
        Indicator.SetAutoFillClosed(!level.AutoFillOnTop);
        BoardView.CreateRowLogicEffects();
    }

    static string PlayerTitle(QuorlGameSetup setup, PlayerSides side) =>
        ClientText.GetPlayerTitle.GetTextFormat(TextMarks.Plain(setup.GetDisplayName(side)), setup.GetCharacterLevel(side));

    void ShowPlayer(QuorlGameSetup setup, PlayerSides side)
    {
        var mine = side == PlayerSides.MySide;
        if (setup.ShowDisplayName(side))
        {
            var title = PlayerTitle(setup, side);
            if (mine) BoardView.ShowMyInfoText(title);
            else BoardView.ShowOpponentInfoText(title);
        }
        else if (mine) BoardView.HideMyInfoText();
        else BoardView.HideOpponentInfoText();
    }

    void DoState_Initialize()
    {
        // An assessment takes precedence over the defence editor if a set-up asks for both.
        var setup = GamePlays.Setup;
        if (setup.RequireAssessment)
        {
            // The player looks at the level without the random foods, and the pieces appear
            // without an entrance.
            InitializePiece(false, false);
            _battlePhase = BattlePhase.Assessment;
            LevelGoal?.SetupCounter();
            BoardView.SetupAssessment();
            BoardView.ShowTargetHints(0.5f);
            MyPetList.PreviewAllPets(0.5f);
            DefenderPetList.PreviewAllPets(0.5f);
            RaiseEvent(GuiTypes.LevelStarted);
            // This state has no case in DoCurrentActionState, so the board waits in it until
            // something else sets the next state.
            GotoState(BoardActionStates.BattleAssessment, 0.1f);
        }
        else if (setup.IsDefenseSetup)
        {
            DefenderPetList.PreviewAllPets(0.5f);
            // GotoDefenseSetup returns at once in any state but Idle, so this has to come first.
            GotoState(BoardActionStates.Idle, 0);
            RaiseEvent(GuiTypes.LevelStarted);
            GotoDefenseSetup();
        }
        else
        {
            // The loop goes on until a later state stops it, such as MatchPop, Direction or
            // GameResult, or Idle if it was set with a delay.
            Rexes.PlaySoundLoop.Invoke(FallingSound);
            // A replay skips the entrance. The duration is then 0, and GameStart runs at the next
            // Update that runs a state.
            var duration = InitializePiece(true, !IsReplaying);
            BoardView.HideGoalRewardPreview();
            Indicator.UpdateStickNumVisible(true);
            StickHints.CalculateFood(true);
            LevelGoal?.SetupCounter();
            LevelGoal?.ShowPreview(1.5f);
            RaiseEvent(GuiTypes.LevelStarted);
            GotoState(BoardActionStates.GameStart, duration);
        }
    }

    /// <summary>Places the level's pieces. Returns the time in seconds that they take to appear.</summary>
    float InitializePiece(bool fillFood, bool animate)
    {
        var level = _playingLevel!;
        FillLayers(level);
        SetupDefenseTower();
        // GetMissedGoal needs the number at the start to tell how many towers fell: 3 at the start
        // and 1 left make 2.
        InitialTowerCount = UpgradeTower();
        _layerArea.ClearByTypeId(Rules.DefendAreaPiece);
        UpgradePieces();
        BoardView.UpdateMyBorder();
        if (fillFood) FillFirstFoods();

        var duration = animate ? EnterPieces(level) : 0;
        _directionGroup.Collect(_layerDirection);
        LevelGoal?.SetupCounter();
        CountLimitedPiece();
        RaiseEvent(GuiTypes.LevelPieceInitialized);
        return duration;
    }

    /// <summary>Places all pieces as they are on the level's maps.</summary>
    public void FillLayers(LevelInfo level)
    {
        ArgumentNullException.ThrowIfNull(level);
        _layerArea.FillMapCode(level.LayerArea, false, false);
        _layerDirection.FillMapCode(level.LayerDirection, false, false);
        _layerDown.FillMapCode(level.LayerDown, false, false);
        _layerMain.FillMapCode(level.LayerMain, false, false);
        _layerUp.FillMapCode(level.LayerUP, false, false);
    }

    // In a battle, this happens after the player has looked at the board, in its replay immediately. Both draw the same numbers.
    void FillFirstFoods()
    {
        // A level without random foods draws no numbers here, and DoState_GameStart sends it to
        // Idle instead of MoveDown.
        if (_playingLevel!.FillRandomFood) _layerMain.FillRandom(_playingLevel.LayerMain, true);
    }

    float EnterPieces(LevelInfo level)
    {
        // A plain level has nothing on the Down and Direction layers, so its main pieces can enter
        // at once. Otherwise they wait 1.2 s for the lower layers. In both cases the returned time
        // ends 0.5 s after the Up layer begins to enter: 0.3 + 0.5 = 0.8, and 1.5 + 0.5 = 2.
        var isPlain = level.LayerDown.Length == 0 && level.LayerDirection.Length == 0;
        _layerArea.DelayEnterEffect(0);
        _layerDirection.DelayEnterEffect(0);
        _layerDown.DelayEnterEffect(0);
        _layerMain.DelayEnterEffect(isPlain ? 0 : 1.2f);
        _layerUp.DelayEnterEffect(isPlain ? 0.3f : 1.5f);
        return isPlain ? 0.8f : 2;
    }

    void DoState_GameStart()
    {
        var setup = GamePlays.Setup;
        // Taken here and not in InitializeBoard, so the door and the entrance of the pieces don't
        // count as playing time.
        GameStartTime = LocalTime.UtcNow;
        if (Rules.DefenderInitMaxEnergy) DefenderPetList.MaximunEnergy();
        // The basic amount is given only to a side that also gets energy in each step. The
        // attacker's stored energy from abilities comes on top, without that condition. The
        // defender's maximum energy above doesn't depend on this switch.
        if (!Config.DisableEnergyBall)
        {
            if (Rules.AttackerInitialEnergy > 0 && setup.AttackerEnergyBallEachStep > 0)
                MyPetList.AniFillEnergyBall(Rules.AttackerInitialEnergy, 0.6f);
            MyPetList.AniFillEnergyBall(setup.GetAttackAbilityValue(CharacterAbilities.EnergyBallStorage), 0.6f);
            if (Rules.DefenderInitialEnergy > 0 && setup.DefenderEnergyBallEachStep > 0)
                DefenderPetList.AniFillEnergyBall(Rules.DefenderInitialEnergy, 0.6f);
        }
        MyPetList.UpdatePetStates();
        DefenderPetList.UpdatePetStates();
        // Random foods go through MoveDown before the player's first move. Other levels reach Idle
        // after 0.8 s, and because of this delay the Idle case runs once and stops the falling
        // sound.
        GotoState(_playingLevel!.FillRandomFood ? BoardActionStates.MoveDown : BoardActionStates.Idle, 0.8f);
        ResetPlayerStepEndTime();
        BoardView.ShowGoalBar();
        if (GamePlays.IsAnyBattle) PlaySound(Sounds.Game_Start);
        setup.OnGameStart();
    }

    /// <summary>Turns the board into the editor for the player's own defence.</summary>
    public void GotoDefenseSetup()
    {
        if (_actionState != BoardActionStates.Idle) return;
        // When DoState_Initialize calls this, the set-up is already the right one and the pets are
        // loaded. When it is called from another game, the set-up has to be switched first,
        // because the pets and the title below depend on it.
        if (!GamePlays.Setup.IsDefenseSetup)
        {
            GamePlays.SetupDefenseLanding();
            DefenderPetList.ReloadAllPets(Seed);
            DefenderPetList.PetListView.FadeInFromOtherList(MyPetList.PetListView, null);
            DefenderPetList.PreviewAllPets(0.3f);
            BoardView.ShowOpponentInfoText(PlayerTitle(GamePlays.Setup, PlayerSides.DefenderSide));
            BoardView.HideMyInfoText();
        }
        Indicator.SetSettingButtonVisible(false);
        BoardView.Stick.DisableStick(false, null);
        Indicator.HideStickIndicators();
        Indicator.ShowDefendEditStart();
        // The state machine has no work for this state, so the editor stays open until something
        // else changes the state.
        GotoState(BoardActionStates.DefenseSetup, 0);
        Indicator.UpdateStickNumVisible(false);
        BoardView.ClearMyBorderDisplay();
        BoardView.SetupDefenseSetup();
    }

    /// <summary>Restarts the game with the same set-up, and with a new seed unless the set-up fixes it.</summary>
    public void Restart()
    {
        // Has to come first. Otherwise, the recorder of a finished game could stay next to a new
        // replayer, and Update would return at once because the old game has ended.
        BoardReset();
        InitializeBoard();
        Rexes.SceneEntered.Invoke();
    }

    public void BoardReset()
    {
        _layerMain.Clear();
        _layerDown.Clear();
        _layerUp.Clear();
        _layerDirection.Clear();
        _layerArea.Clear();
        // An answer to the respawn offer may arrive after the reset. HandleLoseFinal compares this
        // number and ignores answers that belong to an earlier game.
        _gameNumber++;
        _canUserMoveInternal = false;
        _gameResult = GameResults.None;
        _isGoalReached = _hasEnded = false;
        _matches = null;
        // Sets the phase, too, which the shorter overload would leave as it was. In None,
        // UpdateState does nothing until InitializeBoard sets OpenDoor.
        GotoState(BoardActionStates.None, BoardActionPhase.Initialize, 0);
        _pieceActionDone = false;
        _deadMatches = 0;
        StickHints = new(this);
        _autoStickEnabled = true;
        _moveHints.Clear();
        // While this list has entries, Update runs them instead of the state, so leftovers would
        // hold up the next game.
        _piecePoppers.Clear();
        _piecePlacers.Clear();
        _blastingRainbowPieces.Clear();
        _blastingDishPieces.Clear();
        BoardView.DestroyRowLogicEffects();
        ClearAreaInfos();
        _directionGroup.Clear();
        _pieceCache.Clear();
        _int2Cache.Clear();
        _tutorialPositions.Clear();
        _highlighted.Clear();
        UnlockDishPosition();
        _recorder = null;
        _replayer = null;
        // Drops switches such as CustomGameWin or SkillDisabled that were set during the last
        // game.
        Config = new();
        _scoreToOpenAttackAreaRow = _permanentDishLength = 0;
        BoardView.ClearStickTouchAiming();
        BoardView.ClearSkillAiming();
        BoardView.ClearMyBorderDisplay();
        IsDebugging = false;
        ResetCounters();
        ResetBattle();
        StickMain.Reset();
        MyBuffList.Clear();
        DefenderBuffList.Clear();
        LastPlacedPiece = null;
        LastRandomValue = 0;
        BoardView.HideLevelGoal();
        BoardView.UpdateScore();
        Indicator.Reset();
    }
}

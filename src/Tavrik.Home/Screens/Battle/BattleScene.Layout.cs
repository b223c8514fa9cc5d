namespace Tavrik.Game;

partial class BattleScene
{
    const float BoardLeft = 50;
    const int NoticeOrder = 56, TipOrder = 88;

    // The distance from the top of the page to the board. In a battle, the board is lower, because the defender's pets are above it.
    readonly float _boardTop = HasPets(PlayerSides.DefenderSide) ? 204 : 164;

    SceneObject _board = null!;

    // Components start in the order in which they were created. The board has to be the last one, because it starts the game.
    protected override void Build()
    {
        var (hasPets, isBattle, isEditor) =
            (HasPets(PlayerSides.MySide), HasPets(PlayerSides.DefenderSide), GamePlays.Setup.IsDefenseSetup);
        var background = Image("Backgrounds/Night").Center();
        _board = new("Board", Object)
        {
            X = Camera.View.Left + BoardLeft / Camera.UnitsPerCell, Y = Camera.View.Top - _boardTop / Camera.UnitsPerCell,
        };
        _board.With(Floor(), Make<EffectActorManager>());
        Object.With(Page("Background", -10, background, hasPets || isEditor ? null : Image("Board/Counter").Bottom()),
            Lights());
        var windows = SceneWindows.Make();

        var goals = (Pieces: Make<LevelGoalPopPieceComponent>(), Towers: Make<LevelGoalTowerComponent>(),
            Boss: Make<LevelGoalBossComponent>(), Free: Make<LevelGoalFreeBattleComponent>());
        goals.Boss.Preview = goals.Towers.Preview = Make<DefeatMonsterPreviewComponent>();
        var (score, best) = (Make<GoalProgressBar>(), Make<ChallengerProgressBar>());
        var rewards = Make<ChallengeRewardPreviewPanel>();
        rewards.Score.Object.Parent!.AddTip(ClientText.Tips_Score);
        var (mine, theirs, debug) = (Label("", 22, Palette.Paper),
            Label("", 22, width: 274, height: 28, align: isEditor ? Align.Center : Align.Left).Outlined(), Label("", 22).Outlined());
        theirs.Wraps = false;
        Object.With(
            Page("Goals", 9, goals.Towers.At(78, 12), goals.Boss.At(78, 12),
                goals.Free.At(78, 12), score.At(56, _boardTop - 25), best.At(100, _boardTop + 402).Hidden(),
                IndicatorComponent.OnPill(Row(0, mine)).Right(56).Top(_boardTop + 398).Hidden(),
                (isEditor ? theirs.Top(640) : theirs.At(82, 102)).Hidden(), debug.Top(858).Hidden(),
                rewards.Top(_boardTop + 304), goals.Boss.Preview.Center(down: -60)),
            // In front of the other signs, because this goal is first shown large in the middle of the page.
            Page("Goal", 11, goals.Pieces.At(78, 12)));

        var stick = Stick();
        var indicator = new SceneObject("Indicator", Object).Add(new IndicatorComponent
        {
            MainBody = _board, ProgressBody = score.Object, BoardTop = _boardTop, PoppingIndicator = Rays(stick),
            Background = background.Object.Add(new RandomSprite("Backgrounds/Night", "Backgrounds/Market", "Backgrounds/Kitchen")),
        });
        var magicItems = Make<GameMagicItemList>().At(276, _boardTop + 434).Hidden();
        // Messages that appear in front of the board for a short time.
        Object.With(Page("Notices", NoticeOrder, Make<StickInfoTips>().Bottom(56),
            Box(PageWidth, PageHeight).Center().Add(new BoardUIComponent { Indicator = indicator, SkillGroup = magicItems }),
            // Above the notice about the last steps, which comes at the same time.
            isBattle ? Make<TurnDialogComponent>().Center(down: -185) : null), Page("Tips", TipOrder, Make<ToolTipComponent>()));
        // Behind the cards, which grow when a pet casts its skill.
        Object.With(Page("MagicItems", GamePetListComponent.Order, magicItems));
        var (pets, buffs) = MySide();
        var (theirPets, theirBuffs, theirStick) = DefenderSide();
        if (hasPets) indicator.MakeRoomForPets();
        if (isBattle)
        {
            indicator.MakeRoomForDefender();
            goals.Towers.Shrink();
            goals.Boss.Shrink();
        }

        Board = _board.Add(new BoardComponent
        {
            Stick = stick, StickDefend = theirStick, StickSiblingEffect = SiblingSparks(),
            Indicator = indicator, EffectTypes = _board.Add<EffectTypeComponent>(),
            MyPetList = pets, DefenderPetList = theirPets, MyBuffList = buffs, DefenderBuffList = theirBuffs,
            LevelGoalPopPiece = goals.Pieces, LevelGoalTower = goals.Towers, LevelGoalBoss = goals.Boss, LevelGoalFreeBattle = goals.Free,
            GoalBar = score, MyBar = best, MyInfoText = mine, OpponentInfoText = theirs, DebugInfoText = debug,
            PieceSpace = new("Pieces", _board), BorderSpace = new("Borders", _board),
            EffectSpace = new("Effects", _board), PopScoreSpace = new("Numbers", _board),
            BoardCenterPosition = Anchor(250, _boardTop + 200), TowerPosition = isBattle ? Anchor(36, 92) : Anchor(145, 68),
            StepPosition = Anchor(_steps), ScoreReducePosition = Anchor(90, _boardTop - 11),
            MyEnergyBallPosition = Anchor(_myEnergy), DefenderEnergyBallPosition = Anchor(_defenderEnergy),
            MySkillCastPosition = Anchor(_myCast), DefenderSkillCastPosition = Anchor(_defenderCast),
            MySkillPositions = [.. _myCards.Take(3).Select(Anchor)], DefenderSkillPositions = [.. _defenderCards.Take(3).Select(Anchor)],
        });
        pets.Board = theirPets.Board = buffs.Board = theirBuffs.Board = stick.Board = theirStick.Board = Board;
        pets.EnergyBall.Board = theirPets.EnergyBall.Board = Board;
        Object.Add(new WinKeeper { Board = Board.BoardMain });
        if (DeveloperMode.IsOn) Object.Add(new GameDebugComponent { Board = Board });
        // Lets the window draw these pictures in advance, while the goal is still shown.
        Theatre.Pictures.Prepare("Effects/", "Pieces/Plate", "Pieces/Dish", "Board/Blast");
        indicator.UndoButton.Clicked += Board.GuiPerformUndo;
        indicator.StepShieldDisplay.AddTip(ClientText.Tips_StepShield);
        var pause = windows.GetWindowComponent<StopWindowComponent>()!;
        indicator.SettingButton.Clicked += pause.SettingWindowShow;
        windows.BackPressed += pause.SettingWindowShow;
    }

    /// <summary>Creates an invisible object at a position on the page, where flights can start or end.</summary>
    SceneObject Anchor(float left, float top) =>
        new("Anchor", _board) { Position = new((left - BoardLeft) / Camera.UnitsPerCell, (_boardTop - top) / Camera.UnitsPerCell, -10) };

    SceneObject? Lights()
    {
        if (!Theatre.IsWatched) return null;
        var lights = new SceneObject("Lights");
        lights.Add(new Emitter(EffectStyles.Lights) { Order = -9 }).Burst(14);
        return lights;
    }

    static SceneObject Floor()
    {
        // Without a size, positions are relative to the upper left corner of the board.
        var floor = Page("Floor", Image("Board/Frame").At(-20, -20));
        floor.Size = default;
        floor.Z = 40;
        for (var cell = 0; cell < 64; cell++) floor.With(Image("Board/Cell").At(cell % 8 * 50, cell / 8 * 50));
        return floor;
    }

    StickComponent Stick()
    {
        // In front of all pieces, because the stick rises through them. Its tip is above this position.
        var stick = new SceneObject("Stick", _board) { Position = new(4, -15, -8.5f) };
        var picture = Image("Board/Stick", 40, 330);
        var light = Image("Pieces/Highlight").Hidden();
        stick.With(InCells("Shaft", new(0, -2.35f, 0.1f), picture));
        _board.With(InCells("Aim", default, light));
        return stick.Add(new StickComponent
        {
            AimLight = light.Object,
            Shape = picture.Object.Add(new RandomSprite("Board/Stick", "Sticks/Iron", "Sticks/Jade", "Sticks/Dragon")),
        });
    }

    /// <summary>Puts an interface picture among the pieces. Its position is in cells, its size in interface units.</summary>
    static SceneObject InCells(string name, Vector3 place, Image picture)
    {
        var holder = new SceneObject(name) { Scale = new(1 / Camera.UnitsPerCell), Position = place };
        holder.Add<Page>();
        return holder.With(picture);
    }

    static SceneObject Rays(StickComponent stick)
    {
        var rays = new SceneObject("Popping", stick.Object) { Position = new(0, -0.6f, 0.3f), Scale = new(0.42f), Active = false };
        new SceneObject("Rays", rays).Add(new Sprite("Effects/Rays"));
        return rays;
    }

    StickSiblingPopEffect SiblingSparks()
    {
        var sparks = new SceneObject("SiblingPop", _board);
        return sparks.Add(new StickSiblingPopEffect
        {
            SiblingEffectUp = Spark(0, 0.3f), SiblingEffectDown = Spark(0, -0.3f),
            SiblingEffectLeft = Spark(-0.3f, 0), SiblingEffectRight = Spark(0.3f, 0),
        });

        Sprite Spark(float x, float y) => new SceneObject("Spark", sparks) { Position = new(x, y, 0) }.Add(new Sprite("Effects/Spark", 4));
    }
}

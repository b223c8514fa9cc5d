/*
 * Builds the scene of a battle and wires its parts together. Build makes the background, the
 * board's object, the goal views, the stick, the indicator and the lists of both sides first,
 * because the BoardComponent takes them as initial values. Once that component exists, the parts
 * that need it get their reference to it, and the buttons are connected. The static helpers each
 * make one self-contained group of objects. Places are given in page units, counted right and
 * down, and are converted wherever an object lives in the world.
 */
using static Stage.Widgets;

namespace Tavrik.Game;

partial class BattleScene
{
    // The board's corner on the page.
    const float BoardLeft = 50, BoardTop = 164;

    // What is made earlier starts earlier: the board is last, since it begins the game.
    protected override void Build()
    {
        PieceShapes.AddTo(Theatre.Templates);
        var background = Image("Backgrounds/Night").Center();
        Object.With(Page("Background", -10, background));
        // The lights are mere decoration, so they are left out when nobody watches.
        if (Theatre.IsWatched) new SceneObject("Lights", Object) { Position = new(0, 0, 50) }.Add(new Emitter(EffectStyles.Lights) { Order = -9 }).Burst(14);

        var board = new SceneObject("Board", Object) { Position = OnBoardPage(BoardLeft, BoardTop) };
        board.With(Floor());
        Object.With(Make<WindowManagerComponent>(), Make<PlainPanels>());

        var goals = (Pieces: Make<LevelGoalPopPieceComponent>(), Towers: Make<LevelGoalTowerComponent>(), Boss: Make<LevelGoalBossComponent>(), Free: Make<LevelGoalFreeBattleComponent>());
        // The boss goal gets its preview here, and the same object is placed on the "Goals" page
        // below, so both refer to one preview.
        goals.Boss.Preview = Make<DefeatMonsterPreviewComponent>();
        var goalBar = Make<GoalProgressBar>();
        var myBar = Make<ChallengerProgressBar>();
        Label Title(float down) => Label("", 22).Outlined().Top(down).Hidden();
        // The first and the last label share one place, 868 units down. All three begin hidden.
        var (mine, theirs, debug) = (Title(868), Title(574), Title(868));
        Object.With(Page("Goals", 9,
            goals.Towers.At(78, 12), goals.Boss.At(78, 12), goals.Free.At(78, 12), goalBar.At(60, 140), myBar.At(100, 866).Hidden(), mine, theirs, debug,
            Make<ChallengeRewardPreviewPanel>().Center(), goals.Boss.Preview.Center(down: -60)));
        // Above the other signs: it begins large in the middle.
        Object.With(Page("Goal", 11, goals.Pieces.At(78, 12)));

        var stick = MakeStick(board);
        // This hangs on the stick's object, so it moves along with the stick. It stays inactive
        // until something switches it on.
        var popping = new SceneObject("Popping", stick.Object) { Position = new(0, -0.6f, 0.3f), Scale = new(0.42f) };
        new SceneObject("Rays", popping).Add(new Sprite("Effects/Rays"));
        popping.Active = false;
        var indicator = new SceneObject("Indicator", Object).Add(new IndicatorComponent
        {
            MainBody = board, ProgressBody = goalBar.Object, PoppingIndicator = popping, Background = background.Object.Add(new RandomSprite("Backgrounds/Night", "Backgrounds/Market", "Backgrounds/Kitchen")),
        });
        var pets = (Mine: Make<GamePetListComponent>(), Theirs: Make<GamePetListComponent>());
        var buffs = (Mine: Make<GameBuffListComponent>(), Theirs: Make<GameBuffListComponent>());
        var sticks = Make<StickDefendComponent>();
        Object.With(pets.Mine, pets.Theirs, buffs.Mine, buffs.Theirs, sticks);
        board.With(MakeEffectActors());

        SceneObject Space(string name) => new(name, board);
        // Turns a place on the page into one relative to the board's corner, with the vertical
        // axis reversed. Anchor(250, 364) lies 250 - 50 = 200 units right of the corner and 164 -
        // 364 = -200 units, thus below it, each divided by the units per cell.
        SceneObject Anchor(float left, float top) => new("Anchor", board) { Position = new((left - BoardLeft) / Camera.UnitsPerCell, (BoardTop - top) / Camera.UnitsPerCell, -10) };
        Board = board.Add(new BoardComponent
        {
            Stick = stick, StickDefend = sticks, StickSiblingEffect = MakeSiblingEffect(board), Indicator = indicator, EffectTypes = board.Add<EffectTypeComponent>(),
            MyPetList = pets.Mine, DefenderPetList = pets.Theirs, MyBuffList = buffs.Mine, DefenderBuffList = buffs.Theirs,
            LevelGoalPopPiece = goals.Pieces, LevelGoalTower = goals.Towers, LevelGoalBoss = goals.Boss, LevelGoalFreeBattle = goals.Free,
            GoalBar = goalBar, MyBar = myBar, MyInfoText = mine, OpponentInfoText = theirs, DebugInfoText = debug,
            PieceSpace = Space("Pieces"), BorderSpace = Space("Borders"), EffectSpace = Space("Effects"), PopScoreSpace = Space("Numbers"),
            BoardCenterPosition = Anchor(250, 364), TowerPosition = Anchor(145, 68), StepPosition = Anchor(429, 68), ScoreReducePosition = Anchor(90, 153),
            MyEnergyBallPosition = Anchor(64, 880), DefenderEnergyBallPosition = Anchor(436, 600), MySkillCastPosition = Anchor(250, 500), DefenderSkillCastPosition = Anchor(250, 300),
            MySkillPositions = [Anchor(64, 657), Anchor(64, 809), Anchor(436, 809)], DefenderSkillPositions = [Anchor(436, 657), Anchor(436, 657), Anchor(436, 657)],
        });
        // These parts were made before the board's component and could not receive it earlier. The
        // assignment has to stay behind the creation of Board, as do the click handlers that use
        // it.
        pets.Mine.Board = pets.Theirs.Board = buffs.Mine.Board = buffs.Theirs.Board = stick.Board = Board;
        indicator.UndoButton.Clicked += Board.GuiPerformUndo;
        // The panels are looked up at the moment of the click and have to be below the scene's
        // object then.
        indicator.SettingButton.Clicked += () => Object.FindBelow<PlainPanels>()!.ShowPause();
    }

    /// <summary>A place of the page, in the world.</summary>
    static Vector3 OnBoardPage(float left, float top) => new(Camera.View.Left + left / Camera.UnitsPerCell, Camera.View.Top - top / Camera.UnitsPerCell, 0);

    /// <summary>
    /// Lays 64 cell pictures over the frame and returns the page, which the caller hangs on the
    /// board.
    /// </summary>
    static SceneObject Floor()
    {
        // Its corner is the board's, while a page lies with its middle in the middle.
        var floor = Page("Floor", 0, Image("Board/Frame").At(-20, -20));
        floor.Size = default;
        // The depth of 40 puts the floor behind the pieces, as the nearer things in this scene
        // have smaller values.
        floor.Position = new(0, 0, 40);
        // Fills the rows from left to right: i = 10 gives column 2 and row 1, so the picture goes
        // to (100, 50).
        for (var i = 0; i < 64; i++) floor.With(Image("Board/Cell").At(i % 8 * 50, i / 8 * 50));
        return floor;
    }

    /// <summary>
    /// Makes the stick's holder with the picture on it, and a separate light for aiming that the
    /// StickComponent controls.
    /// </summary>
    static StickComponent MakeStick(SceneObject board)
    {
        // Nearer than every layer of pieces, since it rises through them.
        var holder = new SceneObject("Stick", board) { Position = new(4, -15, -8.5f) };
        var picture = Image("Board/Stick", 40, 330);
        // The picture is measured in page units, so this scale brings it down to the cells in
        // which the board is measured.
        var shaft = new SceneObject("Shaft", holder) { Scale = new(1 / Camera.UnitsPerCell), Position = new(0, -2.35f, 0.1f) };
        shaft.Add<Page>();
        shaft.With(picture);
        var light = Image("Pieces/Highlight").Hidden();
        // The light hangs on the board and not on the holder, so it doesn't move when the stick
        // does.
        var lit = new SceneObject("Aim", board) { Scale = new(1 / Camera.UnitsPerCell) };
        lit.Add<Page>();
        lit.With(light);
        return holder.Add(new StickComponent { AimLight = light.Object, Shape = picture.Object.Add(new RandomSprite("Board/Stick", "Sticks/Iron", "Sticks/Jade", "Sticks/Dragon")) });
    }

    /// <summary>
    /// Makes four sparks, each 0.3 from the middle of one holder. The set is made once and used
    /// again: ShowStickSiblingPopEffect moves the holder to a cell before it plays.
    /// </summary>
    static StickSiblingPopEffect MakeSiblingEffect(SceneObject board)
    {
        var holder = new SceneObject("SiblingPop", board);
        Sprite Spark(float x, float y) => new SceneObject("Spark", holder) { Position = new(x, y, 0) }.Add(new Sprite("Effects/Spark", 4));
        return holder.Add(new StickSiblingPopEffect
        {
            SiblingEffectUp = Spark(0, 0.3f), SiblingEffectDown = Spark(0, -0.3f), SiblingEffectLeft = Spark(-0.3f, 0), SiblingEffectRight = Spark(0.3f, 0),
        });
    }

    static EffectActorManager MakeEffectActors()
    {
        var manager = Make<EffectActorManager>();
        // The library is added to the manager's own object, so it lives as long as the manager
        // does.
        manager.PrefabLibraries = [manager.Object.Add(EffectLibrary.Create())];
        return manager;
    }
}

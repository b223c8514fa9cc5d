namespace Tavrik.Game;

/// <summary>
/// The view of the board. It creates the board's model and updates it in each step. The model calls the view directly
/// to show things. The position of the view's object is the upper left corner of the board, and a cell is 1 unit wide.
/// </summary>
public sealed partial class BoardComponent : VuzBehaviour
{
    public const float PieceOffsetX = 0.5f, PieceOffsetY = -0.5f;

    public BoardComponent() => BoardMain = new(this);

    public QuorlBoard BoardMain { get; }
    public QuorlStick StickMain => Stick.StickMain;
    public QuorlPetList MyPetListMain => MyPetList.PetListMain;
    public QuorlPetList DefenderPetListMain => DefenderPetList.PetListMain;
    public QuorlBuffList MyBuffListMain => MyBuffList.BuffListMain;
    public QuorlBuffList DefenderBuffListMain => DefenderBuffList.BuffListMain;
    public WindowManagerComponent WindowManager { get; private set; } = null!;

    public float CellWidth { get; set; } = 1;
    public float CellHeight { get; set; } = 1;
    public float OffsetX { get; set; }

    /// <summary>Corrects the rounding of <see cref="BoardLayer.GetV"/>, which would otherwise return the row below.</summary>
    public float OffsetY { get; set; } = -1;
    public int BoardSizeU { get; set; } = 8;
    public int BoardSizeV { get; set; } = 8;

    // A smaller depth is nearer.
    public float LayerUpZ { get; set; } = -6;
    public float LayerMainZ { get; set; } = -3;
    public float LayerDownZ { get; set; } = 3;
    public float LayerDirectionZ { get; set; } = 4;
    public float LayerAreaZ { get; set; } = 4;

    /// <summary>Nothing sets or reads this key. The level that is being played is in <see cref="QuorlBoard.PlayingLevelKey"/>.</summary>
    public string? CurrentLevelKey { get; set; }

    public required StickComponent Stick { get; init; }
    public required StickDefendComponent StickDefend { get; init; }
    public required StickSiblingPopEffect StickSiblingEffect { get; init; }
    public required GamePetListComponent MyPetList { get; init; }
    public required GamePetListComponent DefenderPetList { get; init; }
    public required GameBuffListComponent MyBuffList { get; init; }
    public required GameBuffListComponent DefenderBuffList { get; init; }
    public required IndicatorComponent Indicator { get; init; }
    public required EffectTypeComponent EffectTypes { get; init; }

    /// <summary>Parent of the pieces of all layers.</summary>
    public required SceneObject PieceSpace { get; init; }
    public required SceneObject BorderSpace { get; init; }
    public required SceneObject EffectSpace { get; init; }
    public required SceneObject PopScoreSpace { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        Provide(BoardMain);
        WindowManager = Get<WindowManagerComponent>() ?? throw new InvalidOperationException("The scene has no window manager.");
        UpdateTimeFactor();
        Listeners += Rexes.TimeScale.AsVuzListener().Subscribe(_ => UpdateTimeFactor());
        SetSides();
        Indicator.Initialize();
        StickMain.Initialize();
        HideLevelGoal();
        DebugInfoText.Active = false;
        BoardMain.InitializeBoard();
        if (BoardMain.PlayingLevel?.DoDirection == true && Theatre.IsWatched) Object.Add(new BoardDirectionMove());
        Listeners += Rexes.TutorialHoldOn.AddActionListener(seconds =>
            BoardMain.CreatePopperTimer(OriginPositionTypes.Stick, PlayerSides.MySide, seconds, null));
        Rexes.SceneEntered.Invoke();
        Rexes.TimeScale.Value = 1;
        Indicator.SetReplaySpeedButtonEnabled(GamePlays.IsReplaying);
    }

    protected override void OnUpdate()
    {
        BoardMain.Update();
        UpdatePace();
    }

    protected override void OnDestroy()
    {
        Rexes.TimeScale.Value = 1;
        Theatre.TimeFactor = 1;
        base.OnDestroy();
    }

    void SetSides()
    {
        MyPetList.Side = MyPetListMain.Side = MyBuffList.Side = MyBuffListMain.Side = PlayerSides.MySide;
        DefenderPetList.Side = DefenderPetListMain.Side = DefenderBuffList.Side = DefenderBuffListMain.Side = PlayerSides.DefenderSide;
    }

    public void GuiPerformUndo()
    {
        if (BoardMain.CanUserMove()) BoardMain.PerformUndo();
    }
}

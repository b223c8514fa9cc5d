namespace Tavrik.Game;

/// <summary>The board of a game: its layers, its counters and the rules that connect them. It lives as long as its scene.</summary>
public sealed partial class QuorlBoard
{
    const float FrameTime = Theatre.StepTime;

    readonly DirectionGroup _directionGroup = new();
    readonly PieceMoveHintCollection _moveHints = new();
    readonly List<QuorlPiece> _pieceCache = [];
    readonly List<Int2> _int2Cache = [];

    LevelInfo? _playingLevel;
    BoardLayer _layerMain = null!, _layerDown = null!, _layerUp = null!, _layerDirection = null!, _layerArea = null!;
    SeededRandom _rnd = new(0);
    GameRecorder? _recorder;
    GameReplayer? _replayer;
    bool _canUserMoveInternal;
    bool _autoStickEnabled = true;
    int _scoreToOpenAttackAreaRow;
    int _permanentDishLength;

    public QuorlBoard(BoardComponent boardComponent)
    {
        ArgumentNullException.ThrowIfNull(boardComponent);
        BoardView = boardComponent;
        StickHints = new(this);
        MyAttackablePieceList = new(this, PlayerSides.MySide);
        DefenderAttackablePieceList = new(this, PlayerSides.DefenderSide);
    }

    /// <summary>Whether records contain all details, so that replays can check them.</summary>
    public static bool RecorderExInfoEnabled { get; set; }

    public BoardComponent BoardView { get; }
    public int BoardSizeU => BoardView.BoardSizeU;
    public int BoardSizeV => BoardView.BoardSizeV;
    public int BoardSizeVAll => BoardSizeV;

    /// <summary>The row in which the stick enters the board.</summary>
    public int StickInitialV => BoardSizeV - 1;
    public BoardFillOption FillOption { get; private set; } = BoardFillOption.PushDown;

    public LevelInfo? PlayingLevel => _playingLevel;
    public string? PlayingLevelKey => _playingLevel?.Key;
    public ILevelGoal? LevelGoal { get; private set; }

    // The layers are null until the first game starts.
    public BoardLayer LayerMain => _layerMain;
    public BoardLayer LayerDown => _layerDown;
    public BoardLayer LayerUp => _layerUp;
    public BoardLayer LayerDirection => _layerDirection;
    public BoardLayer LayerArea => _layerArea;
    public DirectionGroup DirectionLines => _directionGroup;

    public QuorlStick StickMain => BoardView.StickMain;
    public QuorlPetList MyPetList => BoardView.MyPetListMain;
    public QuorlPetList DefenderPetList => BoardView.DefenderPetListMain;
    public QuorlBuffList MyBuffList => BoardView.MyBuffListMain;
    public QuorlBuffList DefenderBuffList => BoardView.DefenderBuffListMain;
    public QuorlAttackablePieceList MyAttackablePieceList { get; }
    public QuorlAttackablePieceList DefenderAttackablePieceList { get; }

    /// <summary>The source of all random numbers that affect the game. Each step sets a new seed from it.</summary>
    public SeededRandom Random => _rnd;
    public int Seed { get; private set; }
    public int LastRandomValue { get; private set; }

    public GameRecorder? Record => _recorder;
    public GameReplayer? Replayer => _replayer;
    public bool IsRecording => _recorder != null;
    public bool IsReplaying => _replayer != null;

    public StickHintCollection StickHints { get; private set; }
    public SmartPieceShuffler Shuffler { get; } = new();
    public QuorlBoardConfig Config { get; private set; } = new();
    public bool AutoStickEnabled => _autoStickEnabled && Rules.AutoStickEnabled;
    public QuorlPiece? LastPlacedPiece { get; set; }

    /// <summary>The number of the game on this board. Callbacks compare it, so that those of an earlier game do nothing.</summary>
    public int GameNumber => _gameNumber;

    /// <summary>The automatic player, or null.</summary>
    public AiRunner? Ai { get; set; }

    /// <summary>Whether developer tools have changed this game.</summary>
    public bool IsDebugging { get; set; }

    static GameConfigInfo Rules => GameConfigInfo.Default;
    static GamePlayAbility Ability => GamePlays.Ability;
    IndicatorComponent Indicator => BoardView.Indicator;

    public BoardLayer? GetLayer(LayerId id) => id switch
    {
        LayerId.Main => _layerMain,
        LayerId.Down => _layerDown,
        LayerId.Up => _layerUp,
        LayerId.Direction => _layerDirection,
        LayerId.Area => _layerArea,
        _ => null,
    };

    public QuorlPetList GetPetList(PlayerSides side) => side == PlayerSides.MySide ? MyPetList : DefenderPetList;
    public QuorlPetList GetSkillList(PlayerSides side) => GetPetList(side);
    public QuorlBuffList GetBuffList(PlayerSides side) => side == PlayerSides.MySide ? MyBuffList : DefenderBuffList;

    /// <summary>Calls an action with every piece of the Main layer, then of the Down layer, then of the Up layer.</summary>
    public void DoMainDownUpLayerAction(Action<QuorlPiece> action)
    {
        _layerMain.DoPiecesAction(action);
        _layerDown.DoPiecesAction(action);
        _layerUp.DoPiecesAction(action);
    }

    static void RaiseEvent(string key) => Rexes.DoControllerEvent.Invoke(key);
    static void RaiseEvent(string key, object value) => Rexes.DoControllerAction.Invoke(new(key, value));
    static void PlaySound(string key) => Rexes.PlaySound.Invoke(key);
}

namespace Tavrik.Game;

/// <summary>The board of one game and its rules.</summary>
public sealed partial class QuorlBoard
{
    public QuorlBoard(BoardComponent boardComponent) => throw new NotImplementedException();
    public const float PieceOffsetX = 0.5f, PieceOffsetY = -0.5f;
    public static bool RecorderExInfoEnabled { get; set; }
    public BoardComponent BoardView => throw new NotImplementedException();
    public int BoardSizeU => throw new NotImplementedException();
    public int BoardSizeV => throw new NotImplementedException();
    public int BoardSizeVAll => throw new NotImplementedException();
    public int Seed => throw new NotImplementedException();
    public int InitialTowerCount { get; set; }
    public int StickInitialV { get; set; }
    public BoardFillOption FillOption { get; set; }
    public SeededRandom Random => throw new NotImplementedException();
    public BoardActionStates ActionState => throw new NotImplementedException();
    public BoardActionPhase ActionPhase => throw new NotImplementedException();
    public GameResults GameResult => throw new NotImplementedException();
    public LevelInfo? PlayingLevel => throw new NotImplementedException();
    public string? PlayingLevelKey => throw new NotImplementedException();
    public BoardLayer LayerMain => throw new NotImplementedException();
    public BoardLayer LayerDown => throw new NotImplementedException();
    public BoardLayer LayerUp => throw new NotImplementedException();
    public BoardLayer LayerDirection => throw new NotImplementedException();
    public BoardLayer LayerArea => throw new NotImplementedException();
    public BoardLayer? GetLayer(LayerId id) => throw new NotImplementedException();
    public DirectionGroup DirectionLines => throw new NotImplementedException();
    public QuorlStick StickMain => throw new NotImplementedException();
    public QuorlPetList MyPetList => throw new NotImplementedException();
    public QuorlPetList DefenderPetList => throw new NotImplementedException();
    public QuorlBuffList MyBuffList => throw new NotImplementedException();
    public QuorlBuffList DefenderBuffList => throw new NotImplementedException();
    public QuorlPetList GetPetList(PlayerSides side) => throw new NotImplementedException();
    public QuorlPetList GetSkillList(PlayerSides side) => throw new NotImplementedException();
    public QuorlBuffList GetBuffList(PlayerSides side) => throw new NotImplementedException();
    public GameRecorder? Record => throw new NotImplementedException();
    public GameReplayer? Replayer => throw new NotImplementedException();
    public bool IsReplaying => throw new NotImplementedException();
    public bool IsRecording => throw new NotImplementedException();
    public bool IsAreaPieceMoving => throw new NotImplementedException();
    public bool HasTutorialFocusingPieces => throw new NotImplementedException();
    public bool AutoStickEnabled => throw new NotImplementedException();
    public StickHintCollection StickHints => throw new NotImplementedException();
    public QuorlBoardConfig Config => throw new NotImplementedException();
    public ILevelGoal? LevelGoal { get; set; }
    public bool IsDebugging { get; set; }
    public bool MyStickAttackTwiceFlag { get; set; }
    public bool DefenderStickAttackTwiceFlag { get; set; }
    public int StepTotal { get; set; }
    public int StepRest { get; set; }
    public int StepUsed { get; set; }
    public int StepBonus { get; set; }
    public int StepShield { get; set; }
    public int FastEnergyModeStartStep { get; set; }
    public int TotalCombo { get; set; }
    public int MaxTotalCombo { get; set; }
    public int LastRandomValue { get; set; }
    public int LimitedPieceCount { get; set; }
    public int LimitedPieceStep { get; set; }
    public float Score { get; set; }
    public float ScoreFromDefender { get; set; }
    public float TotalScore => throw new NotImplementedException();
    public LevelStats StatsRound => throw new NotImplementedException();
    public LevelStats StatsLevel => throw new NotImplementedException();
    public QuorlPiece? LastPlacedPiece { get; set; }
    public Int2? TutorialLockedDishPosition => throw new NotImplementedException();
    public QuorlAttackablePieceList MyAttackablePieceList => throw new NotImplementedException();
    public QuorlAttackablePieceList DefenderAttackablePieceList => throw new NotImplementedException();
    public void InitializeBoard() => throw new NotImplementedException();
    public void BoardReset() => throw new NotImplementedException();
    public void Restart() => throw new NotImplementedException();
    public void CalculateAbility() => throw new NotImplementedException();
    public void SetupDefenseTower() => throw new NotImplementedException();
    public void UpgradePieces() => throw new NotImplementedException();
    public void CountLimitedPiece() => throw new NotImplementedException();
    public void GotoDefenseSetup() => throw new NotImplementedException();
    public void UpdateBasicUI(bool ani) => throw new NotImplementedException();
    public int UpgradeTower() => throw new NotImplementedException();
    public bool GetCanDefenseEdit(int u, int v) => throw new NotImplementedException();
}

using Tavrik.Model;

namespace Tavrik.Data;

/// <summary>A level: its map, its new pieces and its goal.</summary>
public sealed partial class LevelInfo : ConfigRecord
{
    public string Key = "";

    /// <summary>A note for developers.</summary>
    public string Remark = "";

    /// <summary>The background, from 1; 0 picks one by chance.</summary>
    public int SceneId;
    public SceneColorMode SceneColorStyle = SceneColorMode.Normal;
    public int BgmId;
    public LevelIconType Icon = LevelIconType.Normal;

    /// <summary>The spawn libraries: new pieces come from the first, spawn points may name another.</summary>
    public PieceSetup[] Pieces = [];
    public PieceSetup[] PiecesA = [];
    public PieceSetup[] PiecesB = [];
    public PieceSetup[] PiecesC = [];
    public PieceSetup[] PiecesD = [];

    /// <summary>The wraps of new pieces, with their probability in percent.</summary>
    public PieceWrapType WrapType = PieceWrapType.None;
    public int WrapRate;

    /// <summary>A kind whose number in a game is limited, with the minimum of steps between two of them.</summary>
    public string LimitedPiece = "";
    public int LimitedPieceCount;
    public int LimitedPieceStepSpan;

    /// <summary>The library in whose place it may come; none means any.</summary>
    public SpawnLibraryType LimitedPieceSpawn = SpawnLibraryType.None;
    public PieceUpgradeInfo[] PieceUpgrades = [];
    public int UserStepLimit = 10;
    public LevelWinCondition? WinCondition;

    /// <summary>The maps of the five layers: 64 codes each, row by row from the top.</summary>
    public string LayerMain = "";
    public string LayerDown = "";
    public string LayerUP = "";
    public string LayerDirection = "";
    public string LayerArea = "";

    /// <summary>Free cells of the main layer start with food.</summary>
    public bool FillRandomFood = true;
    public BoardFillOption FillOption = BoardFillOption.SlideDown;
    public bool AutoFillOnTop = true;

    /// <summary>Whether chains and sliders move.</summary>
    public bool DoDirection;
    public bool DisableAutoStick;
    public RotationModes BoardRotationMode = RotationModes.None;
    public RowLogicTypes Row1 = RowLogicTypes.None;
    public RowLogicTypes Row2 = RowLogicTypes.None;
    public RowLogicTypes Row3 = RowLogicTypes.None;
    public RowLogicTypes Row4 = RowLogicTypes.None;
    public RowLogicTypes Row5 = RowLogicTypes.None;
    public RowLogicTypes Row6 = RowLogicTypes.None;
    public RowLogicTypes Row7 = RowLogicTypes.None;
    public RowLogicTypes Row8 = RowLogicTypes.None;
    public int WinSilverAdd;
    public int WinGoldAdd;
    public int WinVitalityAdd;
    public int WinStarOne;
    public int WinStarTwo;
    public int WinStarThree;

    public PieceInfo? LimitedPiece_Object => PieceInfoManager.Global.GetInfo(LimitedPiece);

    /// <summary>What the wind or a row's size does to the pieces in it.</summary>
    public RowLogicTypes GetRowLogic(int row) => row switch
    {
        0 => Row1,
        1 => Row2,
        2 => Row3,
        3 => Row4,
        4 => Row5,
        5 => Row6,
        6 => Row7,
        7 => Row8,
        _ => RowLogicTypes.None,
    };

    public int GetChallengeLevelVersion() => DataStorage.GetObject<LevelChallengeInfo>(Key)?.Version ?? 0;
}

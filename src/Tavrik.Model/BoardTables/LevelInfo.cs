using Tavrik.Model;

namespace Tavrik.Data;

/// <summary>A level: its map, its new pieces and its goal.</summary>
public sealed partial class LevelInfo : ConfigRecord
{
    public string Key = "";

    /// <summary>A note for developers.</summary>
    public string Remark = "";

    /// <summary>The number of the background, starting at 1. 0 stands for a random one.</summary>
    public int SceneId;
    public SceneColorMode SceneColorStyle = SceneColorMode.Normal;
    public int BgmId;
    public LevelIconType Icon = LevelIconType.Normal;

    /// <summary>The library from which new pieces come. Spawn points can use one of the next four instead.</summary>
    public PieceSetup[] Pieces = [];
    public PieceSetup[] PiecesA = [];
    public PieceSetup[] PiecesB = [];
    public PieceSetup[] PiecesC = [];
    public PieceSetup[] PiecesD = [];

    /// <summary>The wrap of new pieces, and its probability in percent.</summary>
    public PieceWrapType WrapType = PieceWrapType.None;
    public int WrapRate;

    /// <summary>A kind whose number on the board is limited, with the minimum number of steps between two new ones.</summary>
    public string LimitedPiece = "";
    public int LimitedPieceCount;
    public int LimitedPieceStepSpan;

    /// <summary>The library whose pieces it can replace. None stands for any library.</summary>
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

    /// <summary>Whether free cells of the Main layer contain food at the start.</summary>
    public bool FillRandomFood = true;
    public BoardFillOption FillOption = BoardFillOption.SlideDown;
    public bool AutoFillOnTop = true;

    /// <summary>Whether belts move the pieces on them.</summary>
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

    /// <summary>Returns the effect of a row on its pieces: wind, or a change of their size.</summary>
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

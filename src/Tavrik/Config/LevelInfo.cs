/*
 * Describes one level as plain data: look, weighted piece sets, layers as text, fill and row
 * rules, goal and rewards. The properties are independent, so related ones, such as the
 * LimitedPiece group, have to be filled together. The goal is a separate object whose runtime type
 * says what kind it is, and the piece sets and upgrades are arrays of small records that name
 * their piece by key.
 */
namespace Tavrik.Data;

/// <summary>A level: its map, its foods, its goal.</summary>
public sealed partial class LevelInfo
{
    public string Key { get; set; } = "";
    public string Remark { get; set; } = "";
    public int SceneId { get; set; }
    public SceneColorMode SceneColorStyle { get; set; } = SceneColorMode.Normal;
    public int BgmId { get; set; }
    public LevelIconType Icon { get; set; } = LevelIconType.Normal;
    /// <summary>
    /// One of five separate sets, with PiecesA to PiecesD. A PieceSetup starts with a Rate of 100,
    /// so entries that leave it out weigh the same; one with 300 weighs three times as much as such
    /// an entry.
    /// </summary>
    public PieceSetup[] Pieces { get; set; } = [];
    public PieceSetup[] PiecesA { get; set; } = [];
    public PieceSetup[] PiecesB { get; set; } = [];
    public PieceSetup[] PiecesC { get; set; } = [];
    public PieceSetup[] PiecesD { get; set; } = [];
    public PieceWrapType WrapType { get; set; } = PieceWrapType.None;
    public int WrapRate { get; set; }
    public string LimitedPiece { get; set; } = "";
    public int LimitedPieceCount { get; set; }
    public int LimitedPieceStepSpan { get; set; }
    public SpawnLibraryType LimitedPieceSpawn { get; set; } = SpawnLibraryType.None;
    public PieceUpgradeInfo[] PieceUpgrades { get; set; } = [];
    public int UserStepLimit { get; set; } = 10;
    /// <summary>
    /// Null until a level assigns it, so readers need a null check before they test for the
    /// concrete condition class.
    /// </summary>
    public LevelWinCondition? WinCondition { get; set; }
    public string LayerMain { get; set; } = "";
    public string LayerDown { get; set; } = "";
    public string LayerUP { get; set; } = "";
    public string LayerDirection { get; set; } = "";
    public string LayerArea { get; set; } = "";
    /// <summary>
    /// Starts at true, as AutoFillOnTop does, while the other bools of a level start at false; a
    /// level without random food has to say so.
    /// </summary>
    public bool FillRandomFood { get; set; } = true;
    public BoardFillOption FillOption { get; set; } = BoardFillOption.SlideDown;
    public bool AutoFillOnTop { get; set; } = true;
    public bool DoDirection { get; set; }
    /// <summary>
    /// Its sense is opposite to AutoStickEnabled in GameConfigInfo: both start at false, which
    /// there means not enabled and here not disabled.
    /// </summary>
    public bool DisableAutoStick { get; set; }
    public RotationModes BoardRotationMode { get; set; } = RotationModes.None;
    /// <summary>
    /// The rows are eight named properties and not an array, so a ninth would need a property of
    /// its own.
    /// </summary>
    public RowLogicTypes Row1 { get; set; } = RowLogicTypes.None;
    public RowLogicTypes Row2 { get; set; } = RowLogicTypes.None;
    public RowLogicTypes Row3 { get; set; } = RowLogicTypes.None;
    public RowLogicTypes Row4 { get; set; } = RowLogicTypes.None;
    public RowLogicTypes Row5 { get; set; } = RowLogicTypes.None;
    public RowLogicTypes Row6 { get; set; } = RowLogicTypes.None;
    public RowLogicTypes Row7 { get; set; } = RowLogicTypes.None;
    public RowLogicTypes Row8 { get; set; } = RowLogicTypes.None;
    public int WinSilverAdd { get; set; }
    public int WinGoldAdd { get; set; }
    public int WinVitalityAdd { get; set; }
    /// <summary>
    /// The three star values start at 0, and nothing here enforces an order among them.
    /// </summary>
    public int WinStarOne { get; set; }
    public int WinStarTwo { get; set; }
    public int WinStarThree { get; set; }
    public PieceInfo? LimitedPiece_Object => throw new NotImplementedException();
    public PieceInfo? GetRandomPieceInfo(SpawnLibraryType type, SeededRandom random) => throw new NotImplementedException();
    public string? GetRandomPieceTypeId(SpawnLibraryType type, SeededRandom random) => throw new NotImplementedException();
    public PieceInfo? GetRandomPieceInfo(SpawnLibraryType type, SeededRandom random, bool mustFood, string? except, int retryCount) => throw new NotImplementedException();
    public string? GetRandomPieceTypeId(SpawnLibraryType type, SeededRandom random, bool mustFood, string? except, int retryCount) => throw new NotImplementedException();
    public PieceInfo? GetPieceInfo(SpawnLibraryType type, int index) => throw new NotImplementedException();
    public IEnumerable<PieceInfo> GetPieceInfos(SpawnLibraryType type) => throw new NotImplementedException();
    public PieceWrapType GetRandomPieceWrapType(SeededRandom random) => throw new NotImplementedException();
    public RowLogicTypes GetRowLogic(int row) => throw new NotImplementedException();
    public int GetChallengeLevelVersion() => throw new NotImplementedException();
}

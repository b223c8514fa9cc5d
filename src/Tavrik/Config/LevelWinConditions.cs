/*
 * Models a level's goal as a family of classes under an empty interface, so code that holds a
 * LevelWinCondition has to test its runtime type to reach any data. Battle and FreeBattle add no
 * data: the type alone is the goal.
 */
namespace Tavrik.Data;

/// <summary>What a level asks for.</summary>
public interface LevelWinCondition;

public abstract class LevelWinConditionBase : LevelWinCondition;

public partial class LevelWinCondition_Battle : LevelWinConditionBase;

public partial class LevelWinCondition_FreeBattle : LevelWinConditionBase;

public partial class LevelWinCondition_DefeatBoss : LevelWinConditionBase
{
    public string[] Pieces { get; set; } = [];
    public int Count { get; set; }
}

public partial class LevelWinCondition_PopPiece : LevelWinConditionBase
{
    /// <summary>
    /// Each entry has its own Count, whereas DefeatBoss has a single Count beside all its pieces.
    /// </summary>
    public PopPieceCondition[] Pieces { get; set; } = [];
}

public partial class PopPieceCondition
{
    public string Piece { get; set; } = "";
    public int Count { get; set; }
    public SizerTypes Sizer { get; set; }
    public PieceInfo? Piece_Object => throw new NotImplementedException();
}

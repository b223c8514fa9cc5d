namespace Tavrik.Data;

/// <summary>The goal of a level.</summary>
public interface LevelWinCondition;

public abstract class LevelWinConditionBase : ConfigRecord, LevelWinCondition;

/// <summary>Pop a number of pieces of each kind.</summary>
public sealed class LevelWinCondition_PopPiece : LevelWinConditionBase
{
    /// <summary>Only the first four count.</summary>
    public PopPieceCondition[] Pieces = [];
}

/// <summary>Defeat a number of bosses of these kinds.</summary>
public sealed class LevelWinCondition_DefeatBoss : LevelWinConditionBase
{
    public string[] Pieces = [];
    public int Count;

    public int Pieces_Count => Pieces.Length;
    public PieceInfo? GetPieces_Object(int index) => PieceInfoManager.Global.GetInfoAt(Pieces, index);
}

/// <summary>Tear down every battle tower.</summary>
public sealed class LevelWinCondition_Battle : LevelWinConditionBase;

/// <summary>Score as much as the steps allow.</summary>
public sealed class LevelWinCondition_FreeBattle : LevelWinConditionBase;

public sealed class PopPieceCondition : ConfigRecord
{
    public string Piece = "";
    public int Count;

    /// <summary>The size that counts. None stands for any size.</summary>
    public SizerTypes Sizer;

    public PieceInfo? Piece_Object => PieceInfoManager.Global.GetInfo(Piece);
}

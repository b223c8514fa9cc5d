namespace Tavrik.Data;

/// <summary>The same piece in growing thickness, the thinnest first. Each hit turns a piece into the next thinner one.</summary>
public sealed class PieceGroup : ConfigRecord
{
    public string Key = "";
    public string[] Pieces = [];

    /// <summary>Whether all members count as the first one, in goals for example.</summary>
    public bool FirstIsPrimary = true;

    public int Pieces_Count => Pieces.Length;
    public PieceInfo? GetPieces_Object(int index) => PieceInfoManager.Global.GetInfoAt(Pieces, index);

    public string? PrimaryKey => Pieces.GetArrayItemSafe(0);

    /// <summary>Returns the member with the given thickness, counted from 1, or null if there is none.</summary>
    public string? GetPieceKey(int stack) => Pieces.GetArrayItemSafe(stack - 1);

    /// <summary>Returns the member with the given thickness, or with the nearest one that exists.</summary>
    public string? GetPieceKeyMinMax(int stack) => Pieces.GetArrayItemMinMax(stack - 1);

    /// <summary>Sets the group and the thickness of all members.</summary>
    internal void CreatePieceCache()
    {
        for (var i = 0; i < Pieces.Length; i++)
            if (PieceInfoManager.Global.GetInfo(Pieces[i]) is { } piece) (piece.Group, piece.StackNum) = (this, i + 1);
    }
}

/// <summary>A kind in a spawn library, with its weight.</summary>
public sealed class PieceSetup : ConfigRecord
{
    public string Piece = "";
    public int Rate = 100;

    public PieceInfo? Piece_Object => PieceInfoManager.Global.GetInfo(Piece);
}

/// <summary>Makes all pieces of a kind thicker when the game starts.</summary>
public sealed class PieceUpgradeInfo : ConfigRecord
{
    public string Piece = "";
    public int Count;

    public PieceInfo? Piece_Object => PieceInfoManager.Global.GetInfo(Piece);
}

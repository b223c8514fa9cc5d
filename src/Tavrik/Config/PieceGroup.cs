namespace Tavrik.Data;

/// <summary>Pieces that stack: the thinnest first.</summary>
public partial class PieceGroup
{
    public string Key { get; set; } = "";
    public string[] Pieces { get; set; } = [];
    public bool FirstIsPrimary { get; set; } = true;
    public string? PrimaryKey => throw new NotImplementedException();
    public string? GetPieceKey(int stack) => throw new NotImplementedException();
    public string? GetPieceKeyMinMax(int stack) => throw new NotImplementedException();
}

/// <summary>A kind in a spawn library, with its weight.</summary>
public partial class PieceSetup
{
    public string Piece { get; set; } = "";
    public int Rate { get; set; } = 100;
    public PieceInfo? Piece_Object => throw new NotImplementedException();
}

/// <summary>Thickens a kind of piece when the game starts.</summary>
public partial class PieceUpgradeInfo
{
    public string Piece { get; set; } = "";
    public int Count { get; set; }
    public PieceInfo? Piece_Object => throw new NotImplementedException();
}

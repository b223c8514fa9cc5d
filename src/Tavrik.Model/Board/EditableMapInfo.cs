namespace Tavrik.Model;

/// <summary>A map made in the editor.</summary>
[Record]
public partial class EditableMapInfo
{
    public string MapKey;
    public List<EditablePieceItem> Pieces = [];
}

/// <summary>A piece on a map that was made in the editor.</summary>
[Record]
public partial class EditablePieceItem
{
    [Key<EditablePieceInfo>] public string PieceKey;
    public byte U;
    public byte V;
    public int Level;

    public string? GetPieceKey() => GetPieceKeyObject()?.GetPieceKey(Level);
}

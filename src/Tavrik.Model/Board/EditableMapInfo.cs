namespace Tavrik.Model;

/// <summary>A map that was made in a map editor. The levels in <c>content/board</c> have another format.</summary>
[Record]
public partial class EditableMapInfo
{
    public string MapKey;
    public List<EditablePieceItem> Pieces = [];
}

/// <summary>A piece on such a map.</summary>
[Record]
public partial class EditablePieceItem
{
    [Key<EditablePieceInfo>] public string PieceKey;
    public byte U;
    public byte V;
    public int Level;

    public string? GetPieceKey() => GetPieceKeyObject()?.GetPieceKey(Level);
}

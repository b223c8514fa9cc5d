namespace Tavrik.Model;

/// <summary>A piece that can be placed on an <see cref="EditableMapInfo"/>, with its levels.</summary>
[Record]
public partial class EditablePieceInfo
{
    public string PrimaryPieceKey;
    public List<EditablePieceLevelUpInfo> LevelUps = [];
    public bool IsTower;
    public bool IsFunctionalTower;

    /// <summary>Returns the piece's key at a level, counted from 0.</summary>
    public string GetPieceKey(int level) =>
        LevelUps.GetListItemMinMax(level) is { PieceKey: { Length: > 0 } key } ? key : PrimaryPieceKey;
}

/// <summary>The key and the hit points of an editable piece at one level.</summary>
[Record]
public partial class EditablePieceLevelUpInfo
{
    public string PieceKey;
    public int HP;
}

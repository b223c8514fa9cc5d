namespace Tavrik.GuildModel;

/// <summary>The state of the board that the members of a guild share in an adventure.</summary>
[Record("c29e02de-7840-4d74-bb46-8ed6c0c7557b")]
public partial class MapRecordInfo
{
    public List<MapRecordPieceItem> Pieces = [];
    public int Seed;
    public int TowerTotal;
    public int TowerRest;
    public bool Win;

    /// <summary>Returns the destroyed part of the defence, from 0 to 1.</summary>
    public float GetRate() => Win ? 1 : TowerTotal == 0 ? 0 : (float)(TowerTotal - TowerRest) / TowerTotal;
}

/// <summary>A piece on the shared board.</summary>
[Record("7f9ecbae-6a1d-4071-9d8b-ed617f3a4c7e")]
public partial class MapRecordPieceItem
{
    public int U;
    public int V;
    public string PieceKey;
    public int Hp;
    public int Attack;
    public string WrapType;
}

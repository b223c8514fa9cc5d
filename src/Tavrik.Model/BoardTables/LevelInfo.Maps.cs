namespace Tavrik.Data;

partial class LevelInfo
{
    /// <summary>Returns the pieces that players can arrange when they defend the level.</summary>
    public IEnumerable<PieceInfo> GetDefensePieces() => ReadMap(LayerMain).Concat(ReadMap(LayerDown));

    static IEnumerable<PieceInfo> ReadMap(string map) =>
        map.Split(',').Select(code => PieceInfoManager.Global.GetInfo("Piece_" + code)).OfType<PieceInfo>();
}

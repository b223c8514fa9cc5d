using Tavrik.Data;

namespace Tavrik.Server;

/// <summary>What a defence may be made of, by the board's tables.</summary>
static class DefenceRules
{
    const int Columns = 8, Rows = 8;

    /// <summary>How high the level's own towers are in all.</summary>
    public static int CountStoreys(string level) =>
        CountStoreys(LevelInfoManager.Global.GetInfo(level)?.GetDefensePieces() ?? []);

    static int CountStoreys(IEnumerable<PieceInfo> pieces) => pieces.Where(piece => piece.IsBattleTower).Sum(piece => piece.StackNum);

    /// <summary>
    /// Whether these are the level's own pieces, each in a cell of its own, and none on a hole. Towers may have grown, up to the
    /// number that was granted in all.
    /// </summary>
    public static bool AreValid(string level, List<PlayerDefenseTowerItem> towers, int grantedStoreys)
    {
        if (LevelInfoManager.Global.GetInfo(level) is not { } info || towers.Exists(tower => tower == null)) return false;
        var pieces = towers.Select(tower => PieceInfoManager.Global.GetInfo(tower.TowerKey)).OfType<PieceInfo>().ToList();
        var own = info.GetDefensePieces().ToList();
        var highest = DataStorage.GetObject<LevelChallengeInfo>(level)?.GetChapterObject()?.TowerStackMax ?? 0;
        return pieces.Count == towers.Count
            && towers.TrueForAll(tower => tower is { U: < Columns, V: < Rows, IsAttackerTower: false })
            && towers.Zip(pieces).DistinctBy(placed => (placed.Second.Layer, placed.First.U, placed.First.V)).Count() == towers.Count
            && !towers.Zip(pieces).GroupBy(static placed => (placed.First.U, placed.First.V))
                .Any(static cell => cell.Count() > 1 && cell.Any(static placed => placed.Second.BlockPiece))
            && pieces.Select(KindOf).Order(StringComparer.Ordinal).SequenceEqual(own.Select(KindOf).Order(StringComparer.Ordinal))
            && pieces.TrueForAll(piece => !piece.IsBattleTower || piece.StackNum <= Math.Max(highest, own.Max(tower => tower.StackNum)))
            && CountStoreys(pieces) <= Math.Max(grantedStoreys, CountStoreys(own));
    }

    // Towers of all heights are of one kind.
    static string KindOf(PieceInfo piece) => piece is { IsBattleTower: true, Group: { } group } ? group.Key : piece.Key;
}

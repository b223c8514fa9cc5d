using Tavrik.Data;

namespace Tavrik.Server;

/// <summary>Checks the defences that players build on a level.</summary>
static class DefenceRules
{
    const int Columns = 8, Rows = 8;

    /// <summary>The total height of the level's original towers, in storeys.</summary>
    public static int CountStoreys(string level) =>
        CountStoreys(LevelInfoManager.Global.GetInfo(level)?.GetDefensePieces() ?? []);

    static int CountStoreys(IEnumerable<PieceInfo> pieces) => pieces.Where(piece => piece.IsBattleTower).Sum(piece => piece.StackNum);

    /// <summary>
    /// Whether a defence consists of the level's original pieces, with no two in the same place and none on a hole.
    /// Towers may be higher than in the level, up to <paramref name="grantedStoreys"/> in total.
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

    // Towers that only differ in height are of the same kind.
    static string KindOf(PieceInfo piece) => piece is { IsBattleTower: true, Group: { } group } ? group.Key : piece.Key;
}

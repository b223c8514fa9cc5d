namespace Tavrik.Game.PieceActions;

/// <summary>Finds pieces and cells at random, by rank of conditions.</summary>
public static partial class PieceFinderExtensions
{
    public static IEnumerable<QuorlPiece> FindMainPieces(this QuorlBoard board, int count, SeededRandom random, AreaModes areaMode, params Predicate<QuorlPiece>[] conditions) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindPositions(this QuorlBoard board, int count, SeededRandom random, AreaModes areaMode, params Predicate<Int2>[] conditions) => throw new NotImplementedException();
    public static IEnumerable<QuorlPiece> FindPiecesToReplaceEnergy(this QuorlBoard board, SeededRandom random, int count, AreaModes areaMode, string? typeHint, params Predicate<QuorlPiece>[] conditions) => throw new NotImplementedException();
    public static IEnumerable<QuorlPiece> FindPiecesToReplaceEnergyDefend(this QuorlBoard board, SeededRandom random, int count, AreaModes areaMode, string? typeHint) => throw new NotImplementedException();
    public static Int2[] FindStickFoodAttackPositions(this QuorlBoard board, SeededRandom random, bool attackTarget, int count) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindToExpandArea(this QuorlBoard board, SeededRandom random, int count) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindAreaFromTop(this QuorlBoard board, SeededRandom random, int count) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindAreaAcross(this QuorlBoard board, SeededRandom random, int count) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindAreaFar(this QuorlBoard board, SeededRandom random, int count) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindObstaclePositionsAreaMode(this QuorlBoard board, SeededRandom random) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositions(this QuorlBoard board, SeededRandom random) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositionsAreaMode(this QuorlBoard board, SeededRandom random) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositionsFar(this QuorlBoard board, SeededRandom random) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositionsFarAreaMode(this QuorlBoard board, SeededRandom random) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositionsForLock(this QuorlBoard board, SeededRandom random, int power) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositionsForLockAreaMode(this QuorlBoard board, SeededRandom random, int power) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositionsForLockFar(this QuorlBoard board, SeededRandom random, int power) => throw new NotImplementedException();
    public static IEnumerable<Int2> FindTargetPositionsForLockFarAreaMode(this QuorlBoard board, SeededRandom random, int power) => throw new NotImplementedException();
}

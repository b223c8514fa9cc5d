/*
 * Lists cells where an area can grow, and obstacles that are worth striking. The public methods
 * differ in which part of the board comes first and from which end its rows are read. They build
 * their conditions with Growable and Both, and pass them to the board's random search.
 * FindInAttackArea fills up the list when the preferred cells don't suffice.
 */
namespace Tavrik.Game.PieceActions;

// These methods return cells in order of preference. Each joins several searches, whose results are sorted by row, so
// the same cell can appear more than once. All searches are made even if the first ones find enough cells, because
// replays rely on the random numbers that they draw.
partial class PieceFinderExtensions
{
    /// <summary>
    /// The count for searches that should return every match. They are sorted by row afterwards,
    /// and a lower limit would leave the sort with only a random part of the matches.
    /// </summary>
    const int WholeBoard = 64;

    public static IEnumerable<Int2> FindToExpandArea(this QuorlBoard board, SeededRandom random, int count)
    {
        var beside = board.FindPositions(WholeBoard, random, AreaModes.All, Growable(board, board.GetIsBesideAttackArea)).BottomFirst();
        // Take counts repeated cells too. With a count of 3 and two cells beside the area, only
        // the first cell of the second search is used.
        return beside.Concat(board.FindInAttackArea(random, count, board.GetIsBesideTarget)).Take(count);
    }

    public static IEnumerable<Int2> FindAreaFromTop(this QuorlBoard board, SeededRandom random, int count)
    {
        var defended = board.FindPositions(WholeBoard, random, AreaModes.All, Growable(board, board.GetIsInDefendArea)).TopFirst();
        return defended.Concat(board.FindInAttackArea(random, count, static (_, _) => true)).Take(count);
    }

    public static IEnumerable<Int2> FindAreaAcross(this QuorlBoard board, SeededRandom random, int count)
    {
        var far = board.FindPositions(WholeBoard, random, AreaModes.All, Growable(board, (u, v) => !board.GetIsInOrNearAttackArea(u, v)))
            .BottomFirst();
        var defended = board.FindPositions(WholeBoard, random, AreaModes.All, Growable(board, board.GetIsInDefendArea)).BottomFirst();
        // Cells away from the attack area come first, then defended ones, and cells inside the
        // attack area only fill the rest.
        return far.Concat(defended).Concat(board.FindInAttackArea(random, count, board.GetIsBesideTarget)).Take(count);
    }

    public static IEnumerable<Int2> FindAreaFar(this QuorlBoard board, SeededRandom random, int count)
    {
        var defended = board.FindPositions(WholeBoard, random, AreaModes.All, Growable(board, board.GetIsInDefendArea)).TopFirst();
        return defended.Concat(board.FindInAttackArea(random, count, board.GetIsBesideTarget)).Take(count);
    }

    public static IEnumerable<Int2> FindObstaclePositionsAreaMode(this QuorlBoard board, SeededRandom random)
    {
        var obstacles = board.FindAll(random, AreaModes.Attack, board.GetIsObstacle).BottomFirst();
        // Landscape is searched on the whole board and then limited, because cells just outside
        // the attack area count as well.
        return obstacles.Concat(board.FindAll(random, AreaModes.All, board.GetIsLandscape, board.GetIsInOrBesideAttackArea).BottomFirst());
    }

    /// <summary>
    /// The test only restricts food; obstacles and landscape in the attack area qualify without it.
    /// The result isn't sorted by row.
    /// </summary>
    static IEnumerable<Int2> FindInAttackArea(this QuorlBoard board, SeededRandom random, int count, Func<int, int, bool> foodTest) =>
        board.FindPositions(count, random, AreaModes.Attack, Both(board.GetIsFood, foodTest),
            Both(board.GetIsObstacle), Both(board.GetIsLandscape));

    /// <summary>
    /// Unlike in FindInAttackArea, the test applies to food, obstacles and landscape alike.
    /// </summary>
    static Predicate<Int2>[] Growable(QuorlBoard board, Func<int, int, bool> test) =>
        [Both(board.GetIsFood, test), Both(board.GetIsObstacle, test), Both(board.GetIsLandscape, test)];

    static IEnumerable<Int2> FindAll(this QuorlBoard board, SeededRandom random, AreaModes areaMode,
        Func<int, int, bool> test, Func<int, int, bool>? second = null) =>
        board.FindPositions(WholeBoard, random, areaMode, Both(test, second));

    /// <summary>
    /// Without a second test, the comparison is null != false, which is true, so the first test
    /// decides alone.
    /// </summary>
    static Predicate<Int2> Both(Func<int, int, bool> test, Func<int, int, bool>? second = null) =>
        cell => test(cell.U, cell.V) && second?.Invoke(cell.U, cell.V) != false;

    // Both sorts keep the order within a row.
    static IEnumerable<Int2> BottomFirst(this IEnumerable<Int2> cells) => cells.OrderByDescending(static cell => cell.V);
    static IEnumerable<Int2> TopFirst(this IEnumerable<Int2> cells) => cells.OrderBy(static cell => cell.V);
}

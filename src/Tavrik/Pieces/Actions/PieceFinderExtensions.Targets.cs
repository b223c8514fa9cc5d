/*
 * Lists the cells of targets for skills and locks, the preferred ones first. Each method joins
 * separate searches made with FindAll, and sorts each by row before joining, so the order of the
 * searches outweighs the row. There is no count parameter, so it is up to the caller how many
 * cells to use.
 */
namespace Tavrik.Game.PieceActions;

// Targets of skills and locks: bosses before other targets, free targets before locked ones.
partial class PieceFinderExtensions
{
    public static IEnumerable<Int2> FindTargetPositions(this QuorlBoard board, SeededRandom random)
    {
        // A boss in row 2 comes before a plain target in row 8, although the lower rows lead
        // within each group. A boss that also passes GetIsTarget appears in both groups.
        var bosses = board.FindAll(random, AreaModes.All, board.GetIsBoss).BottomFirst();
        return bosses.Concat(board.FindAll(random, AreaModes.All, board.GetIsTarget).BottomFirst());
    }

    public static IEnumerable<Int2> FindTargetPositionsAreaMode(this QuorlBoard board, SeededRandom random)
    {
        // The search covers the whole board, since a target just outside the attack area still
        // qualifies.
        var bosses = board.FindAll(random, AreaModes.All, board.GetIsBoss, board.GetIsInOrBesideAttackArea).BottomFirst();
        return bosses.Concat(board.FindAll(random, AreaModes.All, board.GetIsTarget, board.GetIsInOrBesideAttackArea).BottomFirst());
    }

    public static IEnumerable<Int2> FindTargetPositionsFar(this QuorlBoard board, SeededRandom random)
    {
        // Here the top row leads, so row 0 comes before row 5.
        var bosses = board.FindAll(random, AreaModes.All, board.GetIsBoss).TopFirst();
        return bosses.Concat(board.FindAll(random, AreaModes.All, board.GetIsTarget).TopFirst());
    }

    public static IEnumerable<Int2> FindTargetPositionsFarAreaMode(this QuorlBoard board, SeededRandom random)
    {
        // The area outweighs the kind of target: a plain target in the defend area comes before a
        // boss in the attack area.
        return FindIn(AreaModes.Defend).Concat(FindIn(AreaModes.Attack));

        IEnumerable<Int2> FindIn(AreaModes areaMode)
        {
            var bosses = board.FindAll(random, areaMode, board.GetIsBoss).BottomFirst();
            return bosses.Concat(board.FindAll(random, areaMode, board.GetIsTarget).TopFirst());
        }
    }

    /// <summary>Returns targets without a lock, then targets whose lock is thinner than the new one.</summary>
    public static IEnumerable<Int2> FindTargetPositionsForLock(this QuorlBoard board, SeededRandom random, int power) =>
        board.FindLockable(random, power, AreaModes.All);

    public static IEnumerable<Int2> FindTargetPositionsForLockFar(this QuorlBoard board, SeededRandom random, int power) =>
        board.FindLockable(random, power, AreaModes.All);

    public static IEnumerable<Int2> FindTargetPositionsForLockAreaMode(this QuorlBoard board, SeededRandom random, int power)
    {
        // The area outweighs the lock here, so a defended target with a thin lock comes before a
        // free one in the attack area.
        var defended = board.FindLockable(random, power, AreaModes.Defend);
        return defended.Concat(board.FindLockable(random, power, AreaModes.Attack));
    }

    public static IEnumerable<Int2> FindTargetPositionsForLockFarAreaMode(this QuorlBoard board, SeededRandom random, int power)
    {
        var all = board.FindLockable(random, power, AreaModes.All);
        return all.Concat(board.FindLockable(random, power, AreaModes.Defend));
    }

    static IEnumerable<Int2> FindLockable(this QuorlBoard board, SeededRandom random, int power, AreaModes areaMode)
    {
        // Free targets are searched on their own so that they come first, whatever their row.
        var free = board.FindAll(random, areaMode, board.GetIsTarget, (u, v) => board.GetLockStackCount(u, v) == 0).BottomFirst();
        // With a power of 3, this finds targets with 0, 1 or 2 locks; free ones pass again and can
        // appear twice. A power of 0 counts as 1, which leaves only free targets.
        return free.Concat(board.FindAll(random, areaMode, board.GetIsTarget, (u, v) => board.GetLockStackCount(u, v) < Math.Max(power, 1))
            .BottomFirst());
    }
}

/*
 * Offers the board methods that create timers and pop pieces. Each popper is built from a request
 * and goes through Start, which adds it to the board. The CreatePopper overloads build on each
 * other: conditions are resolved to pieces, pieces to cells, and each cell gets its own
 * PositionPopper from CreatePopperPosition. Cells are chosen when the popper is created, so their
 * content may have changed when the effect lands. The helpers at the end also serve the dish,
 * floating and attack methods.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Creates poppers, queues them on the board and starts them. The board waits while one is running.</summary>
public static partial class PopperExtension
{
    const float FlightTime = 0.5f;

    /// <summary>
    /// The time becomes the request's delay; TimerAction adds up steps until it is reached,
    /// finishes and then calls back.
    /// </summary>
    public static PieceAction CreatePopperTimer(this QuorlBoard board, OriginPositionTypes posType,
        PlayerSides side, float time, Action? callBack) =>
        Start(new TimerAction(board, new() { OriginPosition = posType, Side = side, Delay = time }, callBack));

    /// <summary>Pops one piece.</summary>
    public static PieceAction CreatePopperFood(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, QuorlPiece piece, PopSiblingMode siblingMode = PopSiblingMode.ByPiece, bool doCollect = true)
    {
        // Makes a null piece fail at this call and not later, when the popper starts.
        ArgumentNullException.ThrowIfNull(piece);
        return Start(new PiecePopper(board, new()
        {
            OriginPosition = posType,
            Side = side,
            AreaMode = areaMode,
            SiblingMode = siblingMode,
            DoCollect = doCollect,
        }, piece));
    }

    /// <summary>
    /// Power is the number of pops tried on the cell, at least one: 3 tries three, and 0 still
    /// tries one.
    /// </summary>
    public static PieceAction CreatePopperPosition(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        Int2 pos, int power, PopSiblingMode siblingMode = PopSiblingMode.ByPiece,
        bool doCollect = true, bool skipDefend = false, string? effectActorKey = null) =>
        Start(new PositionPopper(board, new()
        {
            FindOption = PieceFindOptions.FixedPosition,
            FixedPosition = pos,
            OriginPosition = posType,
            Side = side,
            Power = power,
            SiblingMode = siblingMode,
            DoCollect = doCollect,
            SkipDefendArea = skipDefend,
            EffectActorKey = effectActorKey,
            Duration = FlightTime,
        }, pos.U, pos.V));

    /// <summary>Pops the first cells, or all of them if the count is 0.</summary>
    public static void CreatePopper(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        IEnumerable<Int2> positions, int count, int power,
        PopSiblingMode siblingMode = PopSiblingMode.ByPiece,
        bool doCollect = true, bool skipDefend = false, string? effectActorKey = null)
    {
        // The positions are copied to an array first, so a lazy sequence is read to its end before
        // the first popper is queued. The caller's order decides which cells are kept.
        foreach (var cell in TakeFirst([.. positions], count))
            board.CreatePopperPosition(posType, side, cell, power, siblingMode, doCollect, skipDefend, effectActorKey);
    }

    /// <summary>Pops random pieces. Later conditions are only used if too few pieces meet the earlier ones.</summary>
    public static void CreatePopper(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        Predicate<QuorlPiece>[] conditions, int count, int power,
        PopSiblingMode siblingMode = PopSiblingMode.ByPiece,
        bool doCollect = true, bool skipDefend = false, string? effectActorKey = null)
    {
        var cells = board.FindMainPieces(count, board.Random, areaMode, conditions).Select(GetCell);
        board.CreatePopper(posType, side, areaMode, cells, count, power, siblingMode, doCollect, skipDefend, effectActorKey);
    }

    /// <summary>
    /// A single condition leaves nothing to fall back on if too few pieces meet it.
    /// </summary>
    public static void CreatePopper(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        Predicate<QuorlPiece> condition, int count, int power,
        PopSiblingMode siblingMode = PopSiblingMode.ByPiece,
        bool doCollect = true, bool skipDefend = false, string? effectActorKey = null) =>
        board.CreatePopper(posType, side, areaMode, [condition], count, power, siblingMode, doCollect, skipDefend, effectActorKey);

    /// <summary>Pops the level's targets, bosses first.</summary>
    public static void CreatePopperTarget(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        bool bossTaunt, int count, int power, PopSiblingMode siblingMode = PopSiblingMode.ByPiece,
        bool doCollect = true, bool skipDefend = false, string? effectActorKey = null)
    {
        // Take uses the count as it is, so 0 pops nothing here, while TakeFirst would keep
        // everything. ToArray ends the search before the first popper is added.
        foreach (var cell in board.FindTargetPositions(board.Random).Take(count).ToArray())
            board.CreatePopperPosition(posType, side, cell, power, siblingMode, doCollect, skipDefend, effectActorKey);
    }

    /// <summary>Pops random foods, preferably beside bosses, obstacles, locks or targets, so that the pops hit these, too.</summary>
    public static void CreatePopperFood(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, int count, int power, PopSiblingMode siblingMode = PopSiblingMode.ByPiece,
        bool doCollect = true, string? effectActorKey = null)
    {
        // The order of the conditions is the order of preference. Foods beside none of these are
        // not chosen, so fewer than count may be popped.
        board.CreatePopper(posType, side, areaMode,
            [FoodBeside(board.GetIsBesideBoss), FoodBeside(board.GetIsBesideObstacle),
                FoodBeside(board.GetIsBesideLockPoppable), FoodBeside(board.GetIsBesideBattleGoal)],
            count, power, siblingMode, doCollect, effectActorKey: effectActorKey);

        // The food test comes first, so the neighbour test runs only for plain foods.
        static Predicate<QuorlPiece> FoodBeside(Func<int, int, bool> test) => piece => IsPlainFood(piece) && test(piece.U, piece.V);
    }

    /// <summary>Lets the foods on the stick attack the board.</summary>
    public static void CreatePopperStickFoodAttack(this QuorlBoard board, AreaModes areaMode, int count,
        int power, PopSiblingMode siblingMode, string? effectActorKey) =>
        board.CreatePopper(OriginPositionTypes.Stick, PlayerSides.MySide, areaMode,
            board.FindStickFoodAttackPositions(board.Random, true, count),
            count, power, siblingMode, effectActorKey: effectActorKey);

    static bool IsPlainFood(QuorlPiece piece) => piece is { IsFood: true, IsEnergyPiece: false };

    static Int2 GetCell(QuorlPiece piece) => new(piece.U, piece.V);

    /// <summary>
    /// A count below 1 or above the length means the whole array: with 4 cells, 0 and 9 give all 4,
    /// and 2 gives the first 2. The span is a view of the array and not a copy.
    /// </summary>
    static ReadOnlySpan<Int2> TakeFirst(Int2[] cells, int count) =>
        cells.AsSpan(0, count < 1 || count > cells.Length ? cells.Length : count);

    /// <summary>
    /// Adds the popper to the board it was built for and returns it with its own type, so that
    /// factories can create and queue it in one expression.
    /// </summary>
    static T Start<T>(T popper) where T : PieceAction
    {
        popper.Board.AddPopper(popper, true);
        return popper;
    }
}

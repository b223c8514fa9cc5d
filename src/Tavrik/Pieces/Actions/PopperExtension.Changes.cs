/*
 * Picks random cells and starts one action for each, to make dishes, change their content, call
 * back, float foods or strengthen obstacles. The public methods differ in their candidates and in
 * the action they start. ForRandomPieces turns matching pieces into cells, and ForRandomCells
 * shuffles these with the board's random source, cuts them to the count and runs the action.
 */
namespace Tavrik.Game.PieceActions;

// These methods change random pieces. They shuffle all candidates and take the first ones, or all of them if the count is 0.
partial class PopperExtension
{
    /// <summary>Turns pieces into dishes. Returns their number.</summary>
    public static int CreatePopperDish(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        DishTypes dishType, Predicate<QuorlPiece> condition, int count, string? changeType, string? soundKey) =>
        board.ForRandomPieces(areaMode, piece => !piece.IsOperating && condition(piece), count, cell =>
        {
            var request = CreateDishRequest(posType, side, areaMode, cell, changeType, soundKey);
            request.DishType = dishType;
            Start(new DishPlacer(board, request, changeType));
        });

    /// <summary>Replaces the content of dishes. Returns their number.</summary>
    public static int CreatePopperDishContentChange(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, Predicate<QuorlPiece> condition, int count, string? changeType, string? soundKey)
    {
        // Pieces that are operating or aren't dishes are ruled out first, so the caller's
        // condition may assume a dish at rest.
        var changed =
            board.ForRandomPieces(areaMode, piece => piece is { IsOperating: false, IsCompondDish: true } && condition(piece), count,
            cell => Start(new DishReplacer(board, CreateDishRequest(posType, side, areaMode, cell, changeType, soundKey))));
        if (changed > 0 || !GameConfigInfo.Default.EnsureOnDishAbility) return changed;

        // If there is no dish to change, a new one is made, unless a dish with this content already exists.
        if (board.FindMainPieces(piece => piece.IsCompondDish && piece.TypeId == changeType, AreaModes.All).Any()) return 0;
        var dishType = GamePlays.Ability.Defend_CreateCrossDish ? DishTypes.Cross : DishTypes.Line;
        board.CreatePlacerDish(posType, side, areaMode, SkillOpenAreaMode.One, dishType, null, changeType, 0);
        return 1;
    }

    /// <summary>
    /// Pieces that are operating can be chosen too, unless the caller's condition excludes them.
    /// The action gets the cell and not the piece, so it must look up what is there when the light
    /// arrives.
    /// </summary>
    public static void CreatePopperPieceAction(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, Predicate<QuorlPiece> condition, int count, Action<Int2>? action) =>
        board.ForRandomPieces(areaMode, condition, count,
            cell => Start(new PositionAction(board, new() { OriginPosition = posType, Side = side }, cell.U, cell.V, action)));

    /// <summary>
    /// Plain foods are chosen now, but PositionFloater looks into the cell again on arrival and
    /// acts on the piece it finds then.
    /// </summary>
    public static void CreatePopperFoodFloat(this QuorlBoard board, OriginPositionTypes posType,
        PlayerSides side, AreaModes areaMode, int count, string? effectActorKey) =>
        board.ForRandomPieces(areaMode, IsPlainFood, count,
            cell => Start(new PositionFloater(board,
                new() { OriginPosition = posType, Side = side, EffectActorKey = effectActorKey }, cell.U, cell.V)));

    public static void CreatePopperUpgradeAnyObstacle(this QuorlBoard board, OriginPositionTypes posType,
        PlayerSides side, AreaModes areaMode, int count, string? effectActorKey) =>
        board.ForRandomCells(board.FindPositions(cell => board.GetIsAnyObstacle(cell.U, cell.V)
            || board.GetIsLockedPoppable(cell.U, cell.V), areaMode), count,
            cell => Start(new PositionUpgrader(board,
                new() { OriginPosition = posType, Side = side, EffectActorKey = effectActorKey }, cell.U, cell.V)));

    static int ForRandomPieces(this QuorlBoard board, AreaModes areaMode,
        Predicate<QuorlPiece> condition, int count, Action<Int2> action) =>
        board.ForRandomCells(board.FindMainPieces(condition, areaMode).Select(GetCell), count, action);

    /// <summary>
    /// Returns the number of actions started. With 5 candidates, a count of 3 gives 3, a count of 8
    /// gives 5, and 0 gives all 5.
    /// </summary>
    static int ForRandomCells(this QuorlBoard board, IEnumerable<Int2> candidates, int count, Action<Int2> action)
    {
        // The array is complete before the first action starts, so changes the actions make to the
        // board can't disturb the search.
        var cells = candidates.ToArray();
        cells.Shuffle(board.Random);
        var chosen = TakeFirst(cells, count);
        foreach (var cell in chosen) action(cell);
        return chosen.Length;
    }

    /// <summary>
    /// The fixed position ties the request to the cell that was already drawn, so the random choice
    /// isn't made twice.
    /// </summary>
    static PieceActionRequest CreateDishRequest(OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        Int2 cell, string? changeType, string? soundKey) =>
        new()
        {
            OriginPosition = posType,
            Side = side,
            AreaMode = areaMode,
            FindOption = PieceFindOptions.FixedPosition,
            FixedPosition = cell,
            AdditionalFlag = PieceFindAdditonalFlags.NotEnergy,
            TypeHint = changeType,
            Sound = soundKey,
        };
}

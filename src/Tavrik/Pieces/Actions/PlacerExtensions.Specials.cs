/*
 * Builds the placers for dishes, power pieces, rainbows, donuts, light sources and bombs. Each
 * method gets a new request from a CreateRequest overload, adds what its placer needs and passes
 * the placer to Queue, which adds it to the board. Dishes and both sorts of bombs depend on
 * Config.DisableMakeDish: if it is set, they return null and queue nothing, so callers must check
 * the result before they start it or wait for it.
 */
namespace Tavrik.Game.PieceActions;

// Dishes, rainbows and other pieces that help the player.
partial class PlacerExtensions
{
    /// <summary>
    /// Short form that opens SkillOpenAreaMode.One, whereas the short form for rainbows uses
    /// Sibling4.
    /// </summary>
    public static PieceAction? CreatePlacerDish(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, DishTypes dishType, string? typeIdHint, string? changeType, float scoreAdd) =>
        board.CreatePlacerDish(posType, side, areaMode, SkillOpenAreaMode.One, dishType, typeIdHint, changeType, scoreAdd);

    public static PieceAction? CreatePlacerDish(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, DishTypes dishType, string? typeIdHint, string? changeType, float scoreAdd)
    {
        if (board.Config.DisableMakeDish) return null;
        // All three line types count, since any of them can be raised to a cross below.
        var isLine = dishType is DishTypes.Line or DishTypes.Horizontal or DishTypes.Vertical;
        var request = CreateRequest(posType, side, areaMode, openAreaMode, 1, typeIdHint);
        // With the ability, a Horizontal dish of MySide becomes a Cross, while the same call for
        // DefenderSide stays Horizontal. Types other than lines pass unchanged. The choice is made
        // when the placer is created, not when it starts.
        request.DishType = isLine && side == PlayerSides.MySide && GamePlays.Ability.Attack_CreateCrossDish ? DishTypes.Cross : dishType;
        request.ScoreAdd = scoreAdd;
        // changeType is no part of the request. If it is null or empty, DishPlacer keeps the food
        // that it finds.
        return Queue(new DishPlacer(board, request, changeType));
    }

    /// <summary>
    /// The cell goes to the placer directly instead of through FixedPosition, and the piece there
    /// is only looked up when the placer starts.
    /// </summary>
    public static PieceAction CreatePlacerDishDownGrade(this QuorlBoard board, OriginPositionTypes posType,
        PlayerSides side, AreaModes areaMode, SkillOpenAreaMode openAreaMode, int u, int v) =>
        Queue(new DishDownGradePlacer(board, CreateRequest(posType, side, areaMode, openAreaMode), u, v));

    public static PieceAction CreatePlacerPowerPiece(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, string? typeIdHint) =>
        Queue(new PowerPlacer(board, CreateRequest(posType, side, areaMode, openAreaMode, 1, typeIdHint)));

    public static PieceAction CreatePlacerRainbow(this QuorlBoard board, OriginPositionTypes posType,
        PlayerSides side, AreaModes areaMode, int count, string? typeIdHint) =>
        board.CreatePlacerRainbow(posType, side, areaMode, SkillOpenAreaMode.Sibling4, count, typeIdHint);

    public static PieceAction CreatePlacerRainbow(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, int count, string? typeIdHint) =>
        Queue(new RainbowPlacer(board, CreateRequest(posType, side, areaMode, openAreaMode, count, typeIdHint)));

    public static PieceAction CreatePlacerDonut(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, int count, string? typeIdHint) =>
        Queue(new DonutPlacer(board, CreateRequest(posType, side, areaMode, openAreaMode, count, typeIdHint)));

    public static PieceAction CreatePlacerLightSource(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, string? typeIdHint, float scoreAdd)
    {
        var request = CreateRequest(posType, side, areaMode, openAreaMode, 1, typeIdHint);
        // Set after CreateRequest, because that overload has no parameter for the find option.
        request.FindOption = PieceFindOptions.FoodAll;
        request.ScoreAdd = scoreAdd;
        return Queue(new LightSourcePlacer(board, request));
    }

    /// <summary>
    /// These bombs are created with detonate off, so placing them only announces them and doesn't
    /// pop them.
    /// </summary>
    public static PieceAction? CreatePlacerBomb(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, int count, string? typeIdHint) =>
        board.Config.DisableMakeDish
            ? null : Queue(new BombPlacer(board, CreateRequest(posType, side, areaMode, openAreaMode, count, typeIdHint), false));

    /// <summary>
    /// Places bombs that leave garbage. They can appear anywhere on the board, so <paramref name="areaMode"/> is ignored.
    /// </summary>
    public static PieceAction? CreatePlacerBombGarbage(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, int count, int power, bool detonate, string? typeIdHint)
    {
        if (board.Config.DisableMakeDish) return null;
        var request = CreateRequest(posType, side, AreaModes.All, openAreaMode, count, typeIdHint);
        // BaseEnergyPiecePlacer copies this value into the Attack of each bomb it creates.
        request.Power = power;
        request.EffectActorKey = "EffectActor.DishGarbage";
        request.Sound = Sounds.Game_Garbage;
        return Queue(new BombGarbagePlacer(board, request, detonate));
    }

    /// <summary>
    /// Common start of the requests with a count and a preferred kind. It leaves FindOption, Power
    /// and Delay untouched, so a method that needs them sets them on the returned object before it
    /// queues the placer.
    /// </summary>
    static PieceActionRequest CreateRequest(OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        SkillOpenAreaMode openAreaMode, int count, string? typeIdHint)
    {
        var request = CreateRequest(posType, side, areaMode, openAreaMode);
        request.Count = count;
        request.TypeHint = typeIdHint;
        // Everything that comes from the stick is the reward for a long run there.
        if (posType == OriginPositionTypes.Stick) request.Intent = MakeIntent.MatchInStick;
        return request;
    }
}

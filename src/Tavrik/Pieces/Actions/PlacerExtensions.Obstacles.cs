/*
 * Builds the placers for the defender's obstacles and locks and queues them on the board. A short
 * form packs its arguments into a new PieceActionRequest through CreateRequest and hands it to the
 * method of the same name that takes a request. That method constructs the placer, in some cases
 * after With has filled gaps in the request, and Queue adds it to the board and returns it, so
 * callers get an action that is already registered. Whether a short form calls its number stack,
 * stepLife, life, hp or power, it travels in request.Power.
 */
namespace Tavrik.Game.PieceActions;

// Obstacles that the defender places. For each, there is a method with a request, which skills use, and a short form.
partial class PlacerExtensions
{
    /// <summary>
    /// Default effects by group: garbage and stone share the first, while the stove, the monsters
    /// and the boss share the second. They only apply when the request names no effect.
    /// </summary>
    const string GarbageEffect = "EffectActor.DishGarbage", BossEffect = "EffectActor.DishBoss";

    public static PieceAction CreatePlacerGarbage(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new GarbagePlacer(board, With(request, GarbageEffect)));

    public static PieceAction CreatePlacerGarbage(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        board.CreatePlacerGarbage(CreateRequest(posType, side, areaMode, openAreaMode, option, stack, delay));

    /// <summary>
    /// Shares the garbage effect, so only the placer class tells a stone from garbage here.
    /// </summary>
    public static PieceAction CreatePlacerStone(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new StonePlacer(board, With(request, GarbageEffect)));

    public static PieceAction CreatePlacerStone(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        board.CreatePlacerStone(CreateRequest(posType, side, areaMode, openAreaMode, option, stack, delay));

    /// <summary>
    /// The request goes on as it is. No default effect is filled in, so with the short form
    /// EffectActorKey keeps whatever a new request starts with.
    /// </summary>
    public static PieceAction CreatePlacerIce(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new IcePlacer(board, request));

    public static PieceAction CreatePlacerIce(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        board.CreatePlacerIce(CreateRequest(posType, side, areaMode, openAreaMode, option, stack, delay));

    public static PieceAction CreateFreezeFood(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new FreezePlacer(board, request));

    public static PieceAction CreateFreezeFood(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        board.CreateFreezeFood(CreateRequest(posType, side, areaMode, openAreaMode, option, stack, delay));

    /// <summary>
    /// For example, the short form with stepLife 3 and delay 0.5 arrives here with Power 3 and
    /// Delay 0.5, and With then adds the boss effect if the key is still null.
    /// </summary>
    public static PieceAction CreatePlacerStove(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new StovePlacer(board, With(request, BossEffect)));

    public static PieceAction CreatePlacerStove(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stepLife, float delay) =>
        board.CreatePlacerStove(CreateRequest(posType, side, areaMode, openAreaMode, option, stepLife, delay));

    /// <summary>
    /// Hot stones and mushrooms use the same MonsterPlacer and differ only in the default TypeHint.
    /// A request that already has a TypeHint keeps it, so the caller can have another kind placed
    /// through this method.
    /// </summary>
    public static PieceAction CreatePlacerStoneHot(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new MonsterPlacer(board, With(request, BossEffect, GameConfigInfo.Default.StoneHotPiece)));

    public static PieceAction CreatePlacerStoneHot(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int life, float delay) =>
        board.CreatePlacerStoneHot(CreateRequest(posType, side, areaMode, openAreaMode, option, life, delay));

    /// <summary>
    /// Same path as the hot stone with another default kind. A request that went through
    /// CreatePlacerStoneHot before still carries that kind and would not become a mushroom here.
    /// </summary>
    public static PieceAction CreatePlacerMushroom(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new MonsterPlacer(board, With(request, BossEffect, GameConfigInfo.Default.MushroomPiece)));

    public static PieceAction CreatePlacerMushroom(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int life, float delay) =>
        board.CreatePlacerMushroom(CreateRequest(posType, side, areaMode, openAreaMode, option, life, delay));

    /// <summary>
    /// Request.Power becomes the hit points of the boss, because BossTianGouPlacer passes it to
    /// SetHp. A caller that builds the request itself has to set Power.
    /// </summary>
    public static PieceAction CreatePlacerBossTianGou(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new BossTianGouPlacer(board, With(request, BossEffect)));

    public static PieceAction CreatePlacerBossTianGou(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int hp, float delay) =>
        board.CreatePlacerBossTianGou(CreateRequest(posType, side, areaMode, openAreaMode, option, hp, delay));

    public static PieceAction CreatePlacerVine(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new VinePlacer(board, request));

    public static PieceAction CreatePlacerVine(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay) =>
        board.CreatePlacerVine(CreateRequest(posType, side, areaMode, openAreaMode, option, power, delay));

    public static PieceAction CreatePlacerLock(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new LockPlacer(board, request));

    public static PieceAction CreatePlacerLock(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay) =>
        board.CreatePlacerLock(CreateRequest(posType, side, areaMode, openAreaMode, option, power, delay));

    public static PieceAction CreatePlacerBubble(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new BubblePlacer(board, request));

    /// <summary>
    /// Takes no strength from the caller; the 1 is the fixed Power of the request.
    /// </summary>
    public static PieceAction CreatePlacerBubble(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, float delay) =>
        board.CreatePlacerBubble(CreateRequest(posType, side, areaMode, openAreaMode, option, 1, delay));

    /// <summary>
    /// The opened flag is no part of the request, so it is handed to the placer separately, and
    /// both forms need it as an argument.
    /// </summary>
    public static PieceAction CreatePlacerEgg(this QuorlBoard board, PieceActionRequest request, bool opened) =>
        Queue(new EggPlacer(board, request, opened));

    public static PieceAction CreatePlacerEgg(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, bool opened, float delay) =>
        board.CreatePlacerEgg(CreateRequest(posType, side, areaMode, openAreaMode, option, 1, delay), opened);

    /// <summary>Locks one of the player's targets. Returns null if there is none that can be locked.</summary>
    public static PieceAction? CreatePlacerLockOnTarget(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay)
    {
        // The search result is turned into an array at once, and only its first cell is used. An
        // empty result leaves before a request is built or a placer is queued, so null means that
        // the board has nothing new to run.
        if (board.FindTargetPositionsForLock(board.Random, power).ToArray() is not [var target, ..]) return null;
        // The cell is already chosen, so FixedPosition takes the place of the option argument,
        // which has no influence here. FindOption and the FixedPosition cell belong together and
        // must both be set before the request is passed on.
        var request = CreateRequest(posType, side, areaMode, openAreaMode, PieceFindOptions.FixedPosition, power, delay);
        request.FixedPosition = target;
        return board.CreatePlacerLock(request);
    }

    /// <summary>
    /// The type of the fifth argument selects this overload: a PieceFindOptions leads here, an int
    /// count leads to the one used for dishes and bombs.
    /// </summary>
    static PieceActionRequest CreateRequest(OriginPositionTypes posType, PlayerSides side, AreaModes areaMode,
        SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay)
    {
        // The overload with four arguments makes a new object on each call, so the fields set
        // afterwards cannot leak into the request of another placer.
        var request = CreateRequest(posType, side, areaMode, openAreaMode);
        (request.FindOption, request.Power, request.Delay) = (option, power, delay);
        return request;
    }

    /// <summary>
    /// Fills gaps in the caller's own request and returns that same object, not a copy. Because ??=
    /// only replaces null, values set by the caller win, but a default filled in once also stays: a
    /// request used for a stone and then for a stove keeps the garbage effect. Use a new request
    /// for each placer.
    /// </summary>
    static PieceActionRequest With(PieceActionRequest request, string effectActorKey, string? typeHint = null)
    {
        request.EffectActorKey ??= effectActorKey;
        // With the default typeHint of null this changes nothing, so only the monsters get a kind
        // here.
        request.TypeHint ??= typeHint;
        return request;
    }
}

namespace Tavrik.Game.PieceActions;

// Obstacles that defenders place.
partial class PlacerExtensions
{
    const string GarbageEffect = "EffectActor.DishGarbage", BossEffect = "EffectActor.DishBoss", Sound = "Game_Garbage";

    public static PieceAction CreatePlacerGarbage(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        Queue(new GarbagePlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, stack, delay, GarbageEffect)));

    public static PieceAction CreatePlacerStone(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        Queue(new StonePlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, stack, delay, GarbageEffect)));

    public static PieceAction CreatePlacerIce(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        Queue(new IcePlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, stack, delay)));

    public static PieceAction CreateFreezeFood(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stack, float delay) =>
        Queue(new FreezePlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, stack, delay)));

    public static PieceAction CreatePlacerStove(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int stepLife, float delay) =>
        Queue(new StovePlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, stepLife, delay, BossEffect)));

    public static PieceAction CreatePlacerStoneHot(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int life, float delay) =>
        Queue(new MonsterPlacer(board,
            AskFor(posType, side, areaMode, openAreaMode, option, life, delay, BossEffect, GameConfigInfo.Default.StoneHotPiece)));

    public static PieceAction CreatePlacerMushroom(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int life, float delay) =>
        Queue(new MonsterPlacer(board,
            AskFor(posType, side, areaMode, openAreaMode, option, life, delay, BossEffect, GameConfigInfo.Default.MushroomPiece)));

    public static PieceAction CreatePlacerBossTianGou(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int hp, float delay) =>
        Queue(new BossTianGouPlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, hp, delay, BossEffect)));

    public static PieceAction CreatePlacerBubble(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, float delay) =>
        Queue(new BubblePlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, 1, delay)));

    public static PieceAction CreatePlacerEgg(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, bool opened, float delay) =>
        Queue(new EggPlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, 1, delay), opened));

    public static PieceAction CreatePlacerVine(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay) =>
        Queue(new VinePlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, power, delay)));

    public static PieceAction CreatePlacerLock(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay) =>
        Queue(new LockPlacer(board, AskFor(posType, side, areaMode, openAreaMode, option, power, delay)));

    /// <summary>Locks the player's targets; null when none can be locked.</summary>
    public static PieceAction? CreatePlacerLockOnTarget(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, PieceFindOptions option, int power, float delay)
    {
        if (board.FindTargetPositionsForLock(board.Random, power).ToArray() is not [var target, ..]) return null;
        var request = AskFor(posType, side, areaMode, openAreaMode, PieceFindOptions.FixedPosition, power, delay);
        request.FixedPosition = target;
        return Queue(new LockPlacer(board, request));
    }

    static PieceActionRequest AskFor(OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, SkillOpenAreaMode openAreaMode,
        PieceFindOptions option, int power, float delay, string? effectActorKey = null, string? typeHint = null)
    {
        var request = Ask(posType, side, areaMode, openAreaMode);
        request.FindOption = option;
        request.Power = power;
        request.Delay = delay;
        request.EffectActorKey = effectActorKey;
        request.TypeHint = typeHint;
        request.Sound = Sound;
        return request;
    }
}

namespace Tavrik.Game.PieceActions;

/// <summary>Makes poppers, queues them on the board and starts them; while one runs the board waits.</summary>
public static partial class PopperExtension
{
    public static PieceAction CreatePopperFood(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, QuorlPiece piece, PopSiblingMode popNeignbor, bool doCollect) => throw new NotImplementedException();
    public static void CreatePopper(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, IEnumerable<Int2> positions, int count, int power, PopSiblingMode popNeignbor, bool doCollect, bool skipDefend, string? effectActorKey) => throw new NotImplementedException();
    public static void CreatePopper(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, Predicate<QuorlPiece>[] conditions, int count, int power, PopSiblingMode popNeignbor, bool doCollect, bool skipDefend, string? effectActorKey) => throw new NotImplementedException();
    public static void CreatePopper(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, Predicate<QuorlPiece> condition, int count, int power, PopSiblingMode popNeignbor, bool doCollect, bool skipDefend, string? effectActorKey) => throw new NotImplementedException();
    public static PieceAction CreatePopperPosition(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, Int2 pos, int power, PopSiblingMode popNeignbor, bool doCollect, bool skipDefend, string? effectActorKey) => throw new NotImplementedException();
    public static void CreatePopperTarget(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, bool bossTaunt, int count, int power, PopSiblingMode popNeignbor, bool doCollect, bool skipDefend, string? effectActorKey) => throw new NotImplementedException();
    public static int CreatePopperDish(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, DishTypes dishType, Predicate<QuorlPiece> condition, int count, string? changeType, string? soundKey) => throw new NotImplementedException();
    public static int CreatePopperDishContentChange(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, Predicate<QuorlPiece> condition, int count, string? changeType, string? soundKey) => throw new NotImplementedException();
    public static void CreatePopperPieceAction(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, Predicate<QuorlPiece> condition, int count, Action<Int2>? action) => throw new NotImplementedException();
    public static void CreatePopperFood(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, int count, int power, PopSiblingMode popNeignbor, bool doCollect, string? effectActorKey) => throw new NotImplementedException();
    public static void CreatePopperFoodFloat(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, int count, string? effectActorKey) => throw new NotImplementedException();
    public static void CreatePopperUpgradeAnyObstacle(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, int count, string? effectActorKey) => throw new NotImplementedException();
    public static PieceAction CreateBuffAttack(this QuorlBoard board, QuorlBuff buff, float delay) => throw new NotImplementedException();
    public static PieceAction CreateBuffAttack(this QuorlBoard board, PlayerSides side, PlayerPetItem petItem, int damage, bool groupAttack, float delay) => throw new NotImplementedException();
    public static PieceAction CreatePieceAttack(this QuorlBoard board, QuorlPiece piece, PlayerSides side, float delay) => throw new NotImplementedException();
    public static PieceAction CreateBuffHeal(this QuorlBoard board, PlayerSides side, int count, int power, bool maxLimit, bool holyShield, float delay) => throw new NotImplementedException();
    public static void CreatePopperStickFoodAttack(this QuorlBoard board, AreaModes areaMode, int count, int power, PopSiblingMode popNeignbor, string? effectActorKey) => throw new NotImplementedException();
    public static PieceAction CreatePopperTimer(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side, float time, Action? callBack) => throw new NotImplementedException();
}

namespace Tavrik.Game.PieceActions;

/// <summary>Creates placers and adds them to the board. They start when the board is idle, unless the caller starts them before.</summary>
public static partial class PlacerExtensions
{
    public static PieceAction CreatePiecePlacer(this QuorlBoard board, PieceActionRequest request) =>
        Queue(new PiecePlacer(board, request));

    public static PieceAction CreatePlacerPieceRemove(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode, int u, int v, bool pop) =>
        Queue(new PieceRemovePlacer(board, CreateRequest(posType, side, areaMode, openAreaMode), u, v, pop));

    /// <summary>Creates a placer that does nothing. The board counts it as running until the caller finishes it.</summary>
    public static EmptyPlacer CreatePlacerEmpty(this QuorlBoard board, OriginPositionTypes posType, PlayerSides side) =>
        Queue(new EmptyPlacer(board, new() { OriginPosition = posType, Side = side }));

    public static PieceAction CreatePlacerTimer(this QuorlBoard board, OriginPositionTypes posType,
        PlayerSides side, float time, Action? callBack) =>
        Queue(new TimerAction(board, new() { OriginPosition = posType, Side = side, Delay = time }, callBack));

    static PieceActionRequest CreateRequest(OriginPositionTypes posType, PlayerSides side,
        AreaModes areaMode, SkillOpenAreaMode openAreaMode) =>
        new()
        {
            OriginPosition = posType,
            Side = side,
            AreaMode = areaMode,
            OpenAreaMode = openAreaMode,
        };

    static T Queue<T>(T placer) where T : PieceAction
    {
        placer.Board.AddPlacer(placer, false);
        return placer;
    }
}

namespace Tavrik.Game.PieceActions;

// Foods and donuts that fill cells.
partial class PlacerExtensions
{
    /// <summary>Lets a random food of the level fly to a cell.</summary>
    public static PieceAction? CreateFoodPlacer(this QuorlBoard board, int u, int v, SeededRandom random,
        OriginPositionTypes posType, PlayerSides side, float duration) =>
        board.PlayingLevel?.GetRandomPieceInfo(SpawnLibraryType.Default, random, true, null, 10) is { } food
            ? board.CreatePiecePlacer(CreateCellRequest(new(u, v), food.Key, posType, side, duration))
            : null;

    /// <summary>Turns some foods into the given kind. Locked foods are only chosen if there aren't enough others.</summary>
    public static void CreateFoodPlacers(this QuorlBoard board, string key, int count, SeededRandom random,
        OriginPositionTypes posType, PlayerSides side, float duration)
    {
        if (board.PlayingLevel == null || PieceInfoManager.Global.GetInfo(key) == null) return;
        var cells = board.FindPositions(count, random, AreaModes.All,
            cell => IsOtherFood(cell) && !board.GetIsLocked(cell.U, cell.V),
            cell => IsOtherFood(cell) && board.GetIsLocked(cell.U, cell.V));
        board.PlaceOn(cells, key, posType, side, duration);

        bool IsOtherFood(Int2 cell) =>
            board.LayerMain.GetPiece(cell.U, cell.V) is { IsFood: true, IsEnergyPiece: false } piece && piece.TypeId != key;
    }

    /// <summary>Turns some pieces into donuts: first obstacles, then pieces in the upper half of the board, then any others.</summary>
    public static void CreateDonutPlacers(this QuorlBoard board, int count, SeededRandom random,
        OriginPositionTypes posType, PlayerSides side, float duration)
    {
        if (board.PlayingLevel == null || GameConfigInfo.Default.DonutPiece_Object is not { } donut) return;
        var pieces = board.FindPiecesToReplaceEnergy(board.Random, count, AreaModes.All, null,
            static piece => piece.IsObstacle, static piece => piece.V < 4, static piece => piece.V > 3);
        board.PlaceOn(pieces.Select(static piece => new Int2(piece.U, piece.V)), donut.Key, posType, side, duration);
    }

    static void PlaceOn(this QuorlBoard board, IEnumerable<Int2> cells, string key,
        OriginPositionTypes posType, PlayerSides side, float duration)
    {
        foreach (var cell in cells.ToArray()) board.CreatePiecePlacer(CreateCellRequest(cell, key, posType, side, duration)).Start();
    }

    static PieceActionRequest CreateCellRequest(Int2 cell, string key,
        OriginPositionTypes posType, PlayerSides side, float duration) =>
        new()
        {
            FindOption = PieceFindOptions.FixedPosition,
            FixedPosition = cell,
            OriginPosition = posType,
            Side = side,
            TypeHint = key,
            Duration = duration,
        };
}

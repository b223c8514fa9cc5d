namespace TavrikScripts.Functions;

// Pieces by their cells or their kinds. A cell's column U counts from the left, its row V from the top.
public static partial class GameFunction
{
    /// <summary>Where the last piece has landed that was placed by a skill or a rule; -1, -1 when it has gone.</summary>
    public static UVPosition GetLastPlacedPosition(FunctionContext? ctx) =>
        Board?.LastPlacedPiece is { } piece ? new(piece.U, piece.V) : new(-1, -1);

    public static string? GetLastPlacedTypeId(FunctionContext? ctx) => Board?.LastPlacedPiece?.TypeId;

    public static UVPosition[] GetPiecePositionsByTypeId(FunctionContext? ctx, [Key<PieceInfo>] string? typeId, LayerId layerId) =>
        [.. FindPieces(layerId, typeId).Select(static piece => new UVPosition(piece.U, piece.V))];

    public static int GetPieceCount(FunctionContext? ctx, [Key<PieceInfo>] string? pieceKey, LayerId layerId) =>
        FindPieces(layerId, pieceKey).Length;

    /// <summary>Takes all pieces of a kind away. They score nothing, and nobody collects them.</summary>
    public static void RemovePiecesById(FunctionContext? ctx, LayerId layerId, [Key<PieceInfo>] string? pieceId)
    {
        foreach (var piece in FindPieces(layerId, pieceId)) Board?.RemovePiece(piece);
    }

    public static void RemovePieces(FunctionContext? ctx, LayerId layerId, UVPosition?[]? positions)
    {
        foreach (var piece in FindPieces(layerId, positions)) Board?.RemovePiece(piece);
    }

    /// <summary>Takes all pieces of these kinds away, without any effect.</summary>
    public static void CleanUpByPieceIds(FunctionContext? ctx, LayerId layerId, string?[]? pieceIds)
    {
        if (Board is not { } board || pieceIds == null) return;
        foreach (var piece in FindPieces(layerId, piece => pieceIds.Contains(piece.TypeId)))
            if (piece.IsInBoard) piece.Destroy(board);
    }

    /// <summary>Puts a piece into a cell, in place of what stands there.</summary>
    /// <param name="pieceId">Its key, with or without "Piece_".</param>
    public static void CreatePiece(FunctionContext? ctx, LayerId layerId, int u, int v, [Key<PieceInfo>] string? pieceId)
    {
        if (pieceId?.StartsWith("Piece_", StringComparison.Ordinal) == false) pieceId = "Piece_" + pieceId;
        if (Goal != null && FindKind(pieceId) is { } kind && kind.Layer == layerId && IsInBoard(u, v))
            Board?.GetLayer(layerId)?.CreatePiece(u, v, pieceId);
    }

    /// <summary>Lets a piece fly to a cell, from the player's step counter or the defender's tower, once nothing else moves.</summary>
    public static void PlacePieceFromBase(FunctionContext? ctx, [Key<PieceInfo>] string? pieceId, int u, int v, PlayerSides fromBaseSide)
    {
        if (FindKind(pieceId) == null || !IsInBoard(u, v)) return;
        var isMine = fromBaseSide == PlayerSides.MySide;
        Board!.CreatePiecePlacer(new()
        {
            TypeHint = pieceId,
            OriginPosition = isMine ? OriginPositionTypes.Step : OriginPositionTypes.Tower,
            Side = isMine ? PlayerSides.MySide : PlayerSides.DefenderSide,
            FindOption = PieceFindOptions.FixedPosition,
            FixedPosition = new(u, v),
            Sound = isMine ? "Game_PieceFly" : "Game_Garbage",
        });
    }

    /// <summary>Lays out the main layer of another level's map.</summary>
    /// <param name="fillFood">Fills the free cells with this level's foods.</param>
    public static void FillMainLayer(FunctionContext? ctx, [Key<LevelInfo>] string? levelKey, bool fillFood)
    {
        if (LevelInfoManager.Global.GetInfo(levelKey) is { } level) Board?.LayerMain.FillMapCode(level.LayerMain, fillFood, false);
    }

    static bool IsInBoard(int u, int v) => Board?.LayerMain.IsInBoardUV(u, v) == true;

    /// <summary>A kind of piece that can lie on the board.</summary>
    static PieceInfo? FindKind(string? key) =>
        PieceInfoManager.Global.GetInfo(key) is { SpecialType: not SpecialPieceType.Void } kind && Board?.GetLayer(kind.Layer) != null
            ? kind : null;

    // Whatever happens to the pieces may change the board at once.
    static QuorlPiece[] FindPieces(LayerId layerId, Predicate<QuorlPiece>? condition = null) =>
        [.. Board?.GetLayer(layerId)?.FindPieces(condition) ?? []];

    static QuorlPiece[] FindPieces(LayerId layerId, string? key) => FindPieces(layerId, piece => piece.TypeId == key);

    static QuorlPiece[] FindPieces(LayerId layerId, IEnumerable<UVPosition?>? cells) =>
        Board?.GetLayer(layerId) is not { } layer || cells == null ? []
            : [.. cells.OfType<UVPosition>().Select(cell => layer.GetPiece(cell.U, cell.V)).OfType<QuorlPiece>()];
}

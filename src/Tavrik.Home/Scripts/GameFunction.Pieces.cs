namespace TavrikScripts.Functions;

// Finds and changes pieces by their cells or their kinds. The column U of a cell counts from the left, its row V from the top.
partial class GameFunction
{
    /// <summary>Returns the cell of the last piece that a skill or a rule has placed. If the piece is gone, returns -1, -1.</summary>
    public static UVPosition GetLastPlacedPosition(FunctionContext? ctx) =>
        Board?.LastPlacedPiece is { } piece ? new(piece.U, piece.V) : new(-1, -1);

    public static string? GetLastPlacedTypeId(FunctionContext? ctx) => Board?.LastPlacedPiece?.TypeId;

    public static UVPosition[] GetPiecePositionsByTypeId(FunctionContext? ctx, [Key<PieceInfo>] string? typeId, LayerId layerId) =>
        [.. FindPieces(layerId, typeId).Select(static piece => new UVPosition(piece.U, piece.V))];

    public static int GetPieceCount(FunctionContext? ctx, [Key<PieceInfo>] string? pieceKey, LayerId layerId) =>
        FindPieces(layerId, pieceKey).Length;

    /// <summary>Removes all pieces of a kind. They give no points and don't count for the goal.</summary>
    public static void RemovePiecesById(FunctionContext? ctx, LayerId layerId, [Key<PieceInfo>] string? pieceId)
    {
        foreach (var piece in FindPieces(layerId, pieceId)) Board?.RemovePiece(piece);
    }

    public static void RemovePieces(FunctionContext? ctx, LayerId layerId, UVPosition?[]? positions)
    {
        foreach (var piece in FindPieces(layerId, positions)) Board?.RemovePiece(piece);
    }

    /// <summary>Removes all pieces of these kinds, without an animation.</summary>
    public static void CleanUpByPieceIds(FunctionContext? ctx, LayerId layerId, string?[]? pieceIds)
    {
        if (Board is not { } board || pieceIds == null) return;
        foreach (var piece in FindPieces(layerId, piece => pieceIds.Contains(piece.TypeId)))
            if (piece.IsInBoard) piece.Destroy(board);
    }

    /// <summary>Creates a piece in a cell, in place of the one that is there.</summary>
    /// <param name="pieceId">The key of the kind, with or without "Piece_".</param>
    public static void CreatePiece(FunctionContext? ctx, LayerId layerId, int u, int v, [Key<PieceInfo>] string? pieceId)
    {
        if (pieceId?.StartsWith("Piece_", StringComparison.Ordinal) == false) pieceId = "Piece_" + pieceId;
        if (Goal != null && FindKind(pieceId) is { } kind && kind.Layer == layerId && IsInBoard(u, v))
            Board?.GetLayer(layerId)?.CreatePiece(u, v, pieceId);
    }

    /// <summary>
    /// Lets a piece fly to a cell, from the player's step counter or the defender's tower. It starts when nothing else is moving.
    /// </summary>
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
            Sound = isMine ? Tavrik.Sounds.Game_PieceFly : Tavrik.Sounds.Game_Garbage,
        });
    }

    /// <summary>Replaces the main layer by the one from another level's map.</summary>
    /// <param name="fillFood">Whether to fill the free cells with random foods.</param>
    public static void FillMainLayer(FunctionContext? ctx, [Key<LevelInfo>] string? levelKey, bool fillFood)
    {
        if (LevelInfoManager.Global.GetInfo(levelKey) is { } level)
            Board?.LayerMain.FillMapCode(level.LayerMain, fillFood, false);
    }

    static bool IsInBoard(int u, int v) => Board?.LayerMain.IsInBoardUV(u, v) == true;

    /// <summary>Returns a kind of piece, or null if there is none that can be on the board.</summary>
    static PieceInfo? FindKind(string? key) =>
        PieceInfoManager.Global.GetInfo(key) is { SpecialType: not SpecialPieceType.Void } kind && Board?.GetLayer(kind.Layer) != null
            ? kind : null;

    // Returns a copy, because the caller may change the board while it uses the pieces.
    static QuorlPiece[] FindPieces(LayerId layerId, Predicate<QuorlPiece>? condition = null) =>
        [.. Board?.GetLayer(layerId)?.FindPieces(condition) ?? []];

    static QuorlPiece[] FindPieces(LayerId layerId, string? key) => FindPieces(layerId, piece => piece.TypeId == key);

    static QuorlPiece[] FindPieces(LayerId layerId, IEnumerable<UVPosition?>? cells) =>
        Board?.GetLayer(layerId) is not { } layer || cells == null ? []
            : [.. cells.OfType<UVPosition>().Select(cell => layer.GetPiece(cell.U, cell.V)).OfType<QuorlPiece>()];
}

namespace TavrikScripts.Functions;

// Highlights for lessons. The rest of the board is darkened until the highlighted pieces are gone or the step ends.
partial class GameFunction
{
    /// <summary>Highlights pieces with a finger that taps them in turn. The player can't tap any other cells.</summary>
    public static void HighlightPieces(FunctionContext? ctx, UVPosition?[]? positions, LayerId layerId, FingerDir dir) =>
        Highlight(positions, layerId, multiple: false);

    /// <summary>Highlights pieces with a finger at each of them. The player can't tap any other cells.</summary>
    public static void HighlightPiecesMultiple(FunctionContext? ctx, UVPosition?[]? positions, LayerId layerId) =>
        Highlight(positions, layerId, multiple: true);

    public static void HighlightPiecesNoHint(FunctionContext? ctx, UVPosition?[]? positions, LayerId layerId) =>
        HighlightPiecesMultiple(ctx, positions, layerId);

    /// <summary>
    /// Shows how to drag a piece from one cell to another. Call <see cref="SetMoveEnabled"/> afterwards, so that the
    /// player can do it.
    /// </summary>
    public static void HighlightPieceDrag(FunctionContext? ctx, UVPosition? posFrom, UVPosition? posTo, LayerId layerId, FingerDir dir)
    {
        if (posFrom != null && posTo != null) Board?.HighlightPieceDrag(posFrom, posTo, layerId);
    }

    /// <summary>Highlights all pieces of a kind. The player can still tap any cell.</summary>
    public static void HighlightPiecesByTypeId(FunctionContext? ctx, [Key<PieceInfo>] string? typeId, LayerId layerId) =>
        Board?.HighlightPiecesByTypeId(typeId, layerId);

    /// <summary>Removes the highlights, and lets the player move pieces again.</summary>
    public static void CancelHighlightPieces(FunctionContext? ctx, LayerId layerId) => Board?.CancelHighlightPieces(layerId);

    /// <summary>Whether the player can move pieces by hand. Every highlight prevents this.</summary>
    public static void SetMoveEnabled(FunctionContext? ctx, bool enable) => Config?.PieceMoveDisabled = !enable;

    static void Highlight(UVPosition?[]? positions, LayerId layerId, bool multiple) =>
        Board?.HighlightPieces([.. positions?.OfType<UVPosition>() ?? []], layerId, multiple);
}

namespace TavrikScripts.Functions;

// What a lesson points out on the board. The rest of it darkens, until the highlighted pieces have gone or the step ends.
public static partial class GameFunction
{
    /// <summary>Lets the player tap only these cells; a finger taps them in turn.</summary>
    public static void HighlightPieces(FunctionContext? ctx, UVPosition?[]? positions, LayerId layerId, FingerDir dir) =>
        Highlight(positions, layerId, multiple: false);

    /// <summary>The same with a finger at each of them.</summary>
    public static void HighlightPiecesMultiple(FunctionContext? ctx, UVPosition?[]? positions, LayerId layerId) =>
        Highlight(positions, layerId, multiple: true);

    public static void HighlightPiecesNoHint(FunctionContext? ctx, UVPosition?[]? positions, LayerId layerId) =>
        HighlightPiecesMultiple(ctx, positions, layerId);

    /// <summary>Shows how to drag a piece from one cell to another. Allow it with <see cref="SetMoveEnabled"/>.</summary>
    public static void HighlightPieceDrag(FunctionContext? ctx, UVPosition? posFrom, UVPosition? posTo, LayerId layerId, FingerDir dir)
    {
        if (posFrom != null && posTo != null) Board?.HighlightPieceDrag(posFrom, posTo, layerId);
    }

    /// <summary>Shows all pieces of a kind; the player can still tap any cell.</summary>
    public static void HighlightPiecesByTypeId(FunctionContext? ctx, [Key<PieceInfo>] string? typeId, LayerId layerId) =>
        Board?.HighlightPiecesByTypeId(typeId, layerId);

    /// <summary>Ends every highlight, and allows drags again.</summary>
    public static void CancelHighlightPieces(FunctionContext? ctx, LayerId layerId) => Board?.CancelHighlightPieces(layerId);

    /// <summary>Whether the player can move pieces by hand. Every highlight forbids it.</summary>
    public static void SetMoveEnabled(FunctionContext? ctx, bool enable) => Config?.PieceMoveDisabled = !enable;

    static void Highlight(UVPosition?[]? positions, LayerId layerId, bool multiple) =>
        Board?.HighlightPieces([.. positions?.OfType<UVPosition>() ?? []], layerId, multiple);
}

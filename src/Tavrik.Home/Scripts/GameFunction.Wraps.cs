/*
 * Scripts set or replace wraps here: each function selects pieces of one layer with FindPieces,
 * and Wrap applies a single wrap type to them. Functions that take the wrap as text convert it
 * with GetWrap first, while the two for foods use fixed types on the main layer.
 */
namespace TavrikScripts.Functions;

// The wraps around pieces: "None", "Ice", "SleepOneStep", "Jam", "Light" or "Dark".
partial class GameFunction
{
    public static void FreezeAllFoods(FunctionContext? ctx) =>
        Wrap(FindPieces(LayerId.Main, static piece => piece.IsFood), PieceWrapType.Ice, true);

    /// <summary>Wraps random foods in light.</summary>
    public static void MakeLightFoods(FunctionContext? ctx, int count)
    {
        var foods = FindPieces(LayerId.Main, static piece => piece.IsFood);
        // Shuffles in place, so the first entries become a random choice. Without a game the array
        // is empty, and the check keeps the null Board from being used.
        if (foods.Length > 0) foods.Shuffle(Board!.Random);
        // A count above the number of foods wraps them all; zero or less wraps none.
        Wrap(foods.Take(count), PieceWrapType.Light, true);
    }

    public static void SetWrapType(FunctionContext? ctx, LayerId layerId, int u, int v, string? wrapType, bool withEffect) =>
        SetWrapTypeRect(ctx, layerId, u, v, 1, 1, wrapType, withEffect);

    public static void SetWrapTypeRect(
        FunctionContext? ctx, LayerId layerId, int u, int v, int width, int height, string? wrapType, bool withEffect) =>
        Wrap(FindPieces(layerId, piece => IsWithin(piece.U, u, width) && IsWithin(piece.V, v, height)), GetWrap(wrapType), withEffect);

    public static void SetWrapTypes(FunctionContext? ctx, LayerId layerId, UVPosition?[]? positions, string? wrapType, bool withEffect) =>
        Wrap(FindPieces(layerId, positions), GetWrap(wrapType), withEffect);

    public static void SetWrapTypeAll(FunctionContext? ctx, LayerId layerId, string? wrapType, bool withEffect) =>
        Wrap(FindPieces(layerId), GetWrap(wrapType), withEffect);

    public static void SetWrapTypeByPieceId(
        FunctionContext? ctx, LayerId layerId, [Key<PieceInfo>] string? pieceId, string? wrapType, bool withEffect) =>
        Wrap(FindPieces(layerId, pieceId), GetWrap(wrapType), withEffect);

    /// <summary>
    /// The end is exclusive: start 2 and length 3 accept 2, 3 and 4. The sum is a long so that a
    /// start near int.MaxValue can't overflow.
    /// </summary>
    static bool IsWithin(int place, int start, int length) => place >= start && place < (long)start + length;

    static void Wrap(IEnumerable<QuorlPiece> pieces, PieceWrapType wrap, bool withEffect)
    {
        foreach (var piece in pieces) piece.SetWrap(wrap, withEffect);
    }
}

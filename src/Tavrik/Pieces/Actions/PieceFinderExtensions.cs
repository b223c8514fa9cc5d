namespace Tavrik.Game.PieceActions;

/// <summary>
/// Finds random pieces and cells by prioritised conditions. All draws are made during the call; replays rely on their number and
/// order.
/// </summary>
public static partial class PieceFinderExtensions
{
    public static IEnumerable<QuorlPiece> FindMainPieces(this QuorlBoard board, int count, SeededRandom random,
        AreaModes areaMode, params Predicate<QuorlPiece>[] conditions) =>
        LayerdFilter.Filter(condition => board.FindMainPieces(condition, areaMode), random, count, conditions);

    public static IEnumerable<Int2> FindPositions(this QuorlBoard board, int count, SeededRandom random,
        AreaModes areaMode, params Predicate<Int2>[] conditions) =>
        LayerdFilter.Filter(condition => board.FindPositions(condition, areaMode), random, count, conditions);

    /// <summary>
    /// Finds pieces that can become special ones: first obstacles that are easy to replace, then the preferred kind,
    /// then any food. If there are several conditions, this search is made for the first one, and for the next one only
    /// if there weren't enough pieces.
    /// </summary>
    public static IEnumerable<QuorlPiece> FindPiecesToReplaceEnergy(this QuorlBoard board, SeededRandom random, int count,
        AreaModes areaMode, string? typeHint, params Predicate<QuorlPiece>[] conditions)
    {
        if (conditions.Length > 1)
            return LayerdFilter.Filter<QuorlPiece>(rank => board.FindPiecesToReplaceEnergy(random, count, areaMode, typeHint, rank),
                random, count, conditions);

        var condition = conditions.FirstOrDefault();
        return board.FindMainPieces(count, random, areaMode,
            Free(static piece => piece.Info.ReplacementLevel == ReplacementLevels.Level3),
            Free(static piece => piece.Info.ReplacementLevel == ReplacementLevels.Level2),
            Free(static piece => piece.Info.ReplacementLevel == ReplacementLevels.Level1),
            Free(piece => piece.TypeId == typeHint),
            Free(static piece => piece.IsFood));

        Predicate<QuorlPiece> Free(Predicate<QuorlPiece> rank) =>
            piece => piece is { IsOperating: false, IsEnergyPiece: false } && rank(piece) && condition?.Invoke(piece) != false;
    }

    /// <summary>Finds pieces that can become special ones of the defender: first the preferred kind, then any food.</summary>
    public static IEnumerable<QuorlPiece> FindPiecesToReplaceEnergyDefend(this QuorlBoard board,
        SeededRandom random, int count, AreaModes areaMode, string? typeHint) =>
        board.FindMainPieces(count, random, areaMode,
            piece => piece is { IsOperating: false, IsEnergyPiece: false } && piece.TypeId == typeHint,
            static piece => piece is { IsOperating: false, IsEnergyPiece: false, IsFood: true });
}

namespace Tavrik.Data;

// Picks random pieces for the level. Replays rely on the number of random draws, which depends on the position of the
// picked kind in its library.
partial class LevelInfo
{
    /// <summary>Picks a kind of piece from a library. The weights decide how likely each kind is.</summary>
    public PieceInfo? GetRandomPieceInfo(SpawnLibraryType type, SeededRandom random)
    {
        var library = GetLibrary(type);
        var rest = 0;
        foreach (var entry in library) rest += entry.Rate;
        foreach (var entry in library)
        {
            if (random.Range(0, rest) < entry.Rate) return entry.Piece_Object;
            rest -= entry.Rate;
        }
        return library.Length == 0 ? null : library[^1].Piece_Object;
    }

    /// <summary>Picks until the kind is allowed. Returns null after <paramref name="retryCount"/> attempts.</summary>
    public PieceInfo? GetRandomPieceInfo(SpawnLibraryType type, SeededRandom random, bool mustFood, string? except, int retryCount)
    {
        if (GetLibrary(type).Length == 0) return null;
        for (var i = 0; i < retryCount; i++)
        {
            var piece = GetRandomPieceInfo(type, random);
            if (mustFood && piece is not { IsFood: true }) continue;
            if (except == null || piece?.Key != except) return piece;
        }
        return null;
    }

    public string? GetRandomPieceTypeId(SpawnLibraryType type, SeededRandom random) => GetRandomPieceInfo(type, random)?.Key;

    public string? GetRandomPieceTypeId(SpawnLibraryType type, SeededRandom random, bool mustFood, string? except, int retryCount) =>
        GetRandomPieceInfo(type, random, mustFood, except, retryCount)?.Key;

    public PieceInfo? GetPieceInfo(SpawnLibraryType type, int index) => GetLibrary(type).GetArrayItemSafe(index)?.Piece_Object;

    public IEnumerable<PieceInfo> GetPieceInfos(SpawnLibraryType type) =>
        GetLibrary(type).Select(entry => entry.Piece_Object).OfType<PieceInfo>();

    public PieceWrapType GetRandomPieceWrapType(SeededRandom random) =>
        WrapType != PieceWrapType.None && random.Range(0, 100) < WrapRate ? WrapType : PieceWrapType.None;

    PieceSetup[] GetLibrary(SpawnLibraryType type) => type switch
    {
        SpawnLibraryType.Default => Pieces,
        SpawnLibraryType.A => PiecesA,
        SpawnLibraryType.B => PiecesB,
        SpawnLibraryType.C => PiecesC,
        SpawnLibraryType.D => PiecesD,
        _ => [],
    };
}

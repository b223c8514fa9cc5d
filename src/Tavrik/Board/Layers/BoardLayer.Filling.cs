namespace Tavrik.Game;

// Fills the layer at the start of a game, row by row. Each cell draws its own random numbers.
partial class BoardLayer
{
    const int MaxFillPasses = 10;
    const string VoidCode = "Void";

    /// <summary>Lays out the pieces of a map, which contains a code for each cell, row by row from the top.</summary>
    public void FillMapCode(string? codes, bool fillRandom, bool mustNormal, string? except = null)
    {
        if (string.IsNullOrEmpty(codes))
        {
            if (fillRandom) FillRandomAll(mustNormal, false);
            return;
        }
        var map = codes.Split(',');
        if (map.Length != SizeU * SizeV) return;
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++) Place(u, v, CreatePiece(map[u + v * SizeU], except));
        if (fillRandom) FillFreeCells(map, mustNormal, false);
    }

    QuorlPiece? CreatePiece(string code, string? except)
    {
        if (code is "E" or VoidCode) return null;
        if (code is ['N', 'u', 'm', >= '1' and <= '8' and var number])
            return _board.CreatePiece(SpawnLibraryType.Default, number - '1');
        var key = "Piece_" + code;
        return key == except ? null : _board.CreatePiece(key);
    }

    /// <summary>Puts random pieces into all free cells so that nothing matches yet.</summary>
    public void FillRandom(bool mustFood) => FillFreeCells(null, mustFood, false);

    /// <summary>
    /// Puts random pieces into all free cells except those that the map keeps empty. If the map doesn't have a code for
    /// each cell, nothing changes.
    /// </summary>
    public void FillRandom(string? codes, bool mustFood)
    {
        var map = codes?.Split(',');
        if (map?.Length == SizeU * SizeV) FillFreeCells(map, mustFood, false);
    }

    /// <param name="fake">Lets the pieces fly in from all sides.</param>
    public void FillRandomAll(bool mustFood, bool fake) => FillFreeCells(null, mustFood, fake);

    void FillFreeCells(string[]? map, bool mustFood, bool fake)
    {
        for (var pass = 0; pass < MaxFillPasses; pass++)
        {
            for (var v = 0; v < SizeV; v++)
                for (var u = 0; u < SizeU; u++)
                {
                    if (GetPiece(u, v) != null || map?[u + v * SizeU] == VoidCode || _board.LayerDown.GetBlockPiece(u, v))
                        continue;
                    if (CreateRandomPiece(u, v, false, mustFood, SpawnLibraryType.Default) is { } piece && fake)
                        ComeFlying(piece);
                }
            var matches = CalculateMatches();
            if (!matches.HasPop) return;
            matches.DestroyAndReGen(_board, mustFood);
        }
    }

    static void ComeFlying(QuorlPiece piece)
    {
        var random = RandomHelper.Unseeded;
        piece.PieceView.FakeMove(random.Range(-10, 10), random.Range(-10, 10), 1, Ease.OutQuad);
    }

    /// <summary>Puts a piece of the same kind into every cell.</summary>
    public void FillAll(PieceInfo? info)
    {
        if (info == null) return;
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++) Place(u, v, _board.CreatePiece(info.Key));
    }

    public PieceMatchCollection CalculateMatches()
    {
        var matches = new PieceMatchCollection();
        matches.Calculate(this);
        return matches;
    }
}

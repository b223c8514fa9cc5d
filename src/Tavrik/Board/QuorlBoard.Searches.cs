namespace Tavrik.Game;

// Searches go column by column, and recorded games rely on that order.
partial class QuorlBoard
{
    /// <summary>Finds the pieces on the Main layer that meet a condition in a part of the board.</summary>
    public IEnumerable<QuorlPiece> FindMainPieces(Predicate<QuorlPiece> condition, AreaModes areaMode) =>
        SearchArea(areaMode, area => _layerMain.FindPieces(piece => area(new(piece.U, piece.V)) && condition(piece)));

    public IEnumerable<Int2> FindPositions(Predicate<Int2> condition) => _layerMain.FindPositions(condition);

    public IEnumerable<Int2> FindPositions(Predicate<Int2> condition, AreaModes areaMode) =>
        SearchArea(areaMode, area => _layerMain.FindPositions(cell => area(cell) && condition(cell)));

    IEnumerable<T> SearchArea<T>(AreaModes areaMode, Func<Predicate<Int2>, IEnumerable<T>> find) => areaMode switch
    {
        AreaModes.All => find(static _ => true),
        AreaModes.Attack => find(InAttackArea),
        AreaModes.AttackAndBesides => find(cell => GetIsInOrBesideAttackArea(cell.U, cell.V)),
        AreaModes.AttackThenDefend => find(InAttackArea).Any() ? find(InAttackArea) : find(InDefendArea),
        AreaModes.Defend or AreaModes.DefendThenTop => find(InDefendArea),
        AreaModes.AttackThenTop => find(InAttackArea).Any() ? find(InAttackArea) : find(static cell => cell.V == 0),
        _ => [],
    };

    bool InAttackArea(Int2 cell) => GetIsInAttackArea(cell.U, cell.V);
    bool InDefendArea(Int2 cell) => GetIsInDefendArea(cell.U, cell.V);

    /// <summary>Returns a random piece that meets a condition. If there is none, returns null and draws no random number.</summary>
    public QuorlPiece? FindMainPieceRandom(Predicate<QuorlPiece> condition, AreaModes areaMode) =>
        PickRandom(_pieceCache, FindMainPieces(condition, areaMode), out var piece) ? piece : null;

    public Int2? FindRandomPosition(Predicate<Int2> condition, AreaModes areaMode) =>
        PickRandom(_int2Cache, FindPositions(condition, areaMode), out var cell) ? cell : null;

    bool PickRandom<T>(List<T> cache, IEnumerable<T> candidates, out T? picked)
    {
        if (cache.Count > 0) throw new InvalidOperationException("A random search runs inside another.");
        picked = default;
        try
        {
            cache.AddRange(candidates);
            if (cache.Count == 0) return false;
            picked = cache[_rnd.Range(0, cache.Count)];
            return true;
        }
        finally
        {
            cache.Clear();
        }
    }

    /// <summary>Whether the area contains a dish whose content can be replaced.</summary>
    public bool CheckDishReplacer(OriginPositionTypes posType, PlayerSides side, AreaModes areaMode, Predicate<QuorlPiece> condition) =>
        FindMainPieces(piece => !piece.IsOperating && piece.IsCompondDish && condition(piece), areaMode).Any();

    public string[] GetFoodTypesInBoard() =>
        [.. _layerMain.FindPieces(static piece => piece.IsFood).Select(static piece => piece.TypeId).Distinct()];
}

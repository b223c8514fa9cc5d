namespace Tavrik.Game;

// Plans runs of at least three equal foods, for one kind of food after the other.
partial class StickHintCollection
{
    const int MinRun = 3;

    readonly HashSet<Int2> _used = [];
    readonly List<PieceInfo> _foodTypes = [];

    /// <summary>Finds foods that would make foods on the stick pop.</summary>
    /// <param name="powerPiece">Whether to include taps on pieces that the stick can pick up from anywhere.</param>
    public void CalculateFood(bool powerPiece)
    {
        Clear();
        if (board.IsReplaying || board.PlayingLevel == null) return;
        ListFoodTypes(board.PlayingLevel);
        string[] stick = [.. board.StickMain.Pieces.Select(static piece => piece.TypeId)];
        foreach (var food in _foodTypes.ToArray()) Add(new(board.StickMain.StickSize, stick), food, powerPiece);
        if (FoodHints.Count == 0 && board.StickMain.RestSpace > 0) TryWithOnePieceMore(stick, powerPiece);
        FoodHints.Sort(static (a, b) => b.Score.CompareTo(a.Score));
    }

    /// <summary>Whether the stick can reach as many pieces as it has room for.</summary>
    public bool CanFillStick()
    {
        _used.Clear();
        for (var u = 0; u < board.LayerMain.SizeU; u++)
            while (_used.Count < board.StickMain.RestSpace && GetUnblockedButtomId(u, out var v) != null) _used.Add(new(u, v));
        return _used.Count >= board.StickMain.RestSpace;
    }

    void ListFoodTypes(LevelInfo level)
    {
        _foodTypes.Clear();
        _foodTypes.AddRange(level.GetPieceInfos(SpawnLibraryType.Default));
        if (PieceInfoManager.Global.GetInfo(GameConfigInfo.Default.EggOpenedPiece) is { } egg && !_foodTypes.Contains(egg))
            _foodTypes.Add(egg);
        if (board.StickMain.GetPieceAt(0) is { } top) MoveToFront(top.Info);
    }

    void MoveToFront(PieceInfo food)
    {
        _foodTypes.RemoveAll(other => other.Key == food.Key);
        _foodTypes.Insert(0, food);
    }

    void Add(StickFoodHint hint, PieceInfo food, bool powerPiece)
    {
        _used.Clear();
        foreach (var position in hint.Positions) _used.Add(new(position.U, position.V));
        CalculateStickEntry(hint, food, powerPiece);
        if (hint.PopCount == 0) return;
        hint.CalculateScoreAndShrink();
        FoodHints.Add(hint);
    }

    /// <summary>Finds runs that become possible when the stick first takes a piece that doesn't belong to them.</summary>
    void TryWithOnePieceMore(string[] stick, bool powerPiece)
    {
        for (var u = 0; u < board.LayerMain.SizeU; u++)
        {
            _used.Clear();
            if (GetUnblockedButtomId(u, out var v) is not { } first || board.GetClickInteractionPiece(u, v) != null) continue;
            foreach (var food in _foodTypes.ToArray())
            {
                var hint = new StickFoodHint(board.StickMain.StickSize, [first, .. stick]) { RedundantCount = 1 };
                hint.Positions.Add(new(u, v, false));
                Add(hint, food, powerPiece);
            }
        }
    }

    /// <summary>Plans a run of a food, then more runs while there is room on the stick.</summary>
    void CalculateStickEntry(StickFoodHint hint, PieceInfo food, bool powerPiece)
    {
        if (!CalculateStickOneStep(hint, food, powerPiece)) return;
        do
        {
            _foodTypes.Shuffle(_random);
            if (PieceInfoManager.Global.GetInfo(hint.GetPieceTypeIdFromTop()) is { } top) MoveToFront(top);
        }
        while (hint.RestCount >= MinRun && _foodTypes.Exists(next => CalculateStickOneStep(hint, next, powerPiece)));
    }

    bool CalculateStickOneStep(StickFoodHint hint, PieceInfo food, bool powerPiece)
    {
        var run = hint.GetPieceCountInARowFromTop(food.Key);
        var rest = hint.RestCount;
        if (rest == 0 || run + rest < MinRun) return false;
        var positions = new List<HintPosition>();
        if (powerPiece)
            foreach (var piece in board.FindMainPieces(piece => CanTap(piece, food), AreaModes.All).Take(rest))
                Use(piece.U, piece.V, true);
        for (var u = 0; u < board.LayerMain.SizeU; u++)
            while (positions.Count < rest && GetUnblockedButtomId(u, out var v) is { } typeId && Continues(typeId, food)) Use(u, v, false);

        var count = run + positions.Count;
        if (count < MinRun)
        {
            foreach (var position in positions) _used.Remove(new(position.U, position.V));
            return false;
        }
        hint.Positions.AddRange(positions);
        hint.MockStickPieces.AddRange(positions.Select(_ => food.Key));
        hint.RelievePieceCount += run;
        hint.PopCount += count;
        hint.PieceSkip += count;
        hint.MaxMatchCount = Math.Max(hint.MaxMatchCount, count);
        hint.EnergyForMe += count * board.MyPetList.GetEnergyMatchedPetCount(food);
        hint.EnergyForDefender += count * board.DefenderPetList.GetEnergyMatchedPetCount(food);
        return true;

        void Use(int u, int v, bool click)
        {
            positions.Add(new(u, v, click));
            _used.Add(new(u, v));
        }
    }

    static bool Continues(string typeId, PieceInfo food) =>
        typeId == food.Key || typeId == GameConfigInfo.Default.RainbowPiece || typeId == GameConfigInfo.Default.DonutPiece;

    /// <summary>Whether a tap puts the piece on the stick, where it continues a run of the food.</summary>
    bool CanTap(QuorlPiece piece, PieceInfo food) =>
        (piece.IsRainbow || piece.TypeId == food.Key) && piece.CanPutInStick && !_used.Contains(new(piece.U, piece.V))
        && !board.GetIsLocked(piece.U, piece.V) && piece.GetHasClickInteraction(board);

    /// <summary>Returns the kind of the piece that the stick would take first in a column, or null if it can't take any.</summary>
    string? GetUnblockedButtomId(int u, out int v)
    {
        for (v = board.LayerMain.SizeV - 1; v >= 0; v--)
        {
            if (StopsStick(board.LayerUp.GetPiece(u, v))) break;
            var piece = board.LayerMain.GetPiece(u, v);
            if (StopsStick(piece)) break;
            if (piece is { IsFloating: false, CanPutInStick: true } && !_used.Contains(new(u, v))) return piece.TypeId;
        }
        v = -1;
        return null;

        static bool StopsStick(QuorlPiece? piece) => piece is { IsBlockingStickUp: true } or { StickTouchPop: true };
    }
}

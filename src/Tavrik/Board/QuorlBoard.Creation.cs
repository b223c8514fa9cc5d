namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Creates a piece without placing it on the board. Returns null if the kind is unknown or void.</summary>
    public QuorlPiece? CreatePiece(string? key) => CreatePiece(PieceInfoManager.Global.GetInfo(key));

    public QuorlPiece? CreatePiece(SpawnLibraryType lib, int index) => CreatePiece(_playingLevel?.GetPieceInfo(lib, index));

    QuorlPiece? CreatePiece(PieceInfo? kind)
    {
        if (kind == null || kind.SpecialType == SpecialPieceType.Void) return null;
        var piece = BoardView.CreatePiece();
        piece.InitializePieceInfo(kind);
        return piece;
    }

    /// <summary>Creates a random piece from one of the level's libraries.</summary>
    public QuorlPiece? CreateRandomPiece(bool mustFood, SpawnLibraryType type, string? except = null)
    {
        if (_playingLevel?.GetRandomPieceInfo(type, _rnd, mustFood, except, 10) is not { } kind || CreatePiece(kind) is not { } piece)
            return null;
        piece.SetWrap(_playingLevel.GetRandomPieceWrapType(_rnd), true);
        if (RecorderExInfoEnabled) RecordExInfo("CreateRandomPiece", 0, 0, 0, kind.Key);
        return piece;
    }

    /// <summary>Puts a new piece into a cell if the cell is free. Stacked kinds get the given thickness.</summary>
    public QuorlPiece? CreatePieceOnMainLayerSafe(int u, int v, string? key, int stackCount)
    {
        if (PieceInfoManager.Global.GetInfo(key) is not { } kind || !_layerMain.IsInBoardUV(u, v)) return null;
        if (_layerDown.GetBlockPiece(u, v) || _layerMain.GetPiece(u, v) != null) return null;
        if (CreatePiece(kind.Group != null ? kind.Group.GetPieceKeyMinMax(stackCount) : key) is not { } piece) return null;
        _layerMain.SetPiece(u, v, piece, ease: Ease.OutBack);
        return piece;
    }

    /// <summary>Returns the kind of piece that the level limits if one is due, otherwise null. At most one appears in each step.</summary>
    public PieceInfo? RequestLimitedPiece(SpawnLibraryType spawnType)
    {
        if (_playingLevel is not { LimitedPieceCount: > 0 } level || LimitedPieceCount >= level.LimitedPieceCount) return null;
        if (StatsRound.RoundLimitedPieceCreated != 0 || LimitedPieceStep < level.LimitedPieceStepSpan) return null;
        if (level.LimitedPieceSpawn != SpawnLibraryType.None && level.LimitedPieceSpawn != spawnType) return null;
        if (level.LimitedPiece_Object is not { } kind) return null;
        LimitedPieceCount++;
        StatsRound.RoundLimitedPieceCreated++;
        LimitedPieceStep = 0;
        return kind;
    }

    internal bool GetIsFillable(Int2 cell) => _layerMain.GetPiece(cell.U, cell.V) == null && !_layerDown.GetBlockPiece(cell.U, cell.V);

    /// <summary>Puts a random food into every free cell.</summary>
    /// <param name="onFloors">Whether to include cells with a piece on the layer below.</param>
    public void FillFoods(bool onFloors = true)
    {
        foreach (var cell in FindPositions(GetIsFillable).ToArray())
        {
            if (!onFloors && _layerDown.GetPiece(cell.U, cell.V) != null) continue;
            if (CreateRandomPiece(true, SpawnLibraryType.Default) is not { } food) continue;
            _layerMain.SetPiece(cell.U, cell.V, food);
            food.PieceView.ScaleUpDownEffect(1.5f, 0.3f, 2, 0);
        }
    }

    /// <summary>Lets foods fly into some of the free cells.</summary>
    public void FillFoodOnEmptyPlace(int count)
    {
        foreach (var cell in this.FindPositions(count, _rnd, AreaModes.All, GetIsFillable).ToArray())
            this.CreateFoodPlacer(cell.U, cell.V, _rnd, OriginPositionTypes.Step, PlayerSides.MySide, 1)?.Start();
    }

    /// <summary>Puts random pieces of any kind into all free cells, row by row.</summary>
    public void FillFoodOnEmptyArea()
    {
        if (_playingLevel == null) return;
        for (var v = 0; v < _layerMain.SizeV; v++)
            for (var u = 0; u < _layerMain.SizeU; u++)
                if (GetIsFillable(new(u, v)))
                    _layerMain.CreateRandomPiece(u, v, false, false, SpawnLibraryType.Default)?.PieceView.ScaleEnterEffect(0.3f, 0);
    }
}

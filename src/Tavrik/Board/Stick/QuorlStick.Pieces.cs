namespace Tavrik.Game;

partial class QuorlStick
{
    readonly List<PieceRef> _pieces = [];

    // Pieces skewered in this step, the newest first, including those that have left the stick since.
    readonly List<PieceRef> _stepPieces = [];

    public int PieceCount => _pieces.Count;
    public int PieceCountStep => _stepPieces.Count;
    public bool IsFull => PieceCount >= StickSize;
    public int RestSpace => Math.Max(0, StickSize - PieceCount);
    public IEnumerable<QuorlPiece> Pieces => _pieces.Select(static piece => piece.Piece);
    public IEnumerable<QuorlPiece> StepPieces => _stepPieces.Select(static piece => piece.Piece);

    public PieceRef? GetPieceRefAt(int index) => _pieces.GetListItemSafe(index);
    public QuorlPiece? GetPieceAt(int index) => GetPieceRefAt(index)?.Piece;
    public string? GetPieceTypeIdAt(int index) => GetPieceAt(index)?.TypeId;
    public bool ContainsPiece(QuorlPiece? piece) => _pieces.Exists(held => held.Piece == piece);
    public bool ContainsTypeId(string? typeId) => !string.IsNullOrEmpty(typeId) && _pieces.Exists(held => held.Piece.TypeId == typeId);
    internal bool Contains(PieceRef piece) => _pieces.Contains(piece);

    public int GetPieceCountInARowFromTop(string typeId)
    {
        var count = 0;
        while (GetPieceTypeIdAt(count) == typeId) count++;
        return count;
    }

    /// <summary>Adds a food to the stick for a skill.</summary>
    public PieceRef InternalInsert(QuorlPiece piece, bool canUndo)
    {
        if (piece.GetLogic<PieceLogic_Food>() == null) throw new ArgumentException($"{piece} is no food.", nameof(piece));
        var taken = Skewer(piece, canUndo);
        StickView.UpdatePiecesPosition(true);
        return taken;
    }

    /// <summary>Moves a piece from the board to the top of the stick. A dish blasts in its cell and becomes plain food.</summary>
    internal PieceRef Skewer(QuorlPiece piece, bool canUndo)
    {
        var food = piece.GetLogic<PieceLogic_Food>();
        var taken = new PieceRef(piece, piece.CompondDishType, LayerId.Main, piece.U, piece.V, food?.OverHot ?? 0);
        piece.Pickup(BoardMain);
        InternalInsert(taken, canUndo);
        food?.SetOverHot(BoardMain, 0);
        StickView.SetupStickPiece(piece);
        piece.StopFloating();
        if (piece.IsCompondDish)
        {
            if (!Ability.Defend_CanNotPierceDish)
                BoardMain.QueueDish(piece.TypeId, taken.U, taken.V, piece.CompondDishType, BlastOptions.None, 1);
            piece.UnmakeCompondDishPiece();
        }
        return taken;
    }

    public void InternalInsert(PieceRef piece, bool canUndo)
    {
        if (Ability.Attack_AutoArrangeSkillFood) MoveToTop(piece.Piece.TypeId);
        _pieces.Insert(0, piece);
        if (StickView.FocusPiece == piece.Piece) StickView.FocusPiece = null;
        if (canUndo) _stepPieces.Insert(0, piece);
    }

    void MoveToTop(string typeId)
    {
        var same = _pieces.FindAll(held => held.Piece.TypeId == typeId);
        _pieces.RemoveAll(same.Contains);
        foreach (var held in same) _pieces.Insert(0, held);
    }

    // These methods only remove a piece from the stick. The caller decides what happens to it.
    public PieceRef? InternalRemoveTop() => InternalRemoveAt(0);

    public PieceRef? InternalRemoveAt(int index)
    {
        var piece = GetPieceRefAt(index);
        if (piece != null) _pieces.RemoveAt(index);
        return piece;
    }

    public void InternalRemove(PieceRef? piece)
    {
        if (piece != null) _pieces.Remove(piece);
    }

    /// <summary>Removes the top piece from the stick, so that a skill can let it fly.</summary>
    public QuorlPiece? TakeTop()
    {
        if (InternalRemoveTop()?.Piece is not { } piece) return null;
        Release(piece);
        StopEffects(piece.PieceView);
        return piece;
    }

    /// <summary>Removes and returns the top piece, and highlights the match that would pop next.</summary>
    public QuorlPiece? PickOne()
    {
        if (InternalRemoveTop()?.Piece is not { } piece) return null;
        CheckMatch();
        piece.PieceView.HideMatchNotice();
        return piece;
    }
}

namespace Tavrik.Game;

partial class BoardLayer
{
    /// <summary>Returns the piece in a cell, or null if the cell is empty or outside the layer.</summary>
    public QuorlPiece? GetPiece(int u, int v) => IsInMap(u, v) ? _pieceMap[IndexOf(u, v)] : null;
    public string? GetPieceTypeId(int u, int v) => GetPiece(u, v)?.TypeId;
    public string? GetPieceKey(int u, int v) => GetPieceTypeId(u, v);

    /// <summary>Moves a piece to a cell, wherever it was before. A piece that is already there is destroyed.</summary>
    /// <param name="tween">Whether the view moves there. Otherwise, it jumps.</param>
    /// <param name="duration">In seconds. With 0, the move takes the layer's usual time.</param>
    /// <param name="curved">Whether the view flies in a curve to a random side, which draws a random number.</param>
    public void SetPiece(int u, int v, QuorlPiece? piece, bool tween = false, Ease ease = Ease.OutQuad,
        float duration = 0, float delay = 0, bool curved = false, Action? onComplete = null)
    {
        if (piece == null) return;
        if (piece.Info.Layer != Id) throw new InvalidOperationException($"{piece.TypeId} belongs to another layer than {Id}.");
        if (!IsInBoardU(u)) throw new ArgumentOutOfRangeException(nameof(u), $"u:{u}");
        if (v < 0 || v >= SizeVAll) throw new ArgumentOutOfRangeException(nameof(v), $"v:{v}");

        if (GetPiece(u, v) is { } occupant && occupant != piece) occupant.Destroy(_board);
        piece.Pickup(_board);
        _pieceMap[IndexOf(u, v)] = piece;
        if (QuorlBoard.RecorderExInfoEnabled) _board.RecordExInfo("SetPiece", u, v, (int)Id, piece.TypeId);
        piece.UpdatePosition(_board, Id, u, v);
        if (!piece.Popped)
            MoveView(piece.PieceView.Object, GetPiecePosition(u, v), tween, ease, duration, delay, curved, onComplete);
    }

    void MoveView(SceneObject view, Vector3 goal, bool tween, Ease ease, float duration, float delay, bool curved, Action? onComplete)
    {
        if (view.Parent != _space) view.SetParent(_space, keepWorldPlace: true);
        view.StopMotions();
        view.Scale = Vector2.One;
        if (!tween)
        {
            view.Position = goal;
            return;
        }
        if (duration <= 0) duration = MoveDownDuration;
        Motion move;
        if (curved)
        {
            var (easeX, easeY) = Random.NextFloat() < 0.5f ? (Ease.OutCubic, Ease.InCubic) : (Ease.InCubic, Ease.OutCubic);
            view.Z = goal.Z;
            move = view.MoveX(goal.X, duration, easeX).Delay(delay);
            view.MoveY(goal.Y, duration, easeY).Delay(delay);
        }
        else move = view.MoveTo(goal, duration, ease).Delay(delay);
        if (onComplete != null) move.Then(onComplete);
    }

    /// <summary>Takes the cell's piece off the board without destroying it. Its view stays where it is.</summary>
    public QuorlPiece? PickPiece(int u, int v)
    {
        if (GetPiece(u, v) is not { } piece) return null;
        _pieceMap[IndexOf(u, v)] = null;
        piece.UpdatePosition(_board, LayerId.None, -1, -1);
        return piece;
    }

    public void SwapPiece(int uFrom, int vFrom, int uTo, int vTo, Ease ease, float duration)
    {
        var piece = PickPiece(uFrom, vFrom);
        SetPiece(uFrom, vFrom, PickPiece(uTo, vTo), true, ease, duration);
        SetPiece(uTo, vTo, piece, true, ease, duration);
    }

    /// <summary>Puts a new piece into a cell. If the kind is unknown, the cell is only cleared.</summary>
    public QuorlPiece? CreatePiece(int u, int v, string? typeId, bool tween = false)
    {
        DestroyPiece(u, v);
        return Place(u, v, _board.CreatePiece(typeId), tween);
    }

    /// <summary>Puts a new piece from one of the level's libraries into the cell.</summary>
    public QuorlPiece? CreateRandomPiece(int u, int v, bool tween, bool mustFood, SpawnLibraryType type, string? except = null) =>
        Place(u, v, _board.CreateRandomPiece(mustFood, type, except), tween);

    QuorlPiece? Place(int u, int v, QuorlPiece? piece, bool tween = false)
    {
        SetPiece(u, v, piece, tween, Ease.OutBack);
        return piece;
    }

    public void DestroyPiece(int u, int v) => GetPiece(u, v)?.Destroy(_board);

    public void Clear()
    {
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++) DestroyPiece(u, v);
    }

    public void ClearByTypeId(string typeId)
    {
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++)
                if (GetPieceTypeId(u, v) == typeId) DestroyPiece(u, v);
    }
}
